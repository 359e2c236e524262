import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsMounted } from '@/core/react/hooks';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { ImageFile } from '@/device/images';
import { ActionList } from '@/ui/kit/ActionList';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { ACCEPTANCE, SignatureEntryModal } from './SignatureEntryModal';

type SigningProps = { onSigned(drawing: ImageFile): void };

type Props = SigningProps & {
  /** "05/03/2026": when it was signed, or found that nobody could. */
  day?: string;
  isSigned: boolean;
  onUnable(): void;
  onReset(): void;
};

/** Whether somebody signed a report, and the way to the pad. */
export function SignatureState({ day, isSigned, onUnable, onReset, ...signing }: Props) {
  const [isSigning, setIsSigning] = useState(false);

  const look = isSigned
    ? ({ icon: 'clipboardTick', color: 'success', text: 'Signed' } as const)
    : ({ icon: 'clipboardAlert', color: 'error', text: 'Unable to get signature' } as const);
  return (
    <View role="status">
      {day ? (
        <View style={styles.row}>
          <View style={styles.state}>
            <Icon name={look.icon} color={look.color} width={14} height={14} />
            <P color={look.color} style={styles.text}>
              {look.text} {day}
            </P>
          </View>
          <Touchable onPress={onReset}>
            <P color="action">Reset</P>
          </Touchable>
        </View>
      ) : (
        <SignatureActions onSign={() => setIsSigning(true)} onUnable={onUnable} />
      )}
      {isSigning && <Signing {...signing} onClose={() => setIsSigning(false)} />}
    </View>
  );
}

function Signing({ onSigned, onClose }: SigningProps & { onClose(): void }) {
  // What is cancelled is no signature any more.
  const isOpen = useIsMounted();
  const tellFailure = useTellFailure();
  const [sign, isBusy] = useAsyncAction(
    async (toImage: () => Promise<ImageFile>) => {
      const drawing = await toImage();
      if (!isOpen.current) return;
      onSigned(drawing);
      onClose();
    },
    { onError: (error) => isOpen.current && tellFailure(error, 'Failed to keep the signature') },
  );
  return (
    <SignatureEntryModal message={ACCEPTANCE} isBusy={isBusy} onCancel={onClose} onSave={sign} />
  );
}

type ActionsProps = {
  onSign(): void;
  onUnable(): void;
  /** The word that nobody could sign is on its way. */
  isBusy?: boolean;
};

/** Asks for the customer's signature, or for the word that it can't be had. */
export const SignatureActions = ({ onSign, onUnable, isBusy }: ActionsProps) => (
  <ActionList
    actions={[
      {
        label: 'Get signature',
        icon: 'clipboardTick',
        color: 'action',
        testID: 'get-signature-button',
        onPress: onSign,
      },
      {
        label: "Can't get signature",
        icon: 'clipboardAlert',
        color: 'error',
        testID: 'cannot-get-signature-button',
        busy: isBusy,
        onPress: onUnable,
      },
    ]}
  />
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[3],
  },
  state: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: space[2] },
  text: { flexShrink: 1 },
});
