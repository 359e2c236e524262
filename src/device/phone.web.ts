export const phone: typeof import('./phone').phone = {
  model: navigator.userAgent,
  appVersion: null,
};
