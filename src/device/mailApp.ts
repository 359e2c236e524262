import { getClients } from 'expo-mail-composer';
import { Platform } from 'react-native';
import { ask } from './ask';
import { open } from './links';

const FAILURE = 'Failed to open mail app';

/** Opens the mail app, to read what has arrived. With several, the engineer chooses. */
export async function openMailApp() {
  const apps = Platform.OS === 'ios' ? getClients().filter(({ url }) => url) : [];
  if (apps.length < 2) return open(apps[0]?.url ?? 'mailto:', FAILURE);

  const answers = [...apps.map(({ label }) => ({ text: label })), { text: 'Cancel' }];
  const chosen = apps[await ask('Open mail app', '', answers)];
  return chosen?.url ? open(chosen.url, FAILURE) : false;
}
