import { showAlert } from './alert';

export type PermissionGroup = 'location' | 'camera' | 'microphone' | 'storage';

/** Files come through the browser's own chooser, camera included, which needs no permission. */
export async function askPermission(group: PermissionGroup): Promise<boolean> {
  if (group === 'microphone') {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true, video: true }).catch(() => null);
    for (const track of stream?.getTracks() ?? []) track.stop();
    return stream !== null;
  }
  if (group !== 'location') return true;
  return new Promise(resolve =>
    navigator.geolocation.getCurrentPosition(
      // Not from the callback itself: there a browser lets the next request wait until the position changes.
      () => setTimeout(resolve, 0, true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      // Counted from the user's answer on: a computer may be allowed to tell its position and not know it.
      { timeout: 2000 },
    ),
  );
}

/** Only a question tells, and none puts the page behind. */
export const hasPermission = askPermission;

/** No page may open the browser's settings. */
export const openSettings = () =>
  showAlert('Saluvia', 'Para permitir o acesso, use o ícone ao lado do endereço desta página no navegador.');
