/*
 * With the default place, a toast moves to the top only on Android with an open keyboard; on an
 * iPhone it stays at the bottom.
 */
import { Platform } from 'react-native';
import Toast from 'react-native-toast-message';
import { showToast } from './toast';

let mockIsOpen: boolean;
jest.mock('./keyboard', () => ({ isKeyboardOpen: () => mockIsOpen }));

test.each([
  ['android', false, 'bottom'],
  ['android', true, 'top'],
  ['ios', true, 'bottom'],
] as const)('on %s, with the keyboard open (%s), a text shows at the %s', (system, isOpen, place) => {
  mockIsOpen = isOpen;
  const platform = jest.replaceProperty(Platform, 'OS', system);
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  showToast('Erro ao enviar mensagem');
  // Only the last call is read, as the spy may still hold those of earlier rows.
  expect(show.mock.lastCall?.[0].position).toBe(place);
  platform.restore();
});
