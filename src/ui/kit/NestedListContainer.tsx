import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';
import { CheckboxIcon } from './Checkbox';
import { FoldedMapIcon } from './glyphs';
import { Heading3 } from './Heading';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { Micro } from './Micro';
import { PressableOpacity } from './PressableOpacity';
import { Stack } from './Stack';

type NestedListContainerProps = {
  title: ReactNode;
  children?: ReactNode;
  isInitiallyCollapsed?: boolean;
  /** Called with true when the section has closed. */
  onToggleContent?: (isCollapsed: boolean) => void;
  /** A folded map before the title. */
  useIcon?: boolean;
  /** An arrow in place of "SHOW" and "HIDE". */
  useArrows?: boolean;
  isNewDesign?: boolean;
  /** The header ticks the whole section instead of folding it. */
  isSelectable?: boolean;
  isSelected?: boolean;
  /** Left out, there is no tick box yet. */
  onToggleSelection?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A titled section that folds away, or that can be selected as a whole. */
export function NestedListContainer({
  title,
  children,
  isInitiallyCollapsed = false,
  onToggleContent,
  useIcon,
  useArrows,
  isNewDesign,
  isSelectable,
  isSelected = false,
  onToggleSelection,
  style,
}: NestedListContainerProps) {
  const [isCollapsed, setIsCollapsed] = useState(isInitiallyCollapsed);
  const toggle = () => {
    setIsCollapsed(!isCollapsed);
    onToggleContent?.(!isCollapsed);
  };

  return (
    <View style={[!isNewDesign && styles.box, style]}>
      <Stack dividers dividerColor={isSelectable || isNewDesign ? 'grey' : colors.background.white}>
        {isSelectable && !onToggleSelection ? (
          <NestedHeader
            title={title}
            icon={<View style={styles.noTickBox} />}
            isNewDesign={isNewDesign}
          />
        ) : isSelectable ? (
          <PressableOpacity
            role="checkbox"
            aria-checked={isSelected}
            aria-label={typeof title === 'string' ? title : undefined}
            onPress={onToggleSelection}
          >
            <NestedHeader
              title={title}
              icon={<CheckboxIcon isSelected={isSelected} />}
              isNewDesign={isNewDesign}
            />
          </PressableOpacity>
        ) : (
          <PressableOpacity
            aria-expanded={!isCollapsed}
            aria-label={typeof title === 'string' ? title : undefined}
            onPress={toggle}
          >
            <NestedHeader
              title={title}
              icon={useIcon && <FoldedMapIcon />}
              isNewDesign={isNewDesign}
              isAlone={isCollapsed}
              end={
                useArrows ? (
                  <View style={!isCollapsed && styles.pointsDown}>
                    <Icon name="arrowRight" color="dark" width={16} height={16} />
                  </View>
                ) : (
                  <Micro>{isCollapsed ? 'Show' : 'Hide'}</Micro>
                )
              }
            />
          </PressableOpacity>
        )}
        {(isSelectable || !isCollapsed) && children}
      </Stack>
    </View>
  );
}

type NestedHeaderProps = {
  title: ReactNode;
  icon: ReactNode;
  end?: ReactNode;
  isNewDesign?: boolean;
  /** No divider follows. */
  isAlone?: boolean;
};

function NestedHeader({ title, icon, end, isNewDesign, isAlone }: NestedHeaderProps) {
  return (
    <View
      style={[
        styles.header,
        isNewDesign && styles.newHeader,
        isNewDesign && isAlone && styles.underlined,
      ]}
    >
      <Inline align="center" spaceBetween={3} style={styles.title}>
        {icon}
        {typeof title === 'string' ? (
          <Heading3 color={isNewDesign ? 'black' : 'blue'} style={styles.title}>
            {title}
          </Heading3>
        ) : (
          title
        )}
      </Inline>
      {end}
    </View>
  );
}

const { space, borderRadius, colors } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    marginHorizontal: space[4],
    marginBottom: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[2],
    paddingHorizontal: space[4],
    paddingVertical: space[3],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  newHeader: { paddingVertical: space[5], borderRadius: 0 },
  underlined: { borderBottomWidth: 1, borderColor: colors.border.grey },
  title: { flexShrink: 1 },
  noTickBox: { width: space[6] },
  pointsDown: { transform: [{ rotate: '90deg' }] },
});
