import { waitMs } from '@/core/time/dates';
import { openMaps } from '@/device/maps';
import { ActionSheet } from '@/ui/kit/ActionSheet';

/** An iPhone asks for the maps app on a sheet of its own, which must wait for this one to go. */
const SHEET_GONE_MS = 500;

type Props = {
  place: string;
  /** What the sheet offers. */
  label: string;
  isVisible: boolean;
  dismiss(): void;
  onTravel?(): void;
};

/** The way to a place, in the engineer's maps app. */
export function TravelSheet({ place, label, isVisible, dismiss, onTravel }: Props) {
  async function travel() {
    dismiss();
    onTravel?.();
    await waitMs(SHEET_GONE_MS);
    await openMaps(place);
  }
  return (
    <ActionSheet
      heading={place}
      modalProps={{ isVisible }}
      dismiss={dismiss}
      actions={[{ label, action: travel }]}
    />
  );
}
