import { copyText } from './clipboard';
import { showToast } from './toast';

type Content = { title: string; message: string; url?: string; subject?: string };

/** Computers often have no share sheet: the text is copied there, and the user told so. */
export async function share({ title, message, url }: Content): Promise<void> {
  if (navigator.share) {
    return navigator.share({ title, text: message, url }).catch(error => {
      if (error.name !== 'AbortError') throw error;
    });
  }
  await copyText([message, url].filter(Boolean).join(' '));
  await showToast('Texto copiado. Cole onde quiser compartilhar.');
}
