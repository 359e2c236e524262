import { randomUUID } from 'node:crypto';

type Module = Record<string, unknown>;
type Answer = (error: null, found?: unknown) => void;

export type Question = {
  message: string;
  /** Takes the text of a button. */
  answer(text: string): void;
};

type Outside = {
  /** The link that opened the app. */
  link: string;
  emit(event: string, details: unknown): void;
  fetch(address: string, request: RequestInit): Promise<Response>;
  ask(question: Question): void;
};

/** Modules by name, made when the app asks for one. What isn't known of them does nothing. */
const createModules = (known: Record<string, Module>, create: () => Module) =>
  new Proxy<Record<string, Module>>(
    {},
    {
      get: (made, name: string) =>
        (made[name] ??= new Proxy(Object.assign(create(), known[name]), {
          get: (module, member: string) =>
            member in module ? module[member] : function ignore() {},
        })),
    },
  );

const constants = (values: object = {}) => ({ getConstants: () => values });

/** React Native's own modules, and those of packages that are made for it alone. */
export function createNativeModules({ link, emit, fetch, ask }: Outside) {
  const screen = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  const buttons = { buttonPositive: 'buttonPositive', buttonNegative: 'buttonNegative' };
  const kept = new Map<string, string>();

  return createModules(
    {
      PlatformConstants: constants({ Version: 35, reactNativeVersion: {} }),
      DeviceInfo: constants({
        Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen },
      }),
      RNCSafeAreaContext: constants({ initialWindowMetrics: { frame, insets } }),
      AppState: constants({ initialAppState: 'active' }),
      LaunchArguments: { value: {} },
      NativeMicrotasksCxx: { queueMicrotask },
      NativePerformanceCxx: {
        now: () => performance.now(),
        getSupportedPerformanceEntryTypes: () => [],
      },
      Networking: {
        async sendRequest(method: string, address: string, id: number) {
          let failure: string | undefined;
          try {
            const answer = await fetch(address, { method });
            emit('didReceiveNetworkResponse', [id, answer.status, {}, address]);
            emit('didReceiveNetworkData', [id, await answer.text()]);
          } catch (error) {
            failure = String(error);
          }
          emit('didCompleteNetworkResponse', [id, failure]);
        },
      },
      IntentAndroid: { getInitialURL: async () => link },
      DialogManagerAndroid: {
        ...constants({ ...buttons, buttonClicked: 'clicked' }),
        showAlert: (
          dialog: Record<string, string>,
          _fail: unknown,
          act: (what: string, button?: string) => void,
        ) =>
          ask({
            message: dialog.message,
            answer: (text) =>
              act(
                'clicked',
                Object.keys(dialog).find((key) => dialog[key] === text),
              ),
          }),
      },
      // The first of the names by which the app's storage is looked for.
      PlatformLocalStorage: {
        getAllKeys: (answer: Answer) => answer(null, [...kept.keys()]),
        multiGet: (keys: string[], answer: Answer) =>
          answer(
            null,
            keys.map((key) => [key, kept.get(key) ?? null]),
          ),
        multiSet(entries: [string, string][], answer: Answer) {
          for (const [key, text] of entries) kept.set(key, text);
          answer(null);
        },
        multiRemove(keys: string[], answer: Answer) {
          for (const key of keys) kept.delete(key);
          answer(null);
        },
      },
    },
    constants,
  );
}

/** Expo's side of a phone: its modules are objects that tell of events. */
export function createExpo({ fetch }: Pick<Outside, 'fetch'>) {
  class SharedObject {
    [member: string]: unknown;
    addListener() {
      return { remove() {} };
    }
    removeListener() {}
    removeAllListeners() {}
  }

  class NativeResponse extends SharedObject {
    declare answer: Response;
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text() {
      return this.answer.text();
    }
  }

  class NativeRequest {
    constructor(readonly response: NativeResponse) {}
    async start(address: string, request: RequestInit, body: BodyInit | null) {
      this.response.answer = await fetch(address, { ...request, body });
    }
    cancel() {}
  }

  const secrets = new Map<string, string>();
  const modules = createModules(
    {
      ExponentConstants: { manifest: {} },
      ExpoUpdates: { manifestString: '' },
      ExpoApplication: { nativeApplicationVersion: '1.5.13' },
      ExpoFetchModule: { NativeRequest, NativeResponse },
      ExpoCrypto: { randomUUID },
      ExpoSecureStore: {
        getValueWithKeyAsync: async (key: string) => secrets.get(key),
        setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
        deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
      },
    },
    () => new SharedObject(),
  );
  return {
    modules,
    EventEmitter: SharedObject,
    NativeModule: SharedObject,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
