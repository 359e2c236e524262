import { useEffect, useState } from 'react';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import type { SectionDefinition } from '../sheet/definition';
import type { Report } from '../sheet/report';
import { saveReportSection } from '../sheet/reportSection';
import { openSectionForm } from './openSectionForm';
import { SectionRows } from './SectionRows';

type Props = {
  section: SectionDefinition;
  report: Report;
  /** Gets what each answer does to the report. */
  onSave(edit: (report: Report) => Report): void;
};

/** A section that is answered on the page itself, without a sheet to save. */
export function InPlaceSection({ section, report, onSave }: Props) {
  const [form] = useState(() => openSectionForm(section, report, { name: section.name }));
  const latest = useUpdatingRef(onSave);
  useEffect(
    () =>
      form.subscribe(() => {
        const { values } = form.getState();
        latest.current((now) => saveReportSection(now, section, { values }));
      }),
    [form, latest, section],
  );
  return <SectionRows form={form} section={section} />;
}
