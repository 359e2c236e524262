import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { afterEach, beforeEach, vi } from 'vitest';
import { startGateway, type Gateway } from '../../gateway';
import { createExpo, createNativeModules, type Question } from './native';
import { createScreen } from './screen';

const FOLDER = 'dist-android/_expo/static/js/android';

/** A Wednesday, so that there is work. */
const DAY = '2026-03-18T08:30:00';

/** The app as an Android phone runs it: its whole JavaScript, on no more of a phone than the tests need. */
export function usePhone() {
  let gateway: Gateway;
  beforeEach(() => void vi.setSystemTime(DAY));
  afterEach(async () => {
    vi.useRealTimers();
    await gateway?.close();
  });

  /** Opens the app by a login link. */
  return async function openApp() {
    if (!existsSync(FOLDER)) throw new Error('Build first: node scripts/build.mjs android');
    const [file] = readdirSync(FOLDER);
    const bundle = readFileSync(`${FOLDER}/${file}`, 'utf8');
    gateway = await startGateway();

    const screen = createScreen();
    const questions: Question[] = [];
    const errors: unknown[] = [];
    /** What the app lets the phone call. */
    const callable: Record<string, () => any> = {};
    const outside = {
      link: gateway.loginLink().replace(`${gateway.url}/`, 'zervio://'),
      fetch: (address: string, request: RequestInit) =>
        fetch(gateway.url + new URL(address).pathname, request),
      emit: (event: string, details?: unknown) =>
        callable.RCTDeviceEventEmitter().emit(event, details),
      ask: (question: Question) => questions.push(question),
    };
    const modules = createNativeModules(outside);
    const { IntercomEventEmitter, LaunchArguments } = modules;

    const phone = createContext({
      // What a phone's engine has beside the language. Whatever else Node has is missing here as well.
      ...{ setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, atob, btoa, Date },
      requestAnimationFrame: (draw: (now: number) => void) =>
        setTimeout(() => draw(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,

      expo: createExpo(outside),
      __turboModuleProxy: (name: string) => modules[name],
      nativeModuleProxy: { IntercomEventEmitter, LaunchArguments },
      nativeFabricUIManager: screen.manager,
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      RN$Bridgeless: true,
      RN$registerCallableModule(name: string, get: () => unknown) {
        callable[name] = get;
      },
      RN$handleException: (error: unknown) => errors.push(error),

      // Animations have no second thread here: their values stay with us, and what is sent there is lost.
      jest: {},
      _WORKLETS_VERSION_CPP: '0.10.1',
      __workletsModuleProxy: new Proxy({}, { get: () => () => () => {} }),
      __customSerializationRegistry: [{ determine: () => true, pack: () => 0 }],
    });
    runInContext(bundle, phone, { filename: file });
    // From here a module that breaks throws its error, which would else go to the error reporter. If the
    // app's first one is broken, it throws now.
    phone.ErrorUtils = undefined;
    phone.__r(0);
    callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });

    /** An error of the app ends the wait, and the test. */
    async function waitFor<Found>(what: string, find: () => Found | undefined) {
      const found = await vi.waitFor(
        () => {
          const found = find();
          if (found || errors.length) return found;
          throw new Error(`"${what}" isn't there, but ${screen.texts().join(' | ')}`);
        },
        { timeout: 30_000 },
      );
      if (errors.length) throw errors[0];
      return found!;
    }
    const see = (name: string) => waitFor(name, () => screen.find(name));

    return {
      gateway,
      see,
      shows: (name: string) => Boolean(screen.find(name)),
      press: async (name: string) => screen.send(await see(name), 'topClick'),
      /** With a thumb, always in the same place: `press` comes from a screen reader. */
      async tap(name: string, timestamp: number) {
        const view = await see(name);
        const touch = { identifier: 0, pageX: 300, pageY: 700, timestamp, target: view };
        const details = { ...touch, changedTouches: [touch] };
        screen.send(view, 'topTouchStart', { ...details, touches: [touch] });
        screen.send(view, 'topTouchEnd', { ...details, touches: [] });
      },
      type: async (name: string, text: string) =>
        screen.send(await see(name), 'topChange', { text, eventCount: 1 }),
      pressBack: () => outside.emit('hardwareBackPress'),
      async answer(message: string, text: string) {
        const isAsked = (question: Question) => question.message === message;
        (await waitFor(message, () => questions.find(isAsked))).answer(text);
      },
      /** Runs every module, as the app does when it first needs one. */
      runModules() {
        // Some globals are made when they are first read, by a module that reads them as well.
        Object.values(phone);
        const count = bundle.match(/^__d\(/gm)!.length;
        for (let id = 0; id < count; id++) phone.__r(id);
      },
    };
  };
}
