import { Directory, File, Paths } from 'expo-file-system';

/** Files are read in place: a picked file has a "file:" address on iOS and a "content:" address on Android. */
function existing(address: string) {
  const file = new File(address);
  if (!file.exists) throw new Error('Arquivo não encontrado');
  return file;
}

export const readBase64 = async (address: string): Promise<string> => existing(address).base64();

/** In bytes. */
export const fileSize = async (address: string): Promise<number> => existing(address).size;

const picked = () => new Directory(Paths.document, 'picked');

/** Moves a picked file out of the cache, which the system may empty; returns its new address. */
export async function keepPicked(address: string): Promise<string> {
  const folder = picked();
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(address);
  await file.move(folder);
  return file.uri;
}

/** Names of what the camera, the pickers, the resizing of photos and opened PDFs leave in the cache. */
const leftovers = /^(ImagePicker|DocumentPicker|ImageManipulator)$|\.pdf(\.tmp)?$/;

/** Deletes all files kept since the last sign-out, and their originals. */
export async function forgetPicked(): Promise<void> {
  const folder = picked();
  if (folder.exists) folder.delete();
  for (const entry of Paths.cache.list()) if (leftovers.test(entry.name)) entry.delete();
}
