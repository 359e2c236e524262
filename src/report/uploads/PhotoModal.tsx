import type { ReactNode } from 'react';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { ImageFile } from '@/device/images';
import { choosePhotos, takePhoto } from '@/device/photos';
import { ActionModal } from '@/ui/kit/ActionModal';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import type { IconName, MessageColorKey } from '@/ui/theme';

const LONGEST_SIDE = 500;

type Props = {
  isVisible: boolean;
  onDismiss(): void;
  allowMultiple?: boolean;
  /** The field that gets them, if they come after a restart. */
  taker?: string;
  /** Gets what ends when they are ready, or when there are none. */
  waitFor?<Pictures>(picking: Promise<Pictures>): Promise<Pictures>;
  /** With one picture at least. They are on the phone, not yet in the store. */
  onSuccess(photos: ImageFile[]): void;
  /** More options, such as `PhotoModalOption`. */
  children?: ReactNode;
};

/** Asks where a photo comes from, and gets it. */
export function PhotoModal({
  isVisible,
  onDismiss,
  allowMultiple,
  taker,
  waitFor = (picking) => picking,
  onSuccess,
  children,
}: Props) {
  const tellFailure = useTellFailure();
  const [pick] = useAsyncAction((from: () => Promise<ImageFile[]>) => waitFor(from()), {
    onComplete(photos) {
      if (photos.length > 0) onSuccess(photos);
    },
    onError: (error) => tellFailure(error, 'Failed to upload photo'),
  });
  const openCamera = () => takePhoto(LONGEST_SIDE, { taker });
  const openLibrary = () => choosePhotos(LONGEST_SIDE, { taker, several: allowMultiple });

  return (
    <ActionModal dividers={false} isVisible={isVisible} onDismiss={onDismiss} label="Photo">
      <PhotoModalOption icon="camera" label="Take a photo" onPress={() => pick(openCamera)} />
      <PhotoModalOption icon="imageLibrary" label="Camera roll" onPress={() => pick(openLibrary)} />
      {children}
    </ActionModal>
  );
}

type OptionProps = {
  icon: IconName;
  color?: MessageColorKey;
  label: string;
  onPress(): void;
};

export const PhotoModalOption = ({ icon, color = 'action', label, onPress }: OptionProps) => (
  <ActionModal.Action onPress={onPress}>
    <Inline align="center" spaceBetween={3}>
      <Icon name={icon} color={color} />
      <P>{label}</P>
    </Inline>
  </ActionModal.Action>
);
