import { Linking } from 'react-native';

let spent = false;
let waiting: string | undefined;

/** The link that started the app. Once it has done its work, nobody finds it again, nor the next user. */
export const launchLink = {
  read: async () => (spent ? null : Linking.getInitialURL()),
  /** The page that a signed-out engineer asked for, while they fetch a login link from their mailbox. */
  keepPage(path: string) {
    waiting = path;
  },
  keptPage: () => waiting,
  spend() {
    spent = true;
    waiting = undefined;
  },
  /** The page that it names is open. */
  arrive: () => launchLink.spend(),
  /** Whether the app itself has written this address. A phone's links all come from elsewhere. */
  isOwnPage: (_path: string) => false,
  /** For the end of a session. */
  leavePage() {},
};
