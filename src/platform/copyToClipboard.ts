import { showAlert } from './alert';
import { copyText } from './clipboard';
import { showToast } from './toast';

export const COPIED = 'Copiado com sucesso!';

/** Answers whether the text can be pasted now. `place`: where a toast says so. */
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
