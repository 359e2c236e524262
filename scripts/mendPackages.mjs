// Runs after each install: mends packages that don't compile, or don't do what they should.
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

// The view that draws PDFs on iOS has nothing to compare its first props with: a test build would end there.
mend(
  'react-native-pdf-renderer/ios/ReactNativePdfRendererLibrary/RNPdfRendererComponentView.mm',
  'if(self = [super init]) {',
  'if (self = [super init]) {\n        _props = std::make_shared<const RNPdfRendererViewProps>();',
);

// A finger that rests anywhere on the screen, as the thumb of the hand that holds the phone does, would keep each
// button pressed until it lifts, and each signature empty.
mend(
  'react-native/src/private/renderer/events/ReactNativeResponder.js',
  'return !Array.isArray(touches) || touches.length === 0;',
  'return true; // Whatever else is touched.',
);

// In the browser, covered screens have no room: their lists measure rows of no height, and open again elsewhere.
// On phones they keep it.
mend(
  '@react-navigation/native-stack/lib/module/views/NativeStackView.js',
  "display: visible ? 'flex' : 'none'",
  "contentVisibility: visible ? undefined : 'hidden'",
);
mend(
  'react-native-screens/lib/module/components/Screen.web.js',
  "display: activityState !== 0 ? 'flex' : 'none'",
  "contentVisibility: activityState !== 0 ? undefined : 'hidden'",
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
