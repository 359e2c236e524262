import type { ApolloClient } from '@apollo/client';
import { useDataClient } from '@/core/data/client';
import { findDrafts } from '@/core/drafts/drawer';
import { rebase } from '@/core/drafts/rebase';
import type { FormDraft } from '@/core/drafts/useDraft';
import { trackEvent } from '@/core/services/analytics';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { errorReporter } from '@/device/errorReporter';
import type { Form, FormValues } from '@/report/fields/form';
import { passes } from '@/report/fields/useForm';
import { toSectionQuestion } from '@/report/section/openSectionForm';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import type { SectionDefinition } from '@/report/sheet/definition';
import { openSection, readBack, restoreItem, saveSection } from '@/report/sheet/editing';
import {
  areCostsOutdated,
  dropsCosts,
  getRemovedPhotos,
  getUnknownEffects,
} from '@/report/sheet/effects';
import type { Values } from '@/report/sheet/report';
import { deletePhotos } from '@/report/uploads/uploadImage';
import type { Written } from '@/report/writer';
import { toFormName } from './findUnsaved';
import { useChangeReport } from './useChangeReport';

type OpenSection = {
  sheetId: string;
  section: SectionDefinition;
  form: Form;
  draft: FormDraft<FormValues>;
  itemKey: string;
};

/** What the engineer has said yes to. */
type Agreed = { toReplace?: boolean; toDropCosts?: boolean };

const withoutCosts: Question = {
  title: 'Delete labour and parts?',
  message:
    'Help by phone is paid at its own price. What you have entered in Job Costs will be lost.',
  no: 'Cancel',
  yes: 'Delete',
  isFinal: true,
};

/** What "Save" does. */
export function useSaveSection({ sheetId, section, form, draft, itemKey }: OpenSection) {
  const client = useDataClient();
  const changeReport = useChangeReport(sheetId);

  async function store(typed: FormValues, agreed: Agreed = {}): Promise<Written | undefined> {
    const asked = form.getAsked();
    /** What has to be asked first, and what a yes allows. */
    const questions: [Question, Agreed][] = [];
    const written = await changeReport(
      (report) => {
        // As it is by now: an earlier save of this form may have gone first.
        const { from: before, filled = {}, clashes: found } = draft.getState();
        const clashes = new Set(found);
        function merge(now: Values) {
          // Or it got through without an answer.
          const base = draft.findStored(now) ?? before;
          return mapValues(typed, (value, name) => {
            // What the app has filled in is written, too.
            const from = name in filled && filled[name] === value ? before : base;
            return rebase(value, from[name], now[name], () => clashes.add(name));
          });
        }
        const isForCosts = section.name === 'job-costs';
        if (isForCosts && areCostsOutdated(report, before)) return report;
        const restored = restoreItem(report, section, before);
        if (restored) clashes.add('key');
        const now = restored ?? report;
        const values = merge(openSection(now, section, itemKey));
        const changed = saveSection(now, section, { values, asked, itemKey }, 'sectioned');
        if (clashes.size > 0 && !agreed.toReplace)
          questions.push([toSectionQuestion(section, clashes), { toReplace: true }]);
        if (!isForCosts && !agreed.toDropCosts && dropsCosts(now, changed, findTypedCosts(sheetId)))
          questions.push([withoutCosts, { toDropCosts: true }]);
        return questions.length > 0 ? undefined : changed;
      },
      // Without what others have changed: the next save would take the form's older answer for a change.
      () => draft.loseAnswer(readBack(section, draft.getSent())),
    );
    if (written) followSave(client, sheetId, section, written, typed);
    if (questions.length === 0) return written;
    // A newer save of the same form has it all, and asks in its turn: this one would be stored after it.
    if (draft.isSavedAnew()) return undefined;
    for (const [question, yes] of questions) {
      if (!(await saysYes(question))) return undefined;
      agreed = { ...agreed, ...yes };
    }
    return store(typed, agreed);
  }

  return function save() {
    const { values } = form.getState();
    // A form that has failed to draw has lost its values. Saving that would wipe the section. One whose
    // fields this version doesn't know never had any.
    if (Object.keys(values).length === 0 && form.getAsked().length > 0) return undefined;
    if (!passes(form, [...(section.fields ?? []), ...boilerChecks])) return undefined;
    return store(values);
  };
}

/** What was typed in Job Costs and the gateway hasn't got. */
const findTypedCosts = (sheetId: string) =>
  findDrafts(toFormName(sheetId, 'job-costs')).map(({ getState }) => getState().values as Values);

const mapValues = (values: Values, map: (value: unknown, name: string) => unknown): Values =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, map(value, name)]));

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
