import type { Report, Values } from '@/report/sheet/report';

/** By name, as they are to be stored; null for one with nothing left in it. */
export type Sections = Record<string, Values | null>;

type State = { sections: Sections; isSending: boolean };

type Options = {
  /** What the phone has kept since the app ended. */
  sections?: Sections;
  /** The sheet's writer: changes the report that is stored then, one change after the other. */
  write(change: (report: Report) => Report): Promise<unknown>;
  /** Keeps them on the phone, should it end the app. */
  keep(sections: Sections): void;
};

export type UnsentSections = ReturnType<typeof createUnsentSections>;

/**
 * What was saved on the page and the gateway hasn't confirmed yet. It stays here until that is done:
 * whatever is sent next takes along what failed before.
 */
export function createUnsentSections({ sections = {}, write, keep }: Options) {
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
    let sent: Sections = {};
    writes += 1;
    update({ isSending: true });
    try {
      await write((report) => {
        sent = state.sections;
        return putSections(report, sent);
      });
      // One that was saved again meanwhile is still to be sent.
      const left = Object.entries(state.sections).filter(([name, values]) => sent[name] !== values);
      update({ sections: Object.fromEntries(left) });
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
