import { useEffect, useState, type ComponentType, type ReactElement } from 'react';
import type { RouteName } from '@/core/navigation/routes';
import { ScreenErrorBoundary } from '@/ui/errors/boundaries';
import { Spinner } from '@/ui/kit/Spinner';

const AGAIN_MS = 3000;

/**
 * Code that loads when something of it is first drawn: a hook that gives nothing until then. React's own
 * `lazy` shows what waits in its place for at least 300 ms, even where the code is there at once.
 */
export function createBundle<Module>(load: () => Promise<Module>) {
  let module: Module | undefined;

  return function useBundle(): Module | undefined {
    const [result, setResult] = useState<{ failure?: unknown }>({});
    useEffect(() => {
      const attempt = () =>
        load().then(
          (loaded) => {
            module = loaded;
            setResult({});
          },
          (failure) => {
            // A browser's bad connection is no failure of the app: the code comes later.
            if (failure?.name === 'AsyncRequireError') setTimeout(attempt, AGAIN_MS);
            else setResult({ failure });
          },
        );
      if (!module) void attempt();
    }, []);

    if (result.failure) throw result.failure;
    return module;
  };
}

type Options = {
  /** A modal rises over the screen below; everything else is pushed. */
  presentation?: 'modal';
  /** Whether a swipe may close the screen: off where a form asks before it is left. */
  swipe?: 'off';
  /** Most screens fail alone; without a boundary the whole app's error message shows. */
  boundary?: 'none';
  /** Only developer tools show the platform's own header. */
  header?: string;
};

type Row = Options & { Screen: ComponentType };

export type Table<Routes> = { [Name in keyof Routes & RouteName]: Row };

/** The names under which a bundle exports screens. */
type ScreenOf<Module> = {
  [Name in keyof Module]: Module[Name] extends ComponentType ? Name : never;
}[keyof Module];

/** Makes the rows of screens that load together, when the first of them opens. */
export const screensFrom =
  <Module,>(useBundle: () => Module | undefined) =>
  (name: ScreenOf<Module>, options: Options = {}): Row => {
    function Screen() {
      const Loaded = useBundle()?.[name] as ComponentType | undefined;
      return Loaded ? <Loaded /> : <Spinner fill />;
    }
    return {
      ...options,
      Screen: options.boundary === 'none' ? Screen : wrapWithScreenErrorBoundary(Screen),
    };
  };

/** A screen that loads alone. */
export const screen = <Module,>(
  load: () => Promise<Module>,
  name: ScreenOf<Module>,
  options?: Options,
) => screensFrom(createBundle(load))(name, options);

/** A screen that the start needs at once. */
export const firstScreen = (Screen: ComponentType): Row => ({
  Screen: wrapWithScreenErrorBoundary(Screen),
});

const wrapWithScreenErrorBoundary = (Screen: ComponentType) =>
  function GuardedScreen() {
    return (
      <ScreenErrorBoundary>
        <Screen />
      </ScreenErrorBoundary>
    );
  };

type StackOf = { Screen: (props: any) => ReactElement | null };

/** The rows of a table as the screens of a stack. */
export function screensOf(Stack: StackOf, table: Table<any>): ReactElement[] {
  return Object.entries<Row>(table).map(([name, row]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={row.Screen}
      options={{
        presentation: row.presentation,
        gestureEnabled: row.swipe !== 'off',
        ...(row.header && { headerShown: true, title: row.header }),
      }}
    />
  ));
}
