// Runs after each install: mends packages that don't compile with our React Native.
import { readFileSync, writeFileSync } from 'node:fs';
import { markInstalled } from './project.mjs';

const recorder = 'react-native-smartlook-analytics';

// A command may come without arguments. React Native's own handler takes that, the package's doesn't.
mend(
  `${recorder}/android/src/turbo/SmartlookSensitivityViewManager.kt`,
  'delegate.receiveCommand(',
  'super.receiveCommand(',
);
// For iOS, React Native's headers are found by its name only.
mend(
  `${recorder}/ios/SmartlookSensitiveViewManager.mm`,
  '#import "RCTBridge.h"',
  '#import <React/RCTBridge.h>',
);

// Also after an install by hand: `npm start` needn't install once more.
markInstalled();

/** What is mended already stays as it is. A new version may need no mend, or another: it stops the install. */
function mend(file, broken, sound) {
  const path = new URL(`../node_modules/${file}`, import.meta.url);
  const text = readFileSync(path, 'utf8');
  if (text.includes(broken)) writeFileSync(path, text.replace(broken, sound));
  else if (!text.includes(sound))
    throw new Error(`Does ${file} still need its mend? It has changed.`);
}
