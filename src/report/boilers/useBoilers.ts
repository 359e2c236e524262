import { useEffect, useState } from 'react';

type Boiler = { name: string; 'gc#': string };
type ModelEntry = Boiler | { name: string; variants: Record<string, Boiler> };
type ManufacturerEntry = { name: string; models: Record<string, ModelEntry>; top5: string[] };
type SystemTypeEntry = { manufacturers: Record<string, ManufacturerEntry>; top5: string[] };

/** The catalogue's file. Every record of it is listed by its name. */
type BoilerFile = Record<string, SystemTypeEntry>;

/** Levels of the catalogue, with what is suggested of the next one before anything is typed. */
export type Makes = { makes: Map<string, Make>; suggestions: Set<string> };
type Make = { models: Map<string, Model>; suggestions: Set<string> };
/** It has a GC number of its own, or variants that have. A number may be empty. */
type Model = { gcNumber?: string; variants: Map<string, string> };

export type BoilerCatalogue = {
  /** Makes by "combi", "system" and "regular". */
  systemTypes: Map<string, Makes>;
  /** Those of all system types as one, for forms that don't ask for it. */
  all: Makes;
};

const parseRawBoilers = (file: BoilerFile): BoilerCatalogue => ({
  systemTypes: new Map(Object.entries(file).map(([type, entry]) => [type, mergeMakes([entry])])),
  all: mergeMakes(Object.values(file)),
});

function mergeMakes(systemTypes: SystemTypeEntry[]) {
  const merged: Makes = { makes: new Map(), suggestions: new Set() };
  for (const { manufacturers, top5 } of systemTypes) {
    for (const manufacturer of Object.values(manufacturers)) addMake(merged.makes, manufacturer);
    top5.forEach((name) => merged.suggestions.add(name));
  }
  return merged;
}

function addMake(makes: Map<string, Make>, { name, models, top5 }: ManufacturerEntry) {
  const make: Make = makes.get(name) ?? { models: new Map(), suggestions: new Set() };
  makes.set(name, make);
  for (const model of Object.values(models)) addModel(make.models, model);
  top5.forEach((model) => make.suggestions.add(model));
}

function addModel(models: Map<string, Model>, entry: ModelEntry) {
  const model: Model = models.get(entry.name) ?? { variants: new Map() };
  models.set(entry.name, model);
  if (!('variants' in entry)) model.gcNumber = entry['gc#'];
  else Object.values(entry.variants).forEach((each) => model.variants.set(each.name, each['gc#']));
}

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
    // Only a browser has to fetch it, and may fail; the next form asks again.
    loadBoilers().then(setBoilers, () => undefined);
  }, []);
  return boilers;
}
