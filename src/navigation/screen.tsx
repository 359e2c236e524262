import type { ComponentType } from 'react';
import type { RouteName } from '@/core/navigation/routes';
import { ScreenErrorBoundary } from '@/ui/errors';
import { Spinner } from '@/ui/frame/Spinner';
import { loadLater } from '@/ui/loadLater';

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

export type Row = Options & { Screen: ComponentType };

export type Table<Routes> = { [Name in keyof Routes & RouteName]: Row };

/** A screen loads when it is first opened. */
export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  options: Options = {},
): Row {
  const Screen = loadLater(async () => (await load())[name], <Spinner />);
  return { ...options, Screen: options.boundary === 'none' ? Screen : guarded(Screen) };
}

const guarded = (Screen: ComponentType) =>
  function GuardedScreen() {
    return (
      <ScreenErrorBoundary>
        <Screen />
      </ScreenErrorBoundary>
    );
  };

/** For areas that are still to be built: the screen's title and a way back. */
export const later = (options: Options = {}): Row =>
  options.header
    ? { ...options, Screen: () => null }
    : screen(() => import('@/screens/later/LaterScreen'), 'LaterScreen', options);

export const laterTab = () =>
  screen(() => import('@/screens/later/LaterTabScreen'), 'LaterTabScreen');
