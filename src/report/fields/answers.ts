/** What the questions with fixed answers offer. */
export const passOrFail = [
  { label: 'Pass', value: 'PASS' },
  { label: 'Fail', value: 'FAIL' },
  { label: 'N/A', value: 'N/A' },
];

export const yesOrNo = [
  { label: 'Yes', value: 'YES' },
  { label: 'No', value: 'NO' },
];

export const yesNoOrNA = [...yesOrNo, { label: 'N/A', value: 'N/A' }];
