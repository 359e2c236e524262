// Signing in and the first steps, in one bundle.
export { CarouselScreen } from '@/screens/flows/CarouselScreen';
export {
  TermsAndConditionsFlow,
  TermsAndConditionsScreen,
} from '@/screens/flows/TermsAndConditions';
export { TotalJobsScreen } from '@/screens/flows/TotalJobsScreen';
export { LoginHelpScreen } from '@/screens/login/LoginHelpScreen';
export { LoginScreen } from '@/screens/login/LoginScreen';
export { RegistrationScreen } from '@/screens/login/RegistrationScreen';
export { RenewLoginScreen } from '@/screens/login/RenewLoginScreen';
export { PJLaunchFlow } from '@/screens/flows/PJLaunchFlow';
