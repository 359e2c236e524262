import { startActivityAsync } from 'expo-intent-launcher';
import { attempt, MAIL_FAILURE } from './links';

const inbox = { category: 'android.intent.category.APP_EMAIL', flags: 0x10000000 /* new task */ };

/** Android itself knows the mail app and opens its inbox; a mail link would start a new message. */
export const openMailApp: typeof import('./mailApp').openMailApp = () =>
  attempt(() => startActivityAsync('android.intent.action.MAIN', inbox), MAIL_FAILURE);
