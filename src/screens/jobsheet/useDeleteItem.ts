import { useNavigation } from '@/core/navigation/useNavigation';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import type { Form } from '@/report/fields/form';
import type { SectionDefinition } from '@/report/sheet/definition';
import { deleteItem } from '@/report/sheet/report';
import { useChangeReport } from './useChangeReport';

type Item = { sheetId: string; section: SectionDefinition; itemKey: string; form: Form };

const deletion: Question = {
  title: 'Delete Appliance',
  message: 'Are you sure you want to delete this appliance?',
  no: 'Cancel',
  yes: 'Delete',
  isFinal: true,
};

/** Deletes the appliance whose form is open, and closes the form. */
export function useDeleteItem({ sheetId, section, itemKey, form }: Item) {
  const { goBack } = useNavigation();
  const changeReport = useChangeReport(sheetId);
  const [remove, isDeleting] = useAsyncAction(
    () => changeReport((report) => deleteItem(report, section.name, itemKey)),
    {
      onComplete(written) {
        if (!written) return;
        form.discard();
        goBack();
      },
    },
  );
  const [start] = useAsyncAction(async () => {
    if (await saysYes(deletion)) await remove();
  });
  return [() => void start(), isDeleting] as const;
}
