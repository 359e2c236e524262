import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { useToast } from '@/core/toast';
import { CustomerFields } from '@/customers/CustomerFields';
import { validateEntries, type CustomerForm } from '@/customers/customerForm';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { Screen } from '@/ui/frame/Screen';
import { SwipeBackGestureHandler } from '@/ui/frame/SwipeBackGestureHandler';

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
export function CustomerEditor({
  title,
  form,
  onChange,
  onSave,
  busy,
  saveTestID,
  children,
  ...screen
}: Props) {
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
      actions={[{ title: 'Save', testID: saveTestID, isBusy: busy, onPress: save }]}
    >
      <SwipeBackGestureHandler>
        <View>
          {/* What is typed now would be lost; the way back stays open, for an answer may take long. */}
          <BusyOverlay busy={busy} />
          <CustomerFields form={form} onChange={onChange}>
            {children}
          </CustomerFields>
        </View>
      </SwipeBackGestureHandler>
    </Screen>
  );
}
