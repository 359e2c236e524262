import { rebase } from '@/core/drafts/rebase';
import type { Report, Values } from '@/report/sheet/report';

/** What a section was before it was edited, and what it is to be; null for one with nothing in it. */
export type Edit = { was: Values | null; is: Values | null };

/** By the section's name. */
export type Sections = Record<string, Edit>;

type State = { sections: Sections; isSending: boolean };

type Options = {
  /** What the phone has kept since the app ended. */
  sections?: Sections;
  /** The sheet's writer: changes the report that is stored then, one change after the other. */
  write(change: (report: Report) => Report | undefined): Promise<unknown>;
  /** Stores the photos of a section that are only on this phone, and puts their addresses in. */
  sendPhotos(values: Values): Promise<Values>;
  /** Somebody else has changed the same answers of these sections since: the engineer decides. */
  mayReplace(names: string[]): Promise<boolean>;
  /** Keeps them on the phone, should it end the app. */
  keep(sections: Sections): void;
};

export type UnsentSections = ReturnType<typeof createUnsentSections>;

/**
 * What was saved on the page and the gateway hasn't confirmed yet. It stays here until that is done:
 * whatever is sent next takes along what failed before.
 */
export function createUnsentSections({
  sections = {},
  write,
  sendPhotos,
  mayReplace,
  keep,
}: Options) {
  let state: State = { sections, isSending: false };
  let writes = 0;
  const listeners = new Set<() => void>();

  function update(changes: Partial<State>) {
    state = { ...state, ...changes };
    if (changes.sections) keep(state.sections);
    listeners.forEach((listener) => listener());
  }
  const hasAny = () => Object.keys(state.sections).length > 0;

  /** Resolves to whether the engineer wants them stored. */
  async function store(getEdits: () => Sections, isAgreed = false): Promise<boolean> {
    const clashes = new Set<string>();
    await write((report) => {
      const changed = putSections(report, getEdits(), (name) => clashes.add(name));
      return clashes.size > 0 && !isAgreed ? undefined : changed;
    });
    if (clashes.size === 0 || isAgreed) return true;
    return (await mayReplace([...clashes])) && store(getEdits, true);
  }

  /** Resolves to whether the engineer wants them stored. Rejects when that failed. */
  async function send() {
    const saved = state.sections;
    const ready: Sections = {};
    // A photo that doesn't get through holds up its own section only.
    const prepare = async ([name, { was, is }]: [string, Edit]) => {
      ready[name] = { was, is: is && (await sendPhotos(is)) };
    };
    let sent: Sections = {};
    const takeReady = () => {
      // One that was saved again meanwhile goes out with that save.
      const isNewest = ([name]: [string, Edit]) => state.sections[name] === saved[name];
      return (sent = Object.fromEntries(Object.entries(ready).filter(isNewest)));
    };

    writes += 1;
    update({ isSending: true });
    try {
      const photos = await Promise.allSettled(Object.entries(saved).map(prepare));
      if (!(await store(takeReady))) return false;
      const left = Object.entries(state.sections).flatMap(([name, edit]): [string, Edit][] => {
        if (!(name in sent)) return [[name, edit]];
        return edit === saved[name] ? [] : [[name, { ...edit, was: sent[name].is }]];
      });
      update({ sections: Object.fromEntries(left) });
      const failed = photos.find((sending) => sending.status === 'rejected');
      if (failed) throw failed.reason;
      return true;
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
    add(edits: Sections) {
      const sections = { ...state.sections };
      // Edited twice, it still goes on top of what was there before the first time.
      for (const [name, edit] of Object.entries(edits))
        sections[name] = { ...edit, was: (sections[name] ?? edit).was };
      update({ sections });
    },
    send,
    drop: () => update({ sections: {} }),
  };
}

/** The report with what was edited on top of it. */
export function putSections(
  report: Report,
  edits: Sections,
  onClash?: (name: string) => void,
): Report {
  const sections = { ...report.sections };
  for (const [name, { was, is }] of Object.entries(edits)) {
    const now = sections[name] ?? {};
    sections[name] = rebase(is ?? {}, was ?? {}, now, () => onClash?.(name));
    // Reports have no place for a section with nothing in it.
    if (Object.keys(sections[name]).length === 0) delete sections[name];
  }
  return { ...report, sections };
}

/** What an edit has made of a report's sections. */
export function findChanged({ sections: before }: Report, { sections: after }: Report): Sections {
  const names = Object.keys({ ...before, ...after });
  const changed = names.filter((name) => before[name] !== after[name]);
  return Object.fromEntries(
    changed.map((name) => [name, { was: before[name] ?? null, is: after[name] ?? null }]),
  );
}
