import { StyleSheet, View } from 'react-native';
import { CTAButton } from './CTAButton';
import { Heading3 } from './Heading';

type BulkAction = {
  title: string;
  testID?: string;
  onAction(): void;
  isBusy?: boolean;
  isVisible?: boolean;
};

type BulkActionPanelProps = { selectedCount?: number; actions: readonly BulkAction[] };

/** What can be done with all that is selected. It stands in the footer of a screen. */
export function BulkActionPanel({ selectedCount, actions }: BulkActionPanelProps) {
  const shown = actions.filter(({ isVisible = true }) => isVisible);
  return (
    <View style={[styles.row, selectedCount === undefined && shown.length === 1 && styles.alone]}>
      {selectedCount !== undefined && <Heading3>{selectedCount} selected</Heading3>}
      {shown.map(({ title, testID, onAction, isBusy }) => (
        <CTAButton
          key={title}
          testID={testID}
          variant="secondary"
          width="inline"
          small
          busy={isBusy}
          onPress={onAction}
        >
          {title}
        </CTAButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  alone: { justifyContent: 'flex-end' },
});
