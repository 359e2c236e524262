import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { CheckboxIcon } from '@/ui/kit/Checkbox';
import { DividerComponent } from '@/ui/kit/dividers';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

export type CardFrameProps = {
  /** Buttons at the foot. */
  actionList?: ReactNode;
  isSelectable?: boolean;
  isSelected?: boolean;
  onToggleSelection?(): void;
  onPress?(): void;
  noShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * A card in a list: what it tells, what a press does, and what can be done with it. It has no label
 * of its own: a screen reader then says all that the card shows.
 */
export function CardFrame({
  actionList,
  isSelectable,
  isSelected = false,
  onToggleSelection,
  onPress,
  noShadow,
  style,
  testID,
  children,
}: CardFrameProps & { children: ReactNode }) {
  const Area = onPress ? PressableOpacity : View;
  return (
    <Card shadow={!noShadow} style={[styles.card, style]} testID={testID}>
      {isSelectable && (
        <PressableOpacity
          role="checkbox"
          aria-checked={isSelected}
          aria-label="Select"
          testID="email-multiple-documents-checkbox"
          onPress={onToggleSelection}
          style={styles.selection}
        >
          <CheckboxIcon isSelected={isSelected} />
        </PressableOpacity>
      )}
      {/* The buttons lie beside the pressable area: within it a screen reader would not find them. */}
      <View style={styles.body}>
        <Area role={onPress ? 'button' : 'summary'} onPress={onPress} style={styles.area}>
          {children}
        </Area>
        {actionList && (
          <View style={styles.actions}>
            <DividerComponent />
            {actionList}
          </View>
        )}
      </View>
    </Card>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 0 },
  selection: { justifyContent: 'center', paddingLeft: space[4], paddingRight: space[1] },
  body: { flex: 1 },
  area: { padding: space[4] },
  actions: { gap: space[4], paddingHorizontal: space[4], paddingBottom: space[4] },
});
