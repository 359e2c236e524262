import type { ApolloClient } from '@apollo/client';
import { useDataClient } from '@/core/data/useDataClient';
import { useHoldSaved, useKeepForm } from '@/core/forms/useKeptForm';
import { useIsOpen } from '@/core/react/useIsOpen';
import { trackEvent } from '@/core/services/analytics';
import { errorReporter } from '@/device/errorReporter';
import type { Form } from '@/report/fields/form';
import { passes } from '@/report/fields/passes';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import type { SectionDefinition } from '@/report/sheet/definition';
import { saveSection } from '@/report/sheet/editing';
import { changesCosts, getRemovedPhotos, getUnknownEffects } from '@/report/sheet/effects';
import type { Values } from '@/report/sheet/report';
import { deletePhotos } from '@/report/uploads/deletePhotos';
import type { Written } from '@/report/writer';
import { noteSave, toFormName, toKept, type KeptSection } from './keptSection';
import { useChangeReport } from './useChangeReport';

type OpenSection = {
  sheetId: string;
  section: SectionDefinition;
  form: Form;
  /** Under which the phone keeps what is typed. */
  formName: string;
  itemKey?: string;
};

/** What "Save" does. Until it has worked, what is typed is safe on the phone. */
export function useSaveSection({ sheetId, section, form, formName, itemKey }: OpenSection) {
  const client = useDataClient();
  const changeReport = useChangeReport(sheetId);
  const keep = useKeepForm(formName, () => (form.isChanged() ? toKept(form, itemKey) : undefined));
  const hold = useHoldSaved(keep);
  const isOpen = useIsOpen();

  async function store(typed: KeptSection) {
    const edit = { values: typed.values, asked: form.getAsked(), itemKey };
    hold(typed);
    const written = await changeReport((report) => saveSection(report, section, edit));
    hold();
    if (written) followSave(client, sheetId, section, written, edit.values);
    // Nobody sees the form any more: what isn't stored waits for the engineer to open it again.
    if (!isOpen.current && !client.isStopped) await keep(written ? undefined : typed);
    return written;
  }

  return function save() {
    // A form that has failed to draw has lost its values. Saving that would wipe the section.
    if (Object.keys(form.getState().values).length === 0) return undefined;
    if (!passes(form, [...(section.fields ?? []), ...boilerChecks])) return undefined;
    const saving = store(toKept(form, itemKey));
    noteSave(formName, saving);
    if (changesCosts(section)) noteSave(toFormName(sheetId, 'job-costs'), saving);
    return saving;
  };
}

/** The section is stored, whatever becomes of this. */
function followSave(
  client: ApolloClient,
  sheetId: string,
  section: SectionDefinition,
  { before, report }: Written,
  values: Values,
) {
  for (const { rule } of getUnknownEffects(section))
    errorReporter.captureMessage(`Unexpected section effect ${rule}`);

  const { addresses, remaining } = getRemovedPhotos(section, before, report);
  if (addresses.length > 0)
    deletePhotos(client, sheetId, addresses).then(
      () =>
        trackEvent('Photos Deleted', {
          deleted_count: addresses.length,
          remaining_count: remaining,
        }),
      errorReporter.captureException,
    );

  const { systemType, manufacturer, model, variant, systemLocation } = values;
  if (systemType)
    trackEvent('Boiler type free text submitted', {
      appliance_type: systemType,
      manufacturer: manufacturer ?? '',
      model: model ?? '',
      variant: variant ?? '',
      location: systemLocation ?? '',
    });
}
