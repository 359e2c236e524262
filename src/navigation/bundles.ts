import { createBundle } from './createBundle';
import { screensFrom } from './screen';

/** Code that two bundles share loads before everything else: so most of the app is one. */
export const useMoreScreens = createBundle(() => import('./moreScreens'));
export const useEntryScreens = createBundle(() => import('./entryScreens'));

export const more = screensFrom(useMoreScreens);
export const entry = screensFrom(useEntryScreens);
export const tool = screensFrom(createBundle(() => import('./developerScreens')));
