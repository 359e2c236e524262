import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { inTurn } from '@/core/writes/turns';
import { ask } from '@/device/ask';
import type { ImageFile } from '@/device/images';
import { PhotoModal, PhotoModalOption } from '@/report/uploads/PhotoModal';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Margin } from '@/ui/kit/layout';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { ProfileEditor, type EditorProps } from './ProfileEditor';
import { trackCaptured, useSaveProfile, useStorePicture } from './useSaveProfile';

export const EditCompanyLogoNew = () => (
  <ProfileEditor title="Company Logo" look="modal" Editor={CompanyLogoEditor} />
);
export const EditCompanyLogo = () => (
  <ProfileEditor title="Company Logo" look="page" Editor={CompanyLogoEditor} />
);

const removal: Question = {
  title: 'Remove Logo',
  message: 'Are you sure you want to remove logo?',
  no: 'Keep',
  yes: 'Remove',
  isFinal: true,
};

/** The logo on quotes, invoices, certificates and mails. Leaving asks nothing: a picture is soon chosen again. */
function CompanyLogoEditor({ profile, title, look }: EditorProps) {
  const [change, setChange] = useState<ImageFile | 'removed'>();
  const [isChoosing, setIsChoosing] = useState(false);
  const store = useStorePicture('companyLogo', 'Could not upload Company Logo');
  const saveProfile = useSaveProfile('company_logo', () => {});

  async function save() {
    if (!change) {
      await ask('You haven’t made any changes to your company logo');
      return undefined;
    }
    // An older logo whose upload takes longer would come back.
    return inTurn('profile/company_logo', async () => {
      if (change === 'removed') return saveProfile({ companyLogoUrl: '' });
      const companyLogoUrl = await store(change);
      if (!companyLogoUrl) return undefined;
      trackCaptured('company_logo');
      return saveProfile({ companyLogoUrl });
    });
  }
  async function remove() {
    if (await saysYes(removal)) setChange('removed');
  }

  const shown = change === 'removed' ? '' : (change?.uri ?? profile.companyLogoUrl);
  const choose = () => setIsChoosing(true);
  return (
    <EditorScreen title={title} look={look} save={save}>
      <Margin top={look === 'modal' ? 1 : 3}>
        {shown ? (
          <Stack dividers>
            <ActionCard
              title="image"
              {...(look === 'modal'
                ? { label: 'Tap to change your logo', boldLabel: false, color: 'mid' }
                : { label: 'Image added', icon: 'camera' })}
              onPress={choose}
            />
            <CompanyLogoThumbnail address={shown} />
          </Stack>
        ) : (
          <EmptyStateCard primaryAction={{ onPress: choose }} />
        )}
      </Margin>
      <PhotoModal
        isVisible={isChoosing}
        onDismiss={() => setIsChoosing(false)}
        onSuccess={([picture]) => setChange(picture)}
      >
        {shown ? (
          <PhotoModalOption icon="trash" color="error" label="Remove logo" onPress={remove} />
        ) : null}
      </PhotoModal>
    </EditorScreen>
  );
}

function CompanyLogoThumbnail({ address }: { address: string }) {
  const isTall = useWindowDimensions().height > 800;
  return (
    <View style={[styles.box, isTall ? styles.tallBox : styles.lowBox]}>
      <Image
        aria-label="Your logo"
        source={{ uri: address }}
        resizeMode="contain"
        style={{ height: isTall ? 164 : 100 }}
      />
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  box: { backgroundColor: colors.background.white },
  tallBox: { paddingVertical: space[5] },
  lowBox: { paddingTop: space[1] },
});
