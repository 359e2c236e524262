import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme, type IconName } from '@/ui/theme';
import { Heading3 } from './Heading';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { PressableOpacity } from './PressableOpacity';
import { useOptionPress } from './Sheet';
import { Spinner } from './Spinner';
import { Stack } from './Stack';

type ModalOptionProps = {
  title: string;
  onPress?: () => void;
  icon?: IconName;
  /** With false the icon is left out. */
  isSelected?: boolean;
  isLoading?: boolean;
  /** Drawn in place of title and icon. */
  children?: ReactNode;
};

/** One row to choose in a bottom sheet. */
export function ModalOption({
  title,
  onPress,
  icon,
  isSelected,
  isLoading,
  children,
}: ModalOptionProps) {
  const choose = useOptionPress();
  const titleRow = (
    <Inline spreadItems align="center" spaceBetween={2}>
      <Heading3 color="action" style={styles.title}>
        {title}
      </Heading3>
      {icon && isSelected !== false && <Icon name={icon} color="action" />}
    </Inline>
  );

  return (
    <PressableOpacity
      testID={`${title.toLowerCase()}-selection`}
      aria-selected={isSelected}
      onPress={() => choose(onPress)}
      style={styles.option}
    >
      {isLoading && <Spinner />}
      {isLoading ? titleRow : (children ?? titleRow)}
    </PressableOpacity>
  );
}

type ModalOptionListProps = { testID?: string; children?: ReactNode };

/** The options of a sheet, as one rounded list. */
export const ModalOptionList = ({ testID, children }: ModalOptionListProps) => (
  <Stack dividers testID={testID} style={styles.list}>
    {children}
  </Stack>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  list: { borderRadius: borderRadius.large, overflow: 'hidden' },
  title: { flexShrink: 1 },
  option: { padding: space[4], backgroundColor: colors.background.white },
});
