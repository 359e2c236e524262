import type { Form } from '@/report/fields/form';
import { JobSheetsLookupInput } from '@/report/fields/lookups/JobSheetsLookupInput';
import { toOption, toTitleCase } from '@/report/fields/lookups/lookup';
import { getFieldOptions, type SectionDefinition } from '@/report/sheet/definition';
import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { BoilerLookup, useBoilerAnswers } from './BoilerLookup';

/** What the lookups ask for. A section's other fields don't ask it again. */
export const applianceFieldNames = [
  'applianceType',
  'manufacturer',
  'model',
  'ApplianceDetailsGroup',
];

const names = ['applianceType', 'manufacturer', 'isOtherManufacturer', 'model'] as const;

type Props = { form: Form; section: SectionDefinition };

/** Which appliance it is: boilers from the catalogue, all else as it is typed. */
export function ApplianceFields({ form, section }: Props) {
  const boiler = useBoilerAnswers(form, names);

  const fields = section.fields ?? [];
  const heading = fields.find(({ name }) => applianceFieldNames.includes(name))?.title;
  const types = getFieldOptions(fields.find(({ name }) => name === 'applianceType')).map(
    ({ value }) => ({ ...toOption(value), label: toTitleCase(value) }),
  );
  return (
    <Stack spaceBetween={3}>
      {heading && <Heading3>{heading}</Heading3>}
      <JobSheetsLookupInput
        form={form}
        name="applianceType"
        testID="appliance-type-input"
        title="Appliance type"
        lookup={{ options: types, suggestions: types, selected: boiler.answers.applianceType }}
        canAddOtherOptions={false}
        onSelect={(applianceType) => boiler.choose({ applianceType })}
      />
      <BoilerLookup form={form} boiler={boiler} level="manufacturer" />
      <BoilerLookup form={form} boiler={boiler} level="model" />
    </Stack>
  );
}
