/*
 * Runs the general message window against the application's own store, on fake time, to check that
 * a second message survives the closing of the first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../store';
import { Creators as AppActions } from '../store/app';
import { GeneralWarningModal } from './GeneralWarningModal';

// The font of the real icons takes seconds to load.
jest.mock('../components/Icon', () => ({ Icon: () => null }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tell = (message: string) => act(() => void store.dispatch(AppActions.setMessage({ message })));
/**
 * The asynchronous form also lets promises settle between timers.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each(['android', 'ios'] as const)(
  'a message that comes while another one closes shows after it (%s)',
  async system => {
    jest.replaceProperty(Platform, 'OS', system);
    render(<GeneralWarningModal />, { wrapper: props => <Provider store={store} {...props} /> });
    tell('Primeira');
    await pass(1000);
    fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
    // Just 10 ms go by, so that the second message arrives early in the first one's closing.
    await pass(10);
    tell('Segunda');
    await pass(1000);
    expect(screen.getByText('Segunda')).toBeTruthy();
    // A late `onClose` from the first sheet would have emptied the second message here.
    expect(store.getState().app.openMessage).toBe(true);
    fireEvent.press(screen.getByText('Ok'));
    expect(store.getState().app.openMessage).toBe(false);
  },
);
