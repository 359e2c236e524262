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
  /** Tells the app what has happened on the phone. */
  emit(event: string, details: unknown): void;
  fetch(address: string, request: RequestInit): Promise<Response>;
  /** Android forgets it while another app is in front. */
  ask(question: Question): void;
  /** In milliseconds, since whenever. */
  now(): number;
  /** Reads a text out. */
  say(text: string): void;
  /** Tells how the views on the screen lie. */
  dom: Module;
};

/** Makes a module when the app asks for it by name. What isn't told of one here does nothing. */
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
export function createNativeModules({ link, emit, fetch, ask, now, say, dom }: Outside) {
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  const forget = (_what: unknown, answer: Answer) => answer(null);

  const known: Record<string, Module> = {
    DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: { ...frame, scale: 1 } } }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { frame, insets } }),
    NativeDOMCxx: dom,
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: {
      now,
      getSupportedPerformanceEntryTypes: () => [],
    },
    AccessibilityInfo: { announceForAccessibility: say },
    IntentAndroid: { getInitialURL: async () => link },
    // Storage goes by several names: this is the first that the app asks for. Nothing stays in it.
    PlatformLocalStorage: {
      getAllKeys: (answer: Answer) => answer(null, []),
      multiGet: (keys: string[], answer: Answer) => {
        const texts = keys.map((key) => [key, null]);
        answer(null, texts);
      },
      multiSet: forget,
      multiRemove: forget,
    },
    // For the flags. The gateway's data comes by Expo's module.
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
    DialogManagerAndroid: {
      ...constants({
        buttonClicked: 'clicked',
        buttonPositive: 'buttonPositive',
        buttonNegative: 'buttonNegative',
      }),
      showAlert(
        dialog: Record<string, string>,
        _fail: unknown,
        act: (what: string, button?: string) => void,
      ) {
        const findButton = (text: string) =>
          Object.keys(dialog).find((button) => dialog[button] === text);
        ask({
          message: dialog.message,
          answer: (text) => act('clicked', findButton(text)),
        });
      },
    },
  };
  return createModules(known, constants);
}

/** Expo's part of a phone. */
export function createExpo({ fetch }: Pick<Outside, 'fetch'>) {
  class SharedObject {
    [member: string]: unknown;
    addListener() {
      return { remove() {} };
    }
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

  /** Empty, like all others of a new phone. */
  class Folder {
    exists = false;
    validatePath() {}
  }

  const known: Record<string, Module> = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoUpdates: { manifestString: '' },
    FileSystem: { FileSystemDirectory: Folder, FileSystemFile: Folder },
  };
  return {
    SharedObject,
    modules: createModules(known, () => new SharedObject()),
    getViewConfig: () => ({ validAttributes: {} }),
  };
}
