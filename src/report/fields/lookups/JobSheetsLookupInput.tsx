import { Field } from '@/ui/kit/Field';
import { Margin } from '@/ui/kit/layout';
import { Micro } from '@/ui/kit/Micro';
import { RadioGroup } from '@/ui/kit/Radio';
import { SearchBox } from '@/ui/kit/SearchBox';
import { FieldErrorMessage } from '../FieldErrorMessage';
import { useLookupInput, type LookupProps } from './useLookupInput';

type Props = LookupProps & {
  /** An answer that the list lacks can be typed. */
  canAddOtherOptions?: boolean;
};

/** A searchable list in a card, as job sheets have it. */
export function JobSheetsLookupInput({ canAddOtherOptions = true, ...props }: Props) {
  const { title, lookup, testID } = props;
  const state = useLookupInput(props, { kind: 'sectioned', canType: canAddOtherOptions });
  return (
    <Field
      testID={testID}
      title={title}
      value={state.text}
      collapsed={state.isFolded}
      disabled={!state.isSettled}
      onPressHeader={state.toggle}
    >
      <FieldErrorMessage form={props.form} name={props.name} isPatient />
      <SearchBox {...state.search} />
      {state.choices && (
        <>
          <Margin bottom={2}>
            <Micro color="dark">{state.heading}</Micro>
          </Margin>
          <RadioGroup
            label={title}
            options={state.choices}
            selectedValue={lookup.selected}
            onSelect={state.choose}
          />
        </>
      )}
    </Field>
  );
}
