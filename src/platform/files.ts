import { File } from 'expo-file-system';

/** Files are read where they lie: a picked one has a "file:" address on iOS and a "content:" one on Android. */
function existing(address: string) {
  const file = new File(address);
  if (!file.exists) throw new Error('Arquivo não encontrado');
  return file;
}

export const readBase64 = async (address: string): Promise<string> => existing(address).base64();

/** In bytes. */
export const fileSize = async (address: string): Promise<number> => existing(address).size;
