import { showAlert } from '../../../platform/alert';
import { askPermission, openSettings } from '../../../platform/permissions';
import { type PickedFile, pickPdfs, pickPhoto } from '../../../platform/pickFiles';
import { reportError } from '../../../services/errorReport';
import { inSession } from '../../../services/session';

/** Whether the application may; a refusal is explained, with the way to take it back. */
export async function requestAccess(
  kind: 'camera' | 'storage' = 'storage',
  message = 'O app precisa ter permissão para acessar seus arquivos',
): Promise<boolean> {
  if (await inSession(askPermission(kind).catch(() => true))) return true;
  showAlert('Saluvia', message, [{ text: 'Abrir Configurações', onPress: openSettings }, { text: 'Ok' }]);
  return false;
}

export const requestCamera = () =>
  requestAccess('camera', 'O app precisa ter permissão para acessar sua câmera');

/** The address of a photo; nothing when the person changes their mind or may not. */
export async function getImage(): Promise<string | undefined> {
  if (!(await requestCamera())) return undefined;
  const mayChoose = await requestAccess('storage', 'O app precisa ter permissão para acessar suas fotos');
  if (!mayChoose) return undefined;
  try {
    return await inSession(pickPhoto());
  } catch (error) {
    reportError('Erro ao tirar ou escolher foto', error);
    showAlert('Saluvia', 'Não foi possível abrir a foto. Por favor, escolha outra.');
  }
}

/** PDF files; none when the person changes their mind. */
export const getFile = (): Promise<PickedFile[]> => inSession(pickPdfs().catch(() => []));
