import { useState } from 'react';
import type { Resolvers } from '@/api/mockServer';
import { ConfigurationProvider } from '@/core/configuration';
import { Story, StoryData, type StorySet } from '@/ui/catalogue';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Stack } from '@/ui/kit/Stack';
import type { FieldDefinition } from '../sheet/definition';
import { FieldPicker } from './FieldPicker';
import type { FieldOptions } from './fieldProps';
import { FieldRenderer } from './FieldRenderer';
import type { FormValues } from './form';
import { JobSheetsLookupInput } from './lookups/JobSheetsLookupInput';
import { toOption } from './lookups/lookup';
import { LookupInput } from './lookups/LookupInput';
import { passes, useForm } from './useForm';

type Config = FieldDefinition['config'];
const ask = (type: string, title: string, config?: Config): FieldDefinition => ({
  name: title,
  type,
  title,
  config,
});

const pressure: FieldDefinition = {
  ...ask('check-with-reading', 'Working pressure', { max: { value: 50, message: 'Too high' } }),
  reading: { name: 'pressure', unit: 'mbar' },
};
const fuels = { options: ['Natural gas', 'LPG'], required: true };
const rooms = { options: ['Kitchen', 'Loft', 'Garage'], required: true };
const gasRate = ask('calculated', 'Gas rate', {
  formula: { operation: 'divide', args: { numerator: 'Gas used', denominator: 'Minutes' } },
});

const costs = [
  { ...ask('rate-type', 'Labour rate'), name: 'rateType' },
  {
    ...ask('labour', 'Labour', { max: { value: 8, message: 'No more than 8 hours' } }),
    name: 'labour',
  },
  { ...ask('parts', 'Parts', { parts: ['Diverter valve', 'Gas valve', 'Pump'] }), name: 'parts' },
  ask('invoice-totals', 'Invoice gross'),
];
const job = { id: 'job', jobSheet: { id: 'sheet', definition: { jobType: 'heating_repair' } } };
const rates: Resolvers = {
  Job: () => ({ id: 'job', invoicingRateId: 'ooh' }),
  InvoicingDetails: () => ({
    rates: [
      { id: 'normal', type: 'normal', unit: 'hour', amount: 48, currency: 'GBP' },
      { id: 'ooh', type: 'ooh', unit: 'hour', amount: 72, currency: 'GBP' },
    ],
    partMarkup: { id: 'markup', rate: 15 },
    vat: { id: 'vat', rate: 20, registered: true },
  }),
};

export default {
  Answers: () => (
    <Fields
      fields={[
        ask('check', 'Flue'),
        pressure,
        ask('question', 'Is it safe to use?', { required: true }),
        ask('question-na', 'Logbook filled in?'),
      ]}
    />
  ),
  Texts: () => (
    <Fields
      fields={[
        ask('isodate', 'Date of service'),
        { ...ask('reading', 'Gas used'), unit: 'm³' },
        ask('number', 'Minutes', { max: { value: 30, message: 'No more than 30 minutes' } }),
        { ...gasRate, unit: 'm³/min' },
        ask('money', 'Cost of the parts'),
        ask('string', 'Work carried out', { required: true }),
      ]}
    />
  ),
  Lists: () => (
    <Fields
      fields={[ask('choice', 'Fuel', fuels), ask('choice-and-freetext', 'Where is it?', rooms)]}
    />
  ),
  Costs: () => (
    <StoryData sample={rates}>
      <ConfigurationProvider pollInterval={0}>
        <Fields
          fields={costs}
          saved={{ rateType: 'ooh', labour: [{ name: 'Pump replaced', hours: '1.25' }] }}
          options={{ job }}
        />
      </ConfigurationProvider>
    </StoryData>
  ),
  'Long lists': () => (
    <>
      <Story title="Job sheet">
        <Lookup Look={JobSheetsLookupInput} />
      </Story>
      <Story title="Report">
        <Lookup Look={LookupInput} />
      </Story>
    </>
  ),
  'Rows of reports': () => (
    <StoryData sample={{}}>
      <Fields
        Picker={FieldRenderer}
        fields={[
          ask('string', 'What is wrong?', { multiline: true, icon: 'pencil' }),
          ask('reading', 'Gas used'),
          ask('reading', 'Minutes'),
          gasRate,
          ask('check', 'Flue'),
          ask('choice-with-custom', 'Where is it?', rooms),
          ask('warning', 'Turn the appliance off before you leave.'),
          ask('photos', 'Photos'),
          ask('signature', 'Signature'),
        ]}
      />
    </StoryData>
  ),
} satisfies StorySet;

type FieldsProps = {
  fields: FieldDefinition[];
  saved?: FormValues;
  options?: FieldOptions;
  Picker?: typeof FieldPicker | typeof FieldRenderer;
};

function Fields({ fields, saved, options, Picker = FieldPicker }: FieldsProps) {
  const form = useForm(saved);
  return (
    <Stack spaceBetween={3}>
      {fields.map((field) => (
        <Picker key={field.name} form={form} field={field} options={options} />
      ))}
      <CTAButton onPress={() => passes(form, fields)}>Save</CTAButton>
    </Stack>
  );
}

const makes = ['Alpha', 'Baxi', 'Ideal', 'Vaillant', 'Worcester'].map(toOption);

function Lookup({ Look }: { Look: typeof JobSheetsLookupInput | typeof LookupInput }) {
  const form = useForm();
  const [selected, setSelected] = useState<string>();
  const lookup = { options: makes, suggestions: makes.slice(0, 3), selected };
  return (
    <Look
      form={form}
      name="manufacturer"
      title="Manufacturer"
      lookup={lookup}
      onSelect={setSelected}
      canAddCustomOption
    />
  );
}
