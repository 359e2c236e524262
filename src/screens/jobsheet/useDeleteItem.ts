import { useNavigation } from '@/core/navigation/useNavigation';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ask } from '@/device/ask';
import type { Form } from '@/report/fields/form';
import type { SectionDefinition } from '@/report/sheet/definition';
import { deleteItem } from '@/report/sheet/report';
import { useChangeReport } from './useChangeReport';

type Item = { sheetId: string; section: SectionDefinition; itemKey: string; form: Form };

/** Deletes the appliance whose form is open, and closes the form. */
export function useDeleteItem({ sheetId, section, itemKey, form }: Item) {
  const { goBack } = useNavigation();
  const changeReport = useChangeReport(sheetId);
  const [remove, isDeleting] = useAsyncAction(
    () => changeReport((report) => deleteItem(report, section.name, itemKey)),
    {
      onComplete(written) {
        if (!written) return;
        form.markKept();
        goBack();
      },
    },
  );
  const [start] = useAsyncAction(async () => {
    const answer = await ask(
      'Delete Appliance',
      'Are you sure you want to delete this appliance?',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive' },
      ],
    );
    if (answer === 1) await remove();
  });
  return [() => void start(), isDeleting] as const;
}
