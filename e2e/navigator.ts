import type { JSHandle, Page } from 'playwright-core';

type State = { routes: { state?: State }[]; routeNames: string[] };
type Navigator = {
  getRootState(): State;
  navigate(name: string, params?: object, options?: { pop: boolean }): void;
  goBack(): void;
  canGoBack(): boolean;
};

/** The app's own reference to its navigators, as React keeps it under the root element. */
export const findNavigator = (page: Page): Promise<JSHandle<Navigator>> =>
  page.evaluateHandle(() => {
    const search = (first: any): Navigator | undefined => {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        const found = fiber.ref?.current?.getRootState ? fiber.ref.current : search(fiber.child);
        if (found) return found;
      }
      return undefined;
    };
    const root: any = document.getElementById('root');
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'))!;
    return search(root[key].stateNode.current)!;
  });

/** A link to a job, as a phone opens it; a browser would ask before it loads a page. */
export async function followLink(page: Page, jobId: string) {
  const navigator = await findNavigator(page);
  const inTab = { screen: 'Job', initial: false, params: { jobId } };
  const inShell = { screen: 'Home', params: { screen: 'HomeTab', params: inTab } };
  await navigator.evaluate((at, to) => at.navigate('Authenticated', to, { pop: true }), inShell);
}
