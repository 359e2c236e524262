import { setStringAsync } from 'expo-clipboard';

export const clipboard = { copy: (text: string) => setStringAsync(text) };
