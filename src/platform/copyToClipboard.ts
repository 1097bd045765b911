import { showAlert } from './alert';
import { copyText } from './clipboard';
import { showToast } from './toast';

export const COPIED = 'Copiado com sucesso!';

/** Returns whether the text was copied. `place`: where the toast appears. */
export async function copyToClipboard(
  text = '',
  message = COPIED,
  place?: 'top' | 'bottom',
): Promise<boolean> {
  const isCopied = Boolean(text) && (await copyText(text).catch(() => false));
  if (isCopied) showToast(message, place);
  else showAlert('Saluvia', 'Não foi possível copiar o código. Copie-o você mesmo.');
  return isCopied;
}
