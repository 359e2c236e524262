import Intercom, { Space } from '@intercom/intercom-react-native';

export type MessengerUser = { userId: string; email: string; name?: string };

let isReady = false;

/** Chat with the maker's support, and its help pages. Without keys it does nothing; it never fails. */
export const messenger = {
  async setApiKey(apiKey?: string, appId?: string) {
    if (!apiKey || !appId) return;
    isReady = true;
    await quietly(() => Intercom.initialize(apiKey, appId));
  },
  registerUser: (email: string) => quietly(() => Intercom.loginUserWithUserAttributes({ email })),
  setUserAttributes: (user: MessengerUser) => quietly(() => Intercom.updateUser(user)),
  logout: () => quietly(() => Intercom.logout()),
  presentMessenger: () => quietly(() => Intercom.present()),
  presentHelpCenter: () => quietly(() => Intercom.presentSpace(Space.helpCenter)),
};

async function quietly(action: () => Promise<unknown>) {
  if (isReady) await action().catch(() => {});
}
