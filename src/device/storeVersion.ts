import { Platform } from 'react-native';
import coerce from 'semver/functions/coerce';
import gt from 'semver/functions/gt';

type StorePages = { appStore: string; googlePlay: string; country: string };
type StoreAnswer = { isNewer: boolean; detail: string };

/** Asks the phone's store whether it has a newer version than the given one. */
export async function checkStoreVersion(
  version: string,
  pages: StorePages,
): Promise<StoreAnswer | undefined> {
  const offered = coerce(await (Platform.OS === 'ios' ? askAppStore(pages) : askGooglePlay(pages)));
  const installed = coerce(version);
  if (!offered || !installed) return undefined;
  return {
    isNewer: gt(offered, installed),
    detail: `store ${offered.version}, installed ${installed.version}`,
  };
}

async function askAppStore({ appStore, country }: StorePages): Promise<string | undefined> {
  const id = /id(\d+)/.exec(appStore)?.[1];
  const answer = await fetch(`https://itunes.apple.com/lookup?id=${id}&country=${country}`);
  return (await answer.json()).results?.[0]?.version;
}

/** Google offers no lookup, but the app's page carries its version. */
async function askGooglePlay({ googlePlay, country }: StorePages) {
  const page = await (await fetch(`${googlePlay}&hl=en&gl=${country}`)).text();
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
}
