import type { NavigationState, PartialState } from '@react-navigation/native';
import { Linking } from 'react-native';

type Screens = NavigationState | PartialState<NavigationState>;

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
  /** What lies open now, for when a browser comes back to it. */
  keepScreens(_screens?: Screens) {},
  /** What lay open when the app itself wrote this address. A phone's links all come from elsewhere. */
  findScreens: (_path: string): PartialState<NavigationState> | undefined => undefined,
  /** For the end of a session. */
  leavePage() {},
};
