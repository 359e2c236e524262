import { expect, test } from 'vitest';
import { getSection, type SheetDefinition } from '@/report/sheet/definition';
import sheet from '../../../../gateway/sample/definitions/jobsheet-consolidated.json';
import { summariseSection } from './summaries';

const report = { workCarriedOut: 'New pump', returnVisitNeeded: 'NO' };
const signed = { signatureDate: '05/03/2026' };

test.each([
  ['checks-and-installation', {}, 'Tap to Add'],
  ['checks-and-installation', { pipework: 'PASS' }, 'Incomplete'],

  ['job-report', { systemStatus: 'System OK' }, 'System OK'],
  ['job-report', { systemStatus: 'Immediately dangerous' }, 'Incomplete'],
  ['job-report', { ...report, systemStatus: 'Immediately dangerous' }, 'Immediately dangerous'],

  ['fixed-price-repair', { isFixedPriceRepairRequired: 'YES' }, 'Incomplete'],
  ['fixed-price-repair', { isFixedPriceRepairRequired: 'YES', applianceBeyondRepair: 'NO' }, 'Yes'],
  [
    'fixed-price-repair',
    { isFixedPriceRepairRequired: 'NO', applianceBeyondRepair: 'NO' },
    'Not necessary',
  ],

  ['customer-signature', { signature: signed }, 'Incomplete'],
  ['customer-signature', { responsiblePersonName: 'Jo', signature: {} }, 'Incomplete'],
  ['customer-signature', { responsiblePersonName: 'Jo', signature: signed }, 'Complete'],
])('the card of %s with %j says "%s"', (name, values, text) => {
  const section = getSection(sheet as object as SheetDefinition, name)!;
  expect(summariseSection(section, values).text).toBe(text);
});
