import type { Report, Values } from '@/report/sheet/report';

/** By name, as they are to be stored; null for one with nothing left in it. */
export type Sections = Record<string, Values | null>;

type State = { sections: Sections; isSending: boolean };

type Options = {
  /** What the phone has kept since the app ended. */
  sections?: Sections;
  /** The sheet's writer: changes the report that is stored then, one change after the other. */
  write(change: (report: Report) => Report): Promise<unknown>;
  /** Stores the photos of a section that are only on this phone, and puts their addresses in. */
  sendPhotos(values: Values): Promise<Values>;
  /** Keeps them on the phone, should it end the app. */
  keep(sections: Sections): void;
};

export type UnsentSections = ReturnType<typeof createUnsentSections>;

/**
 * What was saved on the page and the gateway hasn't confirmed yet. It stays here until that is done:
 * whatever is sent next takes along what failed before.
 */
export function createUnsentSections({ sections = {}, write, sendPhotos, keep }: Options) {
  let state: State = { sections, isSending: false };
  let writes = 0;
  const listeners = new Set<() => void>();

  function update(changes: Partial<State>) {
    state = { ...state, ...changes };
    if (changes.sections) keep(state.sections);
    listeners.forEach((listener) => listener());
  }
  const hasAny = () => Object.keys(state.sections).length > 0;

  /** Rejects when they aren't stored. */
  async function send() {
    const saved = state.sections;
    const ready: Sections = {};
    // A photo that doesn't get through holds up its own section only.
    const prepare = async ([name, values]: [string, Values | null]) => {
      ready[name] = values && (await sendPhotos(values));
    };
    // One that was saved again meanwhile goes out with that save.
    const isSent = (name: string) => name in ready && state.sections[name] === saved[name];
    const pick = (from: Sections, isWanted: (name: string) => boolean) =>
      Object.fromEntries(Object.entries(from).filter(([name]) => isWanted(name)));

    writes += 1;
    update({ isSending: true });
    try {
      const photos = await Promise.allSettled(Object.entries(saved).map(prepare));
      await write((report) => putSections(report, pick(ready, isSent)));
      update({ sections: pick(state.sections, (name) => !isSent(name)) });
      const failed = photos.find((sending) => sending.status === 'rejected');
      if (failed) throw failed.reason;
    } finally {
      writes -= 1;
      update({ isSending: writes > 0 });
    }
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    hasAny,
    add: (sections: Sections) => update({ sections: { ...state.sections, ...sections } }),
    send,
    drop: () => update({ sections: {} }),
  };
}

/** The report with these sections in place of its own. */
export function putSections(report: Report, sections: Sections): Report {
  const all = Object.entries({ ...report.sections, ...sections });
  // Reports have no place for a section with nothing in it.
  const filled = all.filter(([name, values]) => values || !(name in sections));
  return { ...report, sections: Object.fromEntries(filled) };
}

/** What an edit has made of a report's sections. */
export function findChanged(before: Report, after: Report): Sections {
  const names = Object.keys({ ...before.sections, ...after.sections });
  const changed = names.filter((name) => before.sections[name] !== after.sections[name]);
  return Object.fromEntries(changed.map((name) => [name, after.sections[name] ?? null]));
}
