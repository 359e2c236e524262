import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDraft } from '@/core/drafts/useDraft';
import { mainToasts } from '@/core/toast';
import { inTurn } from '@/core/writes/turns';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { ask } from '@/device/ask';
import { errorReporter } from '@/device/errorReporter';
import type { ImageFile } from '@/device/images';
import { SignatureEntryModal } from '@/report/signature/SignatureEntryModal';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { Card } from '@/ui/kit/Card';
import { Heading3 } from '@/ui/kit/Heading';
import { Margin } from '@/ui/kit/layout';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { ProfileEditor, type EditorProps } from './ProfileEditor';
import { useSaveProfile, useStorePicture } from './useSaveProfile';

export const EditSignatureScreenNew = () => (
  <ProfileEditor title="Signature" look="modal" Editor={SignatureEditor} />
);
export const EditSignatureScreen = () => (
  <ProfileEditor title="Signature" look="page" Editor={SignatureEditor} />
);

const failure = 'Could not save Signature';

type Drawing = { drawn?: ImageFile };

/** The engineer's own signature on documents. */
function SignatureEditor({ profile, ...screen }: EditorProps) {
  const tellFailure = useTellFailure();
  const [isSigning, setIsSigning] = useState(false);
  const store = useStorePicture('ownSignature', failure);
  const saveProfile = useSaveProfile('signature');

  const [sign, isBusy] = useAsyncAction((toImage: () => Promise<ImageFile>) => toImage(), {
    onComplete(picture) {
      draft.change({ drawn: picture });
      setIsSigning(false);
    },
    onError: (error) => tellFailure(error, failure),
  });
  const draft = useDraft<Drawing>('profile/signature', {});
  const { drawn } = draft.value;
  async function save() {
    if (!drawn) {
      await ask('You haven’t made any changes to your signature');
      return undefined;
    }
    // An older one whose upload takes longer would come back.
    return inTurn('profile/signature', async () => {
      const signatureUrl = await store(drawn);
      return signatureUrl === undefined ? undefined : saveProfile({ signatureUrl });
    });
  }

  return (
    <EditorScreen {...screen} draft={draft} save={save}>
      <Margin top={screen.look === 'modal' ? 1 : 3}>
        <Card rounded={false}>
          <Stack spaceBetween={3}>
            <Heading3>Your Signature</Heading3>
            <SignaturePreview
              address={drawn?.uri ?? profile.signatureUrl}
              onPress={() => setIsSigning(true)}
            />
          </Stack>
        </Card>
      </Margin>
      {isSigning && (
        <SignatureEntryModal onCancel={() => setIsSigning(false)} onSave={sign} isBusy={isBusy} />
      )}
    </EditorScreen>
  );
}

type PreviewProps = { address?: string | null; onPress(): void };

function SignaturePreview({ address, onPress }: PreviewProps) {
  const [isLoading, setIsLoading] = useState(false);
  const fail = () => {
    errorReporter.captureMessage('Failed to load signature image');
    mainToasts.showToast('Failed to load signature image', { mode: 'error' });
  };
  return (
    <Card color="grey" aria-label="Your Signature" onPress={onPress} style={styles.preview}>
      {address ? (
        <Image
          source={{ uri: address }}
          resizeMode="contain"
          style={styles.picture}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          onError={fail}
        />
      ) : null}
      {isLoading && (
        <View style={styles.loading}>
          <Spinner color="dark" />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  preview: { width: 200, height: 100, padding: 0 },
  picture: { width: 200, height: 100 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
