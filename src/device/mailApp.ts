import { getClients } from 'expo-mail-composer';
import { ask } from './ask';
import { MAIL_FAILURE, open } from './links';

/** Opens the mail app, to read what has arrived. With several, the engineer chooses. */
export async function openMailApp() {
  const apps = getClients().filter(({ url }) => url);
  if (apps.length < 2) return open(apps[0]?.url ?? 'mailto:', MAIL_FAILURE);

  const answers = [...apps.map(({ label }) => ({ text: label })), { text: 'Cancel' }];
  const chosen = apps[await ask('Open mail app', '', answers)];
  return chosen?.url ? open(chosen.url, MAIL_FAILURE) : false;
}
