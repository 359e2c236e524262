import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { setTimeout as waitMs } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { afterEach, beforeEach, vi } from 'vitest';
import { startGateway, type Gateway } from '../../gateway';
import { createExpo, createNativeModules, type Question } from './native';
import { createScreen } from './screen';

/** A Wednesday, so that there is work. */
export const DAY = '2026-03-18T08:30:00';

/** The app as an Android phone runs it: all its JavaScript, on no more of a phone than the tests need. */
export function usePhone() {
  let gateway: Gateway;
  // A busy machine is no fault of the app.
  vi.setConfig({ testTimeout: 300_000 });
  beforeEach(() => void vi.setSystemTime(DAY));
  afterEach(async () => {
    vi.useRealTimers();
    await gateway?.close();
  });

  /** Opens the app by a login link. */
  return async function openApp() {
    const bundle = readBundle();
    gateway = await startGateway();
    const app = startApp(bundle, gateway);
    const { phone, screen, questions, announced, errors, emit, show, skip } = app;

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
      texts: screen.texts,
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
      pressBack: () => emit('hardwareBackPress'),
      /** The phone is locked meanwhile, or another app is in front: for at least so long, by its own clock. */
      async whileAway(act: () => unknown, ms = 0) {
        show('background');
        await act();
        await waitMs(100);
        skip(ms);
        show('active');
      },
      async answer(message: string, text: string) {
        const isAsked = (question: Question) => question.message === message;
        (await waitFor(message, () => questions.find(isAsked))).answer(text);
      },
      hear: (text: string) => waitFor(text, () => announced.includes(text)),
      /** Runs every module, as the app does when it first needs one. */
      runModules() {
        // Some globals are made when they are first read, by a module that reads them as well.
        Object.values(phone);
        const count = bundle.code.match(/^__d\(/gm)!.length;
        for (let id = 0; id < count; id++) phone.__r(id);
      },
    };
  };
}

function readBundle() {
  const folder = 'dist-android/_expo/static/js/android';
  if (!existsSync(folder)) throw new Error('Build first: node scripts/build.mjs android');
  const file = resolve(folder, readdirSync(folder)[0]);
  return { file, code: readFileSync(file, 'utf8') };
}

/** Android runs due timers frame by frame. Without frames, while the app isn't in front, all wait for its return. */
function createTimers(isInFront: () => boolean) {
  const timers = new Map<number, { due: number; run(): void }>();
  let count = 0;
  let skippedMs = 0;
  const now = () => performance.now() + skippedMs;

  function set(run: () => void, ms = 0, id = ++count) {
    timers.set(id, { run, due: now() + ms });
    return id;
  }
  function repeat(run: () => void, ms?: number) {
    const again = () => {
      set(again, ms, id);
      run();
    };
    const id = set(again, ms);
    return id;
  }
  function drawFrame() {
    const due = [...timers].filter(([, timer]) => timer.due <= now());
    due.sort(([, one], [, other]) => one.due - other.due);
    for (const [id, { run }] of due) setImmediate(() => timers.delete(id) && run());
  }
  setInterval(() => isInFront() && drawFrame(), 4).unref();

  const clear = (id: number) => void timers.delete(id);
  return {
    now,
    skip: (ms: number) => (skippedMs += ms),
    globals: {
      setTimeout: (run: () => void, ms?: number) => set(run, ms),
      clearTimeout: clear,
      setInterval: repeat,
      clearInterval: clear,
      requestAnimationFrame: (draw: (now: number) => void) => set(() => draw(now()), 16),
      cancelAnimationFrame: clear,
    },
  };
}

/** Follows the inner ways of React Native, Expo and Worklets: an upgrade may want a small change here. */
function startApp({ file, code }: ReturnType<typeof readBundle>, { url, loginLink }: Gateway) {
  const screen = createScreen();
  const questions: Question[] = [];
  const announced: string[] = [];
  const errors: unknown[] = [];
  /** What the app lets the phone call. */
  const callable: Record<string, () => any> = {};
  const emit = (event: string, details?: unknown) =>
    callable.RCTDeviceEventEmitter().emit(event, details);

  let state = 'active';
  const timers = createTimers(() => state === 'active');
  function show(changed: string) {
    state = changed;
    emit('appStateDidChange', { app_state: changed });
  }

  const outside = {
    link: loginLink().replace(`${url}/`, 'zervio://'),
    emit,
    fetch: (address: string, request: RequestInit) =>
      fetch(url + new URL(address).pathname, request),
    ask: (question: Question) => state === 'active' && questions.push(question),
    now: timers.now,
    say: (text: string) => state === 'active' && announced.push(text),
    dom: screen.dom,
  };
  const modules = createNativeModules(outside);
  const { IntercomEventEmitter, LaunchArguments } = modules;

  const phone = createContext({
    // What a phone's engine has beside the language. Whatever else Node has is missing here as well.
    ...{ ...timers.globals, TextEncoder, atob },
    // Stands at the tests' day.
    Date,

    expo: createExpo(outside),
    __turboModuleProxy: (name: string) => modules[name],
    nativeModuleProxy: { IntercomEventEmitter, LaunchArguments },
    nativeFabricUIManager: screen.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, get: () => unknown) {
      callable[name] = get;
    },
    RN$handleException: (error: unknown) => errors.push(error),

    // Animations have no second thread here: what is sent there is lost, and no value is ever changed there.
    __workletsModuleProxy: new Proxy(
      {},
      { get: (_, name) => () => name !== 'synchronizableGetDirty' && (() => {}) },
    ),
    __reanimatedModuleProxy: modules.ReanimatedModule,
    __customSerializationRegistry: [{ determine: () => true, pack: () => 0 }],
  });
  runInContext(code, phone, { filename: file });
  // From now on a module that breaks throws: else its error would go to the error reporter. The app's own
  // first module throws again, if it was that.
  phone.ErrorUtils = undefined;
  phone.__r(0);
  callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });
  return { phone, screen, questions, announced, errors, emit, show, skip: timers.skip };
}
