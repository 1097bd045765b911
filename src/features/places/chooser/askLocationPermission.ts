import { Platform } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { openSettings, request, unlockPosition } from '../../../services/position';

/** Time given to the user for changing the system's settings. */
const SETTINGS_MS = 2000;

/** Explains why the position is needed, and asks for the permission. `onYes` runs a moment later, `onNo` at once. */
export const askLocationPermission = (onYes?: () => void, onNo?: () => void) =>
  showAlert(
    'Saluvia',
    'Para melhor utilização do aplicativo, precisamos que você permita acesso à sua localização. Deseja permitir este acesso agora?',
    [
      { text: 'Não', style: 'cancel', onPress: onNo },
      { text: 'Sim', onPress: () => goToEnableLocation(onYes) },
    ],
  );

async function goToEnableLocation(onYes?: () => void) {
  if (Platform.OS !== 'ios') await unlockPosition();
  else if ((await request('location')) !== 'authorized') {
    showAlert(
      'Saluvia',
      'Saluvia solicita sua permissão para localização. Assim poderemos te mostrar os preços ao seu redor.',
      [{ text: 'Configurações', onPress: openSettings }, { text: 'Cancel' }],
    );
  }
  if (onYes) setTimeout(onYes, SETTINGS_MS);
}
