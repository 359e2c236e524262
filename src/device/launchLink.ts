import { Linking } from 'react-native';

let spent = false;

/** The link that started the app. Once it has done its work, nobody finds it again, nor the next user. */
export const launchLink = {
  read: async () => (spent ? null : Linking.getInitialURL()),
  spend() {
    spent = true;
  },
  /** For the end of a session. */
  forgetPage() {},
};
