// The developer tools, in a bundle of their own: no engineer ever loads them.
export { AppVersionCheckScreen } from '@/screens/developer/AppVersionCheckScreen';
export { AuthenticationToolsScreen } from '@/screens/developer/AuthenticationToolsScreen';
export { CodePushScreen } from '@/screens/developer/CodePushScreen';
export { DeveloperScreen } from '@/screens/developer/DeveloperScreen';
export { FeatureFlagsScreen } from '@/screens/developer/FeatureFlagsScreen';
export { FeedbackDevToolsScreen } from '@/screens/developer/FeedbackDevToolsScreen';
export { ImpersonateTradespersonScreen } from '@/screens/developer/ImpersonateTradespersonScreen';
export { Playground } from '@/screens/developer/Playground';
export { TrainTracksScreen } from '@/screens/developer/TrainTracksScreen';
