import { getFileSize } from '../../../services/uploads';

const LARGEST_FILE_MB = 10;

/** Whether no file is larger than the limit. Throws if a file can't be read. */
export async function areSmallEnough(files: { id: string }[]): Promise<boolean> {
  for (const file of files) {
    if ((await getFileSize(file)) > LARGEST_FILE_MB) return false;
  }
  return true;
}
