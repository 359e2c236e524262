import type { ApolloClient } from '@apollo/client';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { useDataClient } from '@/core/data/useDataClient';
import { findDrafts } from '@/core/drafts/drawer';
import { rebase } from '@/core/drafts/rebase';
import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import type { Form, FormState } from '@/report/fields/form';
import { passes } from '@/report/fields/passes';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import type { SectionDefinition } from '@/report/sheet/definition';
import { openSection, saveSection } from '@/report/sheet/editing';
import { changesCosts, getRemovedPhotos, getUnknownEffects } from '@/report/sheet/effects';
import type { Values } from '@/report/sheet/report';
import { deletePhotos } from '@/report/uploads/deletePhotos';
import type { Written } from '@/report/writer';
import { toFormName } from './findUnsaved';
import { useChangeReport } from './useChangeReport';

type OpenSection = {
  sheetId: string;
  section: SectionDefinition;
  form: Form;
  /** What the gateway had of it when the form opened. */
  stored: Values;
  itemKey: string;
};

const SubmittedError = createErrorClass('SubmittedError');

/** What "Save" does. */
export function useSaveSection({ sheetId, section, form, stored, itemKey }: OpenSection) {
  const client = useDataClient();
  const userId = useAuth().user?.userId ?? '';
  const changeReport = useChangeReport(sheetId);

  async function store({ values: typed }: FormState) {
    const asked = form.getAsked();
    const written = await changeReport((report) => {
      // The partner has been asked for the money meanwhile.
      const { jobSheet } =
        client.readQuery({ query: JobSheetDetailsDocument, variables: { id: sheetId } }) ?? {};
      if (jobSheet?.submittedAt) throw new SubmittedError(sheetId);
      const now = openSection(report, section, itemKey);
      const merge = ([name, value]: [string, unknown]) => [
        name,
        rebase(value, stored[name], now[name]),
      ];
      const values = Object.fromEntries(Object.entries(typed).map(merge));
      return saveSection(report, section, { values, asked, itemKey });
    });
    if (!written) return undefined;
    followSave(client, sheetId, section, written, typed);
    // Costs that wait to be saved were typed for another way to charge.
    if (changesCosts(section))
      findDrafts(`${userId}/${toFormName(sheetId, 'job-costs')}`).forEach(({ discard }) =>
        discard(),
      );
    return written;
  }

  return function save() {
    const state = form.getState();
    // A form that has failed to draw has lost its values. Saving that would wipe the section.
    if (Object.keys(state.values).length === 0) return undefined;
    if (!passes(form, [...(section.fields ?? []), ...boilerChecks])) return undefined;
    return store(state);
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
