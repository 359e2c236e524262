import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { Platform } from 'react-native';
import { App } from '@/App';
import { startServices } from '@/core/services/startServices';
import { keepFocus } from '@/device/focus';
import { loadFonts } from '@/device/fonts';
import { keepPhoneWidth } from '@/device/phoneFrame';
import { ignoreEchoes } from '@/device/presses';
import { keepSplash } from '@/device/splash';

keepPhoneWidth();
keepSplash();
loadFonts();
ignoreEchoes();
keepFocus();
startServices();

// The component catalogue needs neither a session nor routes, so a browser can open it by address.
const Catalogue = lazy(() => import('@/screens/developer/StorybookScreen'));
const opensCatalogue = Platform.OS === 'web' && location.pathname.startsWith('/catalogue');

registerRootComponent(opensCatalogue ? Catalogue : App);
