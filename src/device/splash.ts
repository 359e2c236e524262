import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

// The picture that the phone shows while the app starts. A browser has none.

export const keepSplash = () => void preventAutoHideAsync().catch(() => {});

export const hideSplash = () => void hideAsync().catch(() => {});
