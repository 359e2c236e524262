import type { RootRoutes } from './routes';

/** Any value at all counts as yes, also "false": links in old e-mails rely on it. */
const toBoolean = (value: string) => Boolean(value);

/** A record among a link's values; nothing, if somebody has bent it. */
export function toRecord(value: string) {
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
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
            screens: { Calendar: { path: 'calendar', parse: { refetchConfig: toBoolean } } },
          },
          OfficeTab: {
            initialRouteName: 'Office',
            screens: {
              Office: { path: 'office', parse: { refetchConfig: toBoolean } },
              Records: 'records',
              PartnerJobs: {
                path: 'jobs/:partnerId',
                parse: { customerFilter: toRecord, mode: toRecord },
                stringify: { customerFilter: JSON.stringify, mode: JSON.stringify },
              },
            },
          },
        },
      },
    },
  },
  AutobookingWizardIntro: 'settings/autobook-wizard',
  BusinessInfo: 'settings',
  SkillsTrainer: 'skills-trainer',
  CreateRecord: {
    path: 'records/create',
    parse: { predefinedFields: toRecord },
    stringify: { predefinedFields: JSON.stringify },
  },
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

/** A login link that leads on to the page which was asked for before. */
export const withNext = (loginPath: string, page?: string) =>
  page && loginPath.includes('token=')
    ? `${loginPath}&next=${encodeURIComponent(page)}`
    : loginPath;
