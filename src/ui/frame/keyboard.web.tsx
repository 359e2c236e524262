import { ScrollView } from 'react-native';

type Phone = typeof import('./keyboard');

// A browser moves the page above its keyboard by itself.
export const KeyboardProvider: Phone['KeyboardProvider'] = ({ children }) => <>{children}</>;
export const AboveKeyboard: Phone['AboveKeyboard'] = ({ children }) => <>{children}</>;

export const KeyboardScrollView: Phone['KeyboardScrollView'] = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
