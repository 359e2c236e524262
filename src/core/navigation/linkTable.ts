import type { RootRoutes, TabRoutes } from './routes';

type NotText<Params> = {
  [Name in keyof Params]-?: NonNullable<Params[Name]> extends string ? never : Name;
}[keyof Params];
type Linked = TabRoutes & Pick<RootRoutes, 'CreateRecord' | 'CreateQuote'>;
type ValueName = { [Page in keyof Linked]: NotText<NonNullable<Linked[Page]>> }[keyof Linked];

/** The params that aren't text. They say what a screen is to do, so only the app itself may: see `fromOutside`. */
const ownParams: Record<Exclude<ValueName, 'refetchConfig'>, true> = {
  time: true,
  recordTypeModalVisible: true,
  selectingJob: true,
  customerFilter: true,
  mode: true,
  predefinedFields: true,
};

/** Any value at all counts as yes, also "false": links in old e-mails rely on it. */
const parse = { refetchConfig: Boolean };

export const toPage = (path: string) => ({ path, parse });

type State = { routes: { params?: object; state?: State }[] };

/** The same screens with all params in writing, for an address. */
export const inWriting = <Screens extends State>(state: Screens): Screens => ({
  ...state,
  routes: state.routes.map((route) =>
    route.state
      ? { ...route, state: inWriting(route.state) }
      : { ...route, params: route.params && mapValues(route.params, toText) },
  ),
});

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
const mapValues = (record: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** What anybody may have written: each param is one text, or missing. */
export function fromOutside(link: string) {
  const [page, ...query] = link.split('?');
  const params = new Map<string, string>();
  for (const part of query.join('?').split('&')) {
    const [name, ...text] = part.split('=');
    if (text.length > 0) params.set(readName(name), text.join('='));
  }
  // Written anew: what reads the link next may forgive what doesn't belong into a name.
  const texts = [...params]
    .filter(([name]) => name && !Object.hasOwn(ownParams, name))
    .map(([name, text]) => `${encodeURIComponent(name)}=${text}`);
  return texts.length > 0 ? `${page}?${texts.join('&')}` : page;
}

function readName(written: string) {
  try {
    return decodeURIComponent(written);
  } catch {
    return '';
  }
}

/** The paths that links can open, below "zervio://" or the login host. */
export const screens = {
  EntryPoint: { screens: { Initial: 'auth' } },
  Authenticated: {
    screens: {
      Home: {
        screens: {
          // A tab's first screen lies below the one that a link asks for.
          HomeTab: { initialRouteName: 'Home', screens: { Job: 'job/:jobId' } },
          CalendarTab: {
            screens: { Calendar: toPage('calendar') },
          },
          OfficeTab: {
            initialRouteName: 'Office',
            screens: {
              Office: toPage('office'),
              Records: toPage('records'),
              PartnerJobs: toPage('jobs/:partnerId'),
            },
          },
        },
      },
    },
  },
  AutobookingWizardIntro: 'settings/autobook-wizard',
  BusinessInfo: 'settings',
  SkillsTrainer: 'skills-trainer',
  CreateRecord: toPage('records/create'),
  CreateQuote: 'quotes/create',
  EditAvailability: 'settings/edit-availability',
  EditMaxTravelTime: 'settings/edit-max-travel-time',
} satisfies Partial<Record<keyof RootRoutes, unknown>>;

/** The settings menu isn't a screen, but a link can open it. */
export const isMenuLink = (link: string) => link.endsWith('settings-drawer');

/** The tabs with the open menu over them. */
export const menuState = {
  routes: [
    {
      name: 'Authenticated',
      state: { routes: [{ name: 'Home' }], history: [{ type: 'drawer', status: 'open' }] },
    },
  ],
};

/** Signed out, only a login link opens at once. The others wait until the engineer has signed in. */
export const mustWait = (path: string) => !path.includes('auth');

export const waitingState = (path: string) => ({
  routes: [
    { name: 'EntryPoint', state: { routes: [{ name: 'Initial', params: { next: path } }] } },
  ],
});

/** A login link that leads on to the page which was asked for before, unless it brings one of its own. */
export const withNext = (loginPath: string, page?: string) =>
  page && loginPath.includes('token=') && !/[?&]next=/.test(loginPath)
    ? `${loginPath}&next=${encodeURIComponent(page)}`
    : loginPath;
