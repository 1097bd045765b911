import { File, Paths } from 'expo-file-system';

/** Keeps long texts in files of their own: Android limits what all of the key-value store may hold together. */
const record = (key: string) => new File(Paths.document, `${key}.json`);
const draft = (key: string) => new File(Paths.document, `${key}.new.json`);

export async function getItem(key: string): Promise<string | null> {
  // Putting the draft in place removes the old record first; the application may stop just between the two.
  const file = [record(key), draft(key)].find(({ exists }) => exists);
  return file ? file.text() : null;
}

let lastWrite: Promise<void> = Promise.resolve();

/** Writes a draft first, then replaces the old record with it, so that a stop while writing loses nothing. */
export function setItem(key: string, value: string): Promise<void> {
  const write = async () => {
    const file = draft(key);
    await file.write(value);
    await file.move(record(key), { overwrite: true });
  };
  // Writes run one after the other: two at once would mix their drafts.
  lastWrite = lastWrite.then(write, write);
  return lastWrite;
}

export async function removeItem(key: string): Promise<void> {
  for (const file of [record(key), draft(key)]) if (file.exists) file.delete();
}

/** Whether other browser tabs use the same store. Phones have none. */
export const isShared = false;
