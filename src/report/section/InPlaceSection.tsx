import { useEffect, useState } from 'react';
import { useUpdatingRef } from '@/core/react/hooks';
import type { SectionDefinition } from '../sheet/definition';
import { saveOnePageSection } from '../sheet/onePageSection';
import type { Report } from '../sheet/report';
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
  const [{ form, read }] = useState(() => openSectionForm(section, report, { name: section.name }));
  const latest = useUpdatingRef(onSave);
  useEffect(
    () =>
      form.subscribe(() =>
        latest.current((now) =>
          saveOnePageSection(now, section, readOpenSection(section, now, read())),
        ),
      ),
    [form, latest, read, section],
  );
  return <SectionBuilder form={form} section={section} />;
}
