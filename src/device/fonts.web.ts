import { IBMPlexSans_400Regular } from '@expo-google-fonts/ibm-plex-sans/400Regular';
import { IBMPlexSans_500Medium } from '@expo-google-fonts/ibm-plex-sans/500Medium';
import { WorkSans_600SemiBold } from '@expo-google-fonts/work-sans/600SemiBold';

/** By the names that the theme uses. */
const fontFiles = {
  'WorkSans-SemiBold': WorkSans_600SemiBold,
  IBMPlexSans: IBMPlexSans_400Regular,
  'IBMPlexSans-Medium': IBMPlexSans_500Medium,
};

/** A browser redraws text when its font arrives: nobody waits for half a megabyte. */
export const loadFonts: typeof import('./fonts').loadFonts = () => {
  for (const [name, file] of Object.entries(fontFiles)) {
    const font = new FontFace(name, `url(${file})`, { display: 'swap' });
    document.fonts.add(font);
    font.load().catch(() => {});
  }
};
