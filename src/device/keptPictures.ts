import { Directory, File, Paths } from 'expo-file-system';
import { errorReporter } from './errorReporter';

/**
 * In a text, it stands for the folder: an iPhone gives the app another path with each update. Nobody types it:
 * their words would turn into a path.
 */
const FOLDER = '{{kept-pictures}}/';

const findFolder = () => new Directory(Paths.document, 'pictures');
let known: string | undefined;
const address = () => (known ??= findFolder().uri);

/** Pictures that wait to be saved. Short of room the phone empties its cache, so they lie in a folder of their own. */
export const keptPictures = {
  /** Takes a picture out of the cache; resolves to its new address. Where that fails it stays there. */
  async keep(uri: string) {
    const file = new File(uri);
    try {
      const folder = findFolder();
      folder.create({ intermediates: true, idempotent: true });
      await file.move(folder);
    } catch (error) {
      errorReporter.captureException(error);
    }
    return file.uri;
  },
  /** What names pictures, as a text that is still right after an update; and back. */
  toText(value: unknown) {
    const text = JSON.stringify(value);
    return text.includes('file:') ? text.replaceAll(address(), FOLDER) : text;
  },
  fromText: (text: string) =>
    JSON.parse(text.includes(FOLDER) ? text.replaceAll(FOLDER, address()) : text),
  /** Deletes all that none of these texts names. */
  dropOthers(texts: string[]) {
    const folder = findFolder();
    if (!folder.exists) return;
    for (const file of folder.list())
      if (!texts.some((text) => text.includes(file.name))) file.delete();
  },
};
