import { showAlert } from '../../../platform/alert';
import { askPermission, openSettings } from '../../../platform/permissions';
import { type PickedFile, pickPdfs, pickPhoto } from '../../../platform/pickFiles';
import { reportError } from '../../../services/errorReport';
import { inSession } from '../../../services/session';

/** Asks for a permission and returns whether it is granted. If not, an alert offers to open the settings. */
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

/** Lets the user take or choose a photo and returns its URL; undefined if they cancel or a permission is missing. */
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

/** Lets the user choose PDF files; empty if they cancel. */
export const getFile = (): Promise<PickedFile[]> => inSession(pickPdfs().catch(() => []));
