import { startActivityAsync } from 'expo-intent-launcher';
import { errorReporter } from './errorReporter';
import { LinkingError } from './errors';

const NEW_TASK = 0x10000000;

/** Android itself knows the mail app and opens its inbox; a mail link would start a new message. */
export const openMailApp: typeof import('./mailApp').openMailApp = async () => {
  try {
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: NEW_TASK,
    });
    return true;
  } catch (error) {
    errorReporter.captureException(LinkingError.from(error, 'Failed to open mail app'));
    return false;
  }
};
