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
      // Resolves after the callback: a position requested within it would only come once the position changes.
      () => setTimeout(resolve, 0, true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      // The timeout starts at the user's answer: a computer may have the permission but not know its position.
      { timeout: 2000 },
    ),
  );
}

/** A browser only tells by asking; unlike on phones, that doesn't put the page in the background. */
export const hasPermission = askPermission;

/** No page may open the browser's settings. */
export const openSettings = () =>
  showAlert('Saluvia', 'Para permitir o acesso, use o ícone ao lado do endereço desta página no navegador.');
