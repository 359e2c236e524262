import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/ui/kit/ActionCard';
import { ExpandedDropdown } from '@/ui/kit/ExpandedDropdown';
import { SearchBox } from '@/ui/kit/SearchBox';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { FieldErrorMessage } from '../FieldErrorMessage';
import { useLookupInput, type LookupProps } from './useLookupInput';

type Props = LookupProps & {
  canAddCustomOption?: boolean;
  /** The field needs attention. */
  validationStatus?: boolean;
};

/** A searchable list in a row of a form, as one-page sheets have it. */
export function LookupInput({ canAddCustomOption = false, validationStatus, ...props }: Props) {
  const { title, lookup, testID } = props;
  const state = useLookupInput(props, { kind: 'onePage', canType: canAddCustomOption });
  if (state.isFolded)
    return (
      <ActionCard
        testID={testID}
        title={title}
        label={state.text}
        boldLabel={false}
        icon="arrowDown"
        onPress={state.toggle}
      />
    );
  return (
    <View testID={testID} role="group" aria-label={title} style={styles.open}>
      <View
        testID="lookup-input-expanded-label"
        style={[styles.title, validationStatus && styles.needsAttention]}
      >
        <SummaryItem label={title} />
      </View>
      <View style={styles.search}>
        <FieldErrorMessage form={props.form} name={props.name} isPatient />
        <SearchBox {...state.search} />
      </View>
      <ExpandedDropdown
        label={state.heading}
        options={state.choices ?? []}
        value={lookup.selected}
        onOptionPress={state.choose}
      />
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  open: { backgroundColor: colors.background.white },
  title: { marginHorizontal: space[4], paddingVertical: space[4] },
  search: { paddingHorizontal: space[4] },
  needsAttention: {
    marginBottom: space[3],
    borderBottomWidth: 1,
    borderBottomColor: colors.border.warning,
  },
});
