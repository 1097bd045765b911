import { Platform, Share } from 'react-native';
import { openSheet } from './windows';

type Content = { title: string; message: string; url?: string; subject?: string };

/** Opens the system's share sheet; resolves when it closes, whether the user shared or not. */
export async function share({ title, message, url, subject }: Content): Promise<void> {
  // Android shares one text only, so the address goes into it.
  const text = url && Platform.OS === 'android' ? `${message} ${url}` : message;
  const open = () => Share.share({ title, message: text, url }, { dialogTitle: title, subject });
  await new Promise<void>((done, fail) => openSheet(open, done).then(() => done(), fail));
}
