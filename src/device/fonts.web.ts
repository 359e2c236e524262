import { fontFiles } from './fontFiles';

for (const [name, file] of Object.entries(fontFiles)) {
  const font = new FontFace(name, `url(${file})`, { display: 'swap' });
  document.fonts.add(font);
  font.load().catch(() => {});
}

/** A browser redraws text when its font arrives: nobody waits for half a megabyte. */
export const useFontsReady: typeof import('./fonts').useFontsReady = () => true;
