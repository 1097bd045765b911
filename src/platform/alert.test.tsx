/*
 * Checks that `showAlert` loses no alert: neither one that a second alert replaces, nor one
 * requested while the application is in the background.
 */
import { DeviceEventEmitter } from 'react-native';
import { pressInAlert } from '../testing/phoneLayers';
import { showAlert } from './alert';

test('an alert that another one displaces is answered after it', () => {
  const answer = jest.fn();
  const buttons = ['Não', 'Sim'].map(text => ({ text, onPress: () => answer(text) }));
  showAlert('Saluvia', 'Nada é para seu uso pessoal?', buttons);
  showAlert('Saluvia', 'Há cupons para você');
  expect(pressInAlert('OK')).toContain('cupons');
  expect(answer).not.toHaveBeenCalled();
  pressInAlert('Sim');
  expect(answer.mock.calls).toEqual([['Sim']]);
});

test('an alert that comes in the background shows once the application is in front again', () => {
  // `AppState` listens to this native event itself, so emitting it also changes the `currentState`
  // that `showAlert` reads.
  const turn = (app_state: string) => DeviceEventEmitter.emit('appStateDidChange', { app_state });
  turn('background');
  showAlert('Saluvia', 'O seu pedido foi realizado.');
  turn('active');
  expect(pressInAlert('OK')).toContain('realizado');
});
