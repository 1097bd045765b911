/*
 * Renders the sheet in successive visits that share the phone's storage, to check what counts as
 * finishing an announcement. Closing it leaves it due for the next visit, while pressing its
 * button stores a mark that hides it until `openAgain` is given.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getItem } from '../../../platform/keyValueStore';
import type { FeatureNews } from '../../../types/home';
import { FeatureNewsSheet } from './FeatureNewsSheet';

/**
 * The first announcement has no slides, so the visits also show that it is passed over in favour
 * of the second.
 */
const news: FeatureNews[] = [
  { id: 1, steps: [] },
  { id: 2, steps: [{ title: 'Compra programada', body: 'Receba [b]todo mês[b]' }], text_button: 'Entendi' },
];
// The first render loads much of the toolkit, which can take long on a busy machine.
jest.setTimeout(30_000);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Moves the fake clock on by 400 ms and lets pending promises run, inside `act`, so that storage
 * reads and the sheet's state changes are done before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(400));

test('an announcement is shown until the user has finished it, and afterwards only with `openAgain`', async () => {
  const visit = async (openAgain = false) => {
    const { unmount } = render(<FeatureNewsSheet info={news} openAgain={openAgain} />);
    await settle();
    return { isShown: screen.queryByText('Compra programada') !== null, unmount };
  };

  const first = await visit();
  expect(first.isShown).toBe(true);
  fireEvent.press(screen.getByLabelText('Fechar'));
  await settle();
  expect(screen.queryByText('Compra programada')).toBeNull();
  first.unmount();

  const second = await visit();
  expect(second.isShown).toBe(true);
  fireEvent.press(screen.getByText('Entendi'));
  await settle();
  expect(screen.queryByText('Compra programada')).toBeNull();
  expect(await getItem('Feature 2')).toBe('true');
  second.unmount();

  const third = await visit();
  expect(third.isShown).toBe(false);
  third.unmount();
  expect((await visit(true)).isShown).toBe(true);
});
