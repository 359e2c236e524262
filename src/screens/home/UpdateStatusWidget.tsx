import { updates, useUpdateStatus } from '@/device/updates';
import { UpdatePill } from '@/ui/frame/UpdatePill';

/** Tells of a new version that comes over the air; once it is there, a press starts it. */
export function UpdateStatusWidget() {
  const { status, progress } = useUpdateStatus();
  if (status === 'DOWNLOADING_PACKAGE')
    return <UpdatePill text={`Downloading updates... ${Math.round(100 * progress)}%`} />;
  if (status === 'INSTALLING_UPDATE') return <UpdatePill text="Preparing updates..." />;
  if (status !== 'UPDATE_INSTALLED') return null;
  return <UpdatePill text="Tap to update now" onPress={() => void updates.restart()} />;
}
