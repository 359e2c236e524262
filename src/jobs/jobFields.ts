import type { JobTypeKey } from '@/api/jobTypes';

const jobTypeOptions: { label: string; value: JobTypeKey }[] = [
  { label: 'Boiler Service', value: 'boiler_service' },
  { label: 'Landlord Gas Safety Record', value: 'boiler_service_landlord' },
  { label: 'Heating', value: 'heating_repair' },
  { label: 'Plumbing', value: 'plumbing_repair' },
  { label: 'Drainage', value: 'drainage_repair' },
  { label: 'Taps and Toilets', value: 'taps_and_toilets_repair' },
  { label: 'Electrical', value: 'electrical_repair' },
  { label: 'Recall', value: 'boiler_service_recall' },
  { label: 'Powerflush', value: 'powerflush' },
  { label: 'Boiler Installation', value: 'boiler_installation' },
  { label: 'Fire Installation', value: 'fire_installation' },
  { label: 'Fire Service', value: 'fire_service' },
  { label: 'Personal', value: 'personal' },
];

/** It is enough that the text begins with the first half or ends with the second. */
const POSTCODE =
  '^([Gg][Ii][Rr] 0[Aa]{2})|((([A-Za-z][0-9]{1,2})|(([A-Za-z][A-Ha-hJ-Yj-y][0-9]{1,2})|(([A-Za-z][0-9][A-Za-z])|([A-Za-z][A-Ha-hJ-Yj-y][0-9]?[A-Za-z])))) ?[0-9][A-Za-z]{2})$';

type TextConfig = {
  required?: true;
  autoCapitalize?: 'words' | 'sentences' | 'characters';
  keyboard?: 'email-address' | 'phone-pad';
  regex?: string;
};

const text = (title: string, name: string, config: TextConfig) => ({
  title,
  name,
  type: 'string',
  validationRules: [] as string[],
  summary: { type: 'string' },
  config: { multiline: false, ...config },
});

/** The form of a private job, in the shape of a job sheet's fields. */
export const jobFields = [
  {
    title: 'Job Type',
    name: 'jobType',
    type: 'choice',
    validationRules: ['required'],
    summary: { type: 'string' },
    config: { options: jobTypeOptions, required: true },
  },
  text('Customer name', 'fullName', { required: true, autoCapitalize: 'words' }),
  text('Address line 1', 'line1', { autoCapitalize: 'sentences' }),
  text('Address line 2', 'line2', { autoCapitalize: 'sentences' }),
  text('Postcode', 'postcode', { required: true, autoCapitalize: 'characters', regex: POSTCODE }),
  text('Town / City', 'town', { autoCapitalize: 'sentences' }),
  text('Email address', 'emailAddress', { keyboard: 'email-address' }),
  text('Mobile number', 'mobileNumber', { keyboard: 'phone-pad' }),
  text('Landline number', 'landlineNumber', { keyboard: 'phone-pad' }),
] as const;
