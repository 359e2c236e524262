import { beforeEach, expect, test, vi } from 'vitest';
import type { keptPictures } from './keptPictures';

/** The files of a phone, and where the app's own folder is. */
const phone = vi.hoisted(() => ({ files: new Set<string>(), app: '' }));

vi.mock('expo-file-system', () => {
  class File {
    constructor(public uri: string) {}
    get name() {
      return this.uri.split('/').at(-1);
    }
    async move(folder: { uri: string }) {
      phone.files.delete(this.uri);
      this.uri = `${folder.uri}${this.name}`;
      phone.files.add(this.uri);
    }
    delete = () => phone.files.delete(this.uri);
  }
  class Directory {
    exists = true;
    uri: string;
    constructor(parent: string, name: string) {
      this.uri = `${parent}/${name}/`;
    }
    create() {}
    list = () =>
      [...phone.files].filter((uri) => uri.startsWith(this.uri)).map((uri) => new File(uri));
  }
  const Paths = {
    get document() {
      return `file:///${phone.app}/documents`;
    },
  };
  return { Directory, File, Paths };
});
vi.mock('./errorReporter', () => ({ errorReporter: {} }));

/** Not the browser's twin, which Vitest would take. */
const PHONES_OWN = './keptPictures.ts';

/** As the app finds them after a start. */
async function startApp(folder: string) {
  phone.files = new Set([...phone.files].map((uri) => uri.replace(phone.app, folder)));
  phone.app = folder;
  vi.resetModules();
  return (await import(PHONES_OWN)).keptPictures as typeof keptPictures;
}
beforeEach(() => phone.files.clear());

test('a picture is there after an update that has moved the app, until no draft names it', async () => {
  const before = await startApp('app-1');
  phone.files.add('file:///cache/flue.jpg').add('file:///cache/hob.jpg');
  const notes = 'See pictures: flue, hob';
  const draft = { notes, photos: [{ uri: await before.keep('file:///cache/flue.jpg') }] };
  await before.keep('file:///cache/hob.jpg');
  const text = before.toText(draft);

  const after = await startApp('app-2');
  after.dropOthers([text]);
  const found = after.fromText(text);
  expect([...phone.files]).toEqual([found.photos[0].uri]);
  expect(found.notes).toBe(notes);
  after.dropOthers([]);
  expect(phone.files.size).toBe(0);
});
