import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellFailure } from '@/core/writes/tellFailure';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import type { ImageFile } from '@/device/images';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { SignatureActions } from './SignatureActions';
import { ACCEPTANCE, SignatureEntryModal } from './SignatureEntryModal';

type Props = {
  /** "05/03/2026": when it was signed, or found that nobody could. */
  day?: string;
  isSigned: boolean;
  /** Takes the drawing. If that fails, it stays on the pad and can be sent again. */
  keep(picture: ImageFile): unknown;
  onUnable(): void;
  onReset(): void;
};

/** Whether somebody signed a report, and the way to the pad. */
export function SignatureState({ day, isSigned, keep, onUnable, onReset }: Props) {
  const [isSigning, setIsSigning] = useState(false);
  const [sign, isBusy] = useAsyncAction(
    async (toImage: () => Promise<ImageFile>) => void (await keep(await toImage())),
    {
      onComplete: () => setIsSigning(false),
      onError: (error) => tellFailure(error, 'Error uploading signature'),
    },
  );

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
      {isSigning && (
        <SignatureEntryModal
          message={ACCEPTANCE}
          isBusy={isBusy}
          onCancel={() => setIsSigning(false)}
          onSave={sign}
        />
      )}
    </View>
  );
}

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
