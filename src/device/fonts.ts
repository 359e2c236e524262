import { useFonts } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Phones never redraw text that was drawn before its font was there, so the first screen waits. */
export function useFontsReady() {
  const [areLoaded, failure] = useFonts(fontFiles);
  return areLoaded || Boolean(failure);
}
