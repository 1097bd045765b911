/*
 * Copies a code and reports the result to the user, with a toast on success and otherwise an
 * alert.
 */
import { showAlert } from '../../../platform/alert';
import { copyText } from '../../../platform/clipboard';
import { showToast } from '../../../platform/toast';

export const COPIED = 'Copiado com sucesso!';

/** Answers whether the code can be pasted now. */
export async function copyCode(code = ''): Promise<boolean> {
  // An empty code fails without a call to the clipboard, and a rejected copy counts as false.
  const isCopied = Boolean(code) && (await copyText(code).catch(() => false));
  if (isCopied) showToast(COPIED);
  else showAlert('Saluvia', 'Não foi possível copiar o código. Copie-o você mesmo.');
  return isCopied;
}
