import { nativeApplicationVersion } from 'expo-application';
import { modelName } from 'expo-device';

/** The device that the app runs on. */
export const phone = {
  model: modelName,
  /** The installed app's version, as the phone knows it. */
  appVersion: nativeApplicationVersion,
};
