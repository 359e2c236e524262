import { useFontsReady } from '@/device/fonts';
import { Catalogue } from '@/ui/catalogue/Catalogue';
import { storySets } from './storySets';

/** In a browser it also opens by itself at /catalogue, so it asks for the fonts too. */
export default function StorybookScreen() {
  return useFontsReady() && <Catalogue sets={storySets} />;
}
