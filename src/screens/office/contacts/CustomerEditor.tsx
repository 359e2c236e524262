import type { ReactNode } from 'react';
import type { useDraft } from '@/core/drafts/useDraft';
import { mainToasts } from '@/core/toast';
import { CustomerFields } from '@/customers/CustomerFields';
import { validateEntries, type CustomerForm } from '@/customers/customerForm';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';

type Props<Saved> = Omit<EditorScreenProps<Saved>, 'look' | 'draft' | 'save' | 'children'> & {
  draft: ReturnType<typeof useDraft<CustomerForm>>;
  /** Only once the form has passed the checks. */
  save(): Promise<Saved | undefined>;
  /** Below the fields. */
  children?: ReactNode;
};

/** The screen on which a customer is added or edited. */
export function CustomerEditor<Saved>({ draft, save, children, ...screen }: Props<Saved>) {
  const saveChecked = () => {
    const { isValid, message } = validateEntries(draft.value);
    if (isValid) return save();
    mainToasts.showToast(message, { mode: 'error' });
    return undefined;
  };
  return (
    <EditorScreen {...screen} look="page" draft={draft} save={saveChecked}>
      <CustomerFields form={draft.value} onChange={draft.change}>
        {children}
      </CustomerFields>
    </EditorScreen>
  );
}
