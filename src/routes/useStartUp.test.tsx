/*
 * Takes useStartUp and AlarmScreen through a series of alarms and changes between background and
 * foreground, with the real store between them. The steps build on each other: what earlier ones
 * left in the store decides whether "Parar" closes the application, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { AlarmScreen } from '../features/reminders/AlarmScreen';
import { store } from '../store';
import { localServices } from '../testing/localServices';
import { useStartUp } from './useStartUp';

localServices();

/**
 * Jest moves the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". The arrow function around it reads the variable when closeApp is
 * called, by which time it is set.
 */
const mockClose = jest.fn();
jest.mock('../platform/closeApp', () => ({ closeApp: () => mockClose() }));
let mockRing: () => void;
jest.mock('../platform/alarmLauncher', () => ({
  // Plays a start by an alarm: useStartUp stores this id on mounting, so the first "Parar" has an
  // alarm to stop.
  getLaunchAlarm: () => '5',
  onAlarm: (listener: () => void) => {
    // Keeps the listener that useStartUp registers, so that the test can ring later.
    mockRing = listener;
  },
  playAlarmSound: () => undefined,
  stopAlarmSound: () => undefined,
}));

function Application() {
  useStartUp();
  return <AlarmScreen />;
}

test('"Parar" closes the application as long as only alarms have opened it', () => {
  // Has to come before the render, or the listeners added while mounting would not be recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Application />
      </NavigationContainer>
    </Provider>,
  );
  const come = (state: AppStateStatus) =>
    act(() => {
      // Each recorded call holds the event name and its handler; the handlers are called directly
      // with the new state.
      for (const [, tell] of listen.mock.calls) tell(state);
    });
  const ring = () => act(() => mockRing());
  const stop = () => fireEvent.press(screen.getByText('Parar'));

  stop();
  come('background');
  ring();
  come('active');
  stop();
  // The second alarm rang before the application came to the front, so that didn't count as
  // opening it, and both presses closed it.
  expect(mockClose).toHaveBeenCalledTimes(2);

  // This time it comes to the front with no alarm waiting, which marks it as opened. The next
  // "Parar" leaves the count at two.
  come('background');
  come('active');
  ring();
  stop();
  expect(mockClose).toHaveBeenCalledTimes(2);
});
