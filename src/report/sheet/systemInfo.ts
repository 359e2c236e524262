import type { SectionDefinition } from './definition';

/** What identifies a boiler: looked up in the catalogue, and never asked or shown like other fields. */
export const boilerFieldNames = ['systemType', 'manufacturer', 'model', 'variant', 'notCaptured'];

export const asksForBoiler = ({ fields }: SectionDefinition) =>
  !fields || fields.some(({ name }) => name === 'systemType');
