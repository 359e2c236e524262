import { useEffect, useState } from 'react';
import { parseRawBoilers, type BoilerCatalogue } from './catalogue';

let catalogue: BoilerCatalogue | undefined;

/** The catalogue is large: it loads with the first form that asks for a boiler. */
export async function loadBoilers() {
  catalogue ??= parseRawBoilers((await import('./boilers.json')).default);
  return catalogue;
}

/** Nothing until it is there. A form does without: names are typed then. */
export function useBoilers() {
  const [boilers, setBoilers] = useState(catalogue);
  useEffect(() => {
    // Only a browser loads it over the line; the next form asks again.
    loadBoilers().then(setBoilers, () => undefined);
  }, []);
  return boilers;
}
