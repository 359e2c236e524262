/** Tells analytics what the engineer did; fire and forget. */
export function trackEvent(_name: string, _properties?: object) {}
