import Messenger, { boot, show, showSpace, shutdown, update } from '@intercom/messenger-js-sdk';

let settings: { app_id: string; hide_default_launcher: boolean } | undefined;

export const messenger: typeof import('./messenger').messenger = {
  async setApiKey(_apiKey, appId) {
    if (!appId) return;
    settings = { app_id: appId, hide_default_launcher: true };
    Messenger(settings);
  },
  async registerUser(email) {
    if (settings) boot({ ...settings, email });
  },
  async setUserAttributes({ userId, ...user }) {
    if (settings) update({ ...user, user_id: userId });
  },
  async logout() {
    if (settings) shutdown();
  },
  async presentMessenger() {
    if (settings) show();
  },
  async presentHelpCenter() {
    if (settings) showSpace('help');
  },
};
