import { ask } from './ask';

/** Not every browser can share, and none does long after the press: then the text is copied. */
export const shareContent: typeof import('./share').shareContent = async (message) => {
  try {
    if ('share' in navigator) {
      await navigator.share({ text: message });
      return 'shared';
    }
  } catch (error) {
    if ((error as Error).name === 'AbortError') return 'dismissed';
  }
  await navigator.clipboard.writeText(message);
  await ask('Copied', 'Paste the text where you want to send it.');
  return 'shared';
};
