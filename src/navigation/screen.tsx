import type { ComponentType } from 'react';
import type { RouteName } from '@/core/navigation/routes';
import { ScreenErrorBoundary } from '@/ui/errors/boundaries';
import { Spinner } from '@/ui/kit/Spinner';
import { createBundle } from './createBundle';

export type Options = {
  /** A modal rises over the screen below; everything else is pushed. */
  presentation?: 'modal';
  /** Whether a swipe may close the screen: off where a form asks before it is left. */
  swipe?: 'off';
  /** Most screens fail alone; without a boundary the whole app's error message shows. */
  boundary?: 'none';
  /** Only developer tools show the platform's own header. */
  header?: string;
};

export type Row = Options & { Screen: ComponentType };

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
