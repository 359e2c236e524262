import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { useToast } from '@/core/toast';
import { CustomerFields } from '@/customers/CustomerFields';
import { validateEntries, type CustomerForm } from '@/customers/customerForm';
import { Screen, SwipeBackGestureHandler } from '@/ui/frame';

type Props = {
  title: string;
  form: CustomerForm;
  onChange(form: CustomerForm): void;
  /** Only with a form that has passed the checks. */
  onSave(): void;
  busy: boolean;
  testID: string;
  scrollTestID?: string;
  saveTestID?: string;
  /** Below the fields. */
  children?: ReactNode;
};

/** The screen on which a customer is added or edited. */
export function CustomerEditor({ title, form, onChange, onSave, saveTestID, children, ...screen }: Props) {
  const { showToast } = useToast();
  const save = () => {
    Keyboard.dismiss();
    const { isValid, message } = validateEntries(form);
    if (isValid) onSave();
    else showToast(message, { mode: 'error' });
  };
  return (
    <Screen
      {...screen}
      title={title}
      back
      actions={[{ title: 'Save', testID: saveTestID, isBusy: screen.busy, onPress: save }]}
    >
      <SwipeBackGestureHandler>
        <CustomerFields form={form} onChange={onChange}>
          {children}
        </CustomerFields>
      </SwipeBackGestureHandler>
    </Screen>
  );
}
