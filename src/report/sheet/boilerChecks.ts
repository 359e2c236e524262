import type { FieldDefinition } from './definition';
import type { Values } from './report';

const check = (name: string, title: string, readingUnit?: string): FieldDefinition => ({
  __typename: 'Field',
  name,
  title,
  ...(readingUnit
    ? {
        type: 'check-with-reading',
        reading: { name: `${name}Reading`, unit: readingUnit },
        summary: { type: 'check-with-reading-summary' },
      }
    : { type: 'check', summary: { type: 'check-summary' } }),
});

/** What is checked on every boiler, whatever the definition lists: for form, card and count. */
export const boilerChecks = [
  check('coAlarm', 'CO alarm'),
  check('safetyDevices', 'Safety device(s)'),
  check('ventilation', 'Ventilation'),
  check('flue', 'Flue'),
  check('magnetFilter', 'Magnet filter'),
  check('condensateTrap', 'Condensate trap'),
  check('installationAndSupplyPipework', 'Installation & supply pipework'),
  check('gasTightnessTest', 'Gas tightness test'),
  check('fanPullTest', 'Fan pull test'),
  check('operatingPressure', 'Operating pressure', 'MBAR'),
  check('combustionAnalyserMin', 'Combustion analyser min', 'CO/CO2'),
  check('combustionAnalyserMax', 'Combustion analyser max', 'CO/CO2'),
];

/** Twelve checks and three readings. */
export const boilerChecksCount = boilerChecks.flatMap(({ reading }) =>
  reading ? [1, 1] : 1,
).length;

/** A check that doesn't apply needs no reading. */
export const countCompletedFields = (values: Values) =>
  boilerChecks.reduce((count, { name, reading }) => {
    const hasReading = reading && (values[name] === 'N/A' || Boolean(values[reading.name]));
    return count + Number(Boolean(values[name])) + Number(Boolean(hasReading));
  }, 0);
