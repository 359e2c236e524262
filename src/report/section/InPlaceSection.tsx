import { useEffect, useState } from 'react';
import { useUpdatingRef } from '@/core/react/hooks';
import type { SectionDefinition } from '../sheet/definition';
import type { Report } from '../sheet/report';
import { saveReportSection } from '../sheet/reportSection';
import { openSectionForm, readOpenSection } from './openSectionForm';
import { SectionBuilder } from './SectionBuilder';

type Props = {
  section: SectionDefinition;
  report: Report;
  /** Gets what each answer does to the report. */
  onSave(edit: (report: Report) => Report): void;
};

/** A section that is answered on the page itself, without a sheet to save. */
export function InPlaceSection({ section, report, onSave }: Props) {
  const { name } = section;
  const [{ form, from }] = useState(() => openSectionForm(section, report, { name }));
  const latest = useUpdatingRef(onSave);
  useEffect(
    () =>
      form.subscribe(() => {
        const typed = { values: form.getState().values, from };
        latest.current((now) =>
          saveReportSection(now, section, readOpenSection(section, now, { name, typed })),
        );
      }),
    [form, from, latest, name, section],
  );
  return <SectionBuilder form={form} section={section} />;
}
