/*
 * Checks the order in which windows open and close when they have to wait for one another. The
 * tests render `windows` with the wanted ones, let simulated time run with `pass`, and compare the
 * texts still on display. Fake timers drive the waiting, so without `pass` a change of the wanted
 * windows doesn't get to its end.
 */
import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { noteTouch, openSheet } from '../../platform/windows';
import { openScreen } from '../../testing/openScreen';
import { overAll } from '../../testing/phoneLayers';
import type { AppNavigation } from '../../types/navigation';
import { useNavigation } from '../../utils/useNavigation';
import { SafeAreaModal } from './SafeAreaModal';

// The simulated iPhone (`testing/phoneLayers`) freezes when a window closes below another one.
beforeAll(() => jest.useFakeTimers());

/** Time passes in steps, because changes are drawn at the end of each. */
async function pass(ms = 3000) {
  // The default of 3000 makes 60 steps of 50 ms.
  for (let left = ms; left > 0; left -= 50) await act(() => jest.advanceTimersByTimeAsync(50));
}

type Windows = { news?: boolean; help?: boolean; plans?: boolean };

/**
 * "Ajuda" lies inside "Novidades" and may open over it, while "Parcelas" stands beside them and
 * must wait until both are gone.
 */
const windows = ({ news = false, help = false, plans = false }: Windows) => (
  <>
    <SafeAreaModal visible={news} animationType="slide">
      <Text>Novidades</Text>
      <SafeAreaModal visible={help} animationType="fade">
        <Text>Ajuda</Text>
      </SafeAreaModal>
    </SafeAreaModal>
    <SafeAreaModal visible={plans}>
      <Text>Parcelas</Text>
    </SafeAreaModal>
  </>
);
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('the windows of one screen open one after the other, and a window inside another one over it', async () => {
  render(windows({ news: true, help: true, plans: true }));
  await pass();
  expect(shown()).toEqual(['Novidades', 'Ajuda']);
  screen.rerender(windows({ plans: true }));
  await pass();
  expect(shown()).toEqual(['Parcelas']);
  screen.rerender(windows({}));
  await pass();
});

// Each row gives the windows still wanted after the change, and whether a sheet of the phone lies
// on top at that time.
test.each<[string, Windows, boolean]>([
  ['together with the window inside it', {}, false],
  ['before the window inside it', { help: true }, false],
  ['below a sheet of the phone', {}, true],
])('a window closes %s', async (_, left, isSharing) => {
  render(windows({ news: true, help: true }));
  await pass();
  const sheet = isSharing && openSheet(() => overAll(true));
  await pass(100);
  screen.rerender(windows(left));
  await pass(100);
  // Shortly after the change the outer window is still there, because what lies over it has to go
  // first.
  expect(shown()).toContain('Novidades');
  await pass();
  expect(shown()).toEqual([]);
  // The sheet's promise is awaited only after time has passed, since the fake clock doesn't run by
  // itself.
  await sheet;
});

test('a window that is wanted only for a moment opens and closes again', async () => {
  render(windows({ news: true }));
  await pass(100);
  screen.rerender(windows({}));
  await pass();
  expect(shown()).toEqual([]);
});

test('a share sheet that went without an answer stops the windows until the next touch', async () => {
  const whenTouched = jest.fn();
  render(windows({ news: true }));
  await pass();
  // The inner promise never settles, like a sheet that reports nothing after it has gone. Only
  // `noteTouch` can then end the wait.
  openSheet(() => overAll(true).then(() => new Promise(() => undefined)), whenTouched);
  screen.rerender(windows({}));
  await pass();
  // No longer wanted, yet still shown: the unanswered sheet holds up its closing.
  expect(shown()).toEqual(['Novidades']);
  noteTouch();
  await pass();
  expect(shown()).toEqual([]);
  expect(whenTouched).toHaveBeenCalledTimes(1);
});

test('a screen closes only after the windows that lie over one another there', async () => {
  let navigation = {} as AppNavigation;
  openScreen(
    () => {
      navigation = useNavigation();
      return windows({ news: true, help: true });
    },
    { others: ['Coupons'] },
  );
  await pass();
  act(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Coupons' }] })));
  // The reset would leave one route at once. Two show that it is held back while the windows
  // close; after `pass` it has gone through.
  expect(navigation.getState().routes).toHaveLength(2);
  await pass();
  expect(navigation.getState().routes).toMatchObject([{ name: 'Coupons' }]);
});
