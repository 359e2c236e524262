import { expect, test } from 'vitest';
import { createDraft } from './draft';

/** Jobs are at a house by the address's id. Its line can be corrected. */
type Address = { id?: string; house: number; line: string };
type Customer = { name: string; notes?: string; addresses: Address[]; office: number };
type Line = 'is fine' | 'loses the request' | 'loses the answer';

/** The same for the same seed, so that a failure can be played again. */
function createDice(seed: number) {
  let last = seed;
  return (sides: number) => {
    last = (last * 48271) % 2147483647;
    return last % sides;
  };
}

/** An engineer edits a customer on a bad line, while the office changes a field of its own. */
async function playDay(seed: number) {
  const roll = createDice(seed);
  const pick = <Each>(...all: Each[]) => all[roll(all.length)];
  const story: string[] = [];
  let count = 1;
  let stored: Customer = {
    name: 'Ann',
    addresses: [{ id: '1', house: 1, line: 'Mill' }],
    office: 0,
  };
  const read = () => structuredClone(stored);
  let draft = createDraft({ from: read(), values: read() });

  function type() {
    const { addresses } = draft.getState().values;
    const text = pick('Ann', 'Barn', 'Mill', 'Shop');
    const place = roll(addresses.length + 1);
    const edit = pick<Partial<Customer>>(
      { name: text },
      { notes: pick(text, undefined) },
      { addresses: [...addresses, { house: ++count, line: text }] },
      { addresses: addresses.map((each, at) => (at === place ? { ...each, line: text } : each)) },
      { addresses: addresses.filter((_, at) => at !== place) },
    );
    story.push(`types ${JSON.stringify(edit)}`);
    draft.change(edit);
  }

  function save(line: Line) {
    story.push(`saves, and the line ${line}`);
    return draft.save(async () => {
      story.push(...draft.putOn(read()).map((field) => `is asked about ${field}`));
      const sent = draft.getSent();
      if (line !== 'loses the request') {
        const addresses = sent.addresses.map((each) => ({ ...each, id: each.id ?? `${++count}` }));
        stored = structuredClone({ ...sent, addresses });
      }
      if (line === 'is fine') return stored;
      draft.loseAnswer(sent);
      return undefined;
    });
  }

  function restart() {
    story.push('starts the app again');
    draft = createDraft<Customer>(JSON.parse(JSON.stringify(draft.toKept())));
    draft.putOn(read());
  }

  for (let step = 0; step < 12; step++) {
    const next = roll(10);
    if (next < 5) type();
    else if (next < 8) await save(pick<Line>('loses the request', 'loses the answer'));
    else if (next < 9) restart();
    else stored = { ...stored, office: stored.office + 1 };
  }
  const shown = { ...draft.getState().values, office: stored.office };
  await save('is fine');
  return { story: story.join('; '), shown, stored };
}

/** What the engineer sees of it. */
const toSeen = ({ name, notes, office, addresses }: Customer) => ({
  name,
  notes,
  office,
  lines: addresses.map(({ line }) => line),
});

test('whatever the line loses, in the end the gateway has what the form shows, and nothing is asked', async () => {
  for (let seed = 1; seed <= 2000; seed++) {
    const { story, shown, stored } = await playDay(seed);
    expect(toSeen(stored), story).toEqual(toSeen(shown));
    expect(story).not.toContain('is asked');
    const old = stored.addresses.find(({ id }) => id === '1');
    expect(old?.house ?? 1, story).toBe(1);
  }
});
