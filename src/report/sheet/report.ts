/** Answers by name: of a section, or of one item in a list. */
export type Values = Record<string, unknown>;

/** A repeating section holds these under `items`. */
export type Item = Values & { key: string };

/** What has been filled in: the answers of each section, by its name. */
export type Report = {
  sections: Record<string, Values | null | undefined>;
  [other: string]: unknown;
};

/** A new sheet's report is an empty object. */
export const getJobSheetReport = ({ report }: { report: any }): Report =>
  report?.sections ? report : { sections: {} };

/** The report with one section replaced. Null: as if it had never been filled in. */
export const setSection = (report: Report, name: string, values: Values | null): Report => ({
  ...report,
  sections: { ...report.sections, [name]: values },
});

export const getItems = (values?: Values | null) =>
  Array.isArray(values?.items) ? (values.items as Item[]) : [];

/** What else a list's section says of itself stays. */
const setItems = (report: Report, name: string, items: Item[] | null) =>
  setSection(report, name, { ...report.sections[name], items });

/** In its old place, or at the end: it may have been deleted while it was open. */
export function setItem(report: Report, name: string, item: Item) {
  const items = getItems(report.sections[name]);
  const isKnown = items.some(({ key }) => key === item.key);
  const changed = items.map((old) => (old.key === item.key ? item : old));
  return setItems(report, name, isKnown ? changed : [...items, item]);
}

export function deleteItem(report: Report, name: string, key: string) {
  const left = getItems(report.sections[name]).filter((item) => item.key !== key);
  return setItems(report, name, left.length > 0 ? left : null);
}
