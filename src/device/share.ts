import { Share } from 'react-native';

export type SharingResult = 'shared' | 'dismissed';

/**
 * Opens the phone's share sheet. Rejects when that fails. Android never says how it ended: there
 * every text counts as shared.
 */
export async function shareContent(message: string): Promise<SharingResult> {
  const { action } = await Share.share({ message });
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
