import * as Sentry from '@sentry/react-native';
import type { NamedError } from './errors';

type Build = { environment: string; release: string; dist?: string };
/** The tunnel, if any, stands between the app and the project's own server. */
export type Project = { dsn?: string; tunnel?: string } & Build;
export type Breadcrumb = { category?: string; message: string; type?: string; data?: object };

/** Tells the maker what went wrong on the engineer's phone. Without a project key nothing is sent. */
export const errorReporter = {
  start(project: Project) {
    Sentry.init({
      enabled: Boolean(project.dsn),
      beforeBreadcrumb: withoutQuery,
      ...nativeHalf,
      ...project,
    });
  },
  captureException(error: unknown) {
    const { extra, tags } = (error ?? {}) as Partial<NamedError>;
    Sentry.captureException(error, { extra, tags });
  },
  captureMessage(message: string) {
    Sentry.captureMessage(message);
  },
  addBreadcrumb(crumb: Breadcrumb) {
    Sentry.addBreadcrumb(crumb);
  },
  setUser(user: Record<string, unknown> | null) {
    Sentry.setUser(user);
  },
  setTag(key: string, value: string) {
    Sentry.setTag(key, value);
  },
};

/** On an iPhone it notes every request a second time, and nothing here could take out what was typed. */
const nativeHalf = { enableNetworkBreadcrumbs: false };

/** Ends the app at once, to see whether the report arrives. A browser has no such thing. */
export const crashNatively: (() => void) | undefined = () => Sentry.nativeCrash();

/** The service's client notes every request by itself. What an address asks for may have been typed. */
const withoutQuery = (crumb: Sentry.Breadcrumb): Sentry.Breadcrumb => {
  const { url } = crumb.data ?? {};
  if (typeof url !== 'string') return crumb;
  return { ...crumb, data: { ...crumb.data, url: url.split('?')[0] } };
};
