/*
 * Opens real sheets under fake timers and tries to close them in several ways. `gestures` holds
 * the ways, `drag` plays a touch by calling the panel's responder handlers directly, and `settle`
 * lets the animations end. A last test checks the room left for the system's bar.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Modal, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomSheet, type SheetHandle } from './BottomSheet';

// The first drawing loads much of the toolkit, which takes long on a busy machine.
jest.setTimeout(30_000);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * 400 ms outlasts the sheet's default animation of 250 ms.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(400));

/** Drags a part of the sheet down by `distance`, with events as the toolkit reports them. */
function drag(part: string, distance: number) {
  const { props } = screen.getByTestId('sheet.panel');
  const event = (time: number, y: number) => ({
    nativeEvent: { touches: [{}] },
    touchHistory: {
      mostRecentTimeStamp: time,
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      touchBank: [
        {
          touchActive: true,
          startPageX: 0,
          startPageY: 0,
          startTimeStamp: 0,
          previousPageX: 0,
          previousPageY: 0,
          previousTimeStamp: 0,
          currentPageX: 0,
          currentPageY: y,
          currentTimeStamp: time,
        },
      ],
    },
  });
  // The order matters: the panel's handler clears the note that the touch is on the strip, then
  // the strip's handler sets it again.
  props.onStartShouldSetResponderCapture?.(event(1, 0));
  if (part === 'sheet.strip') screen.getByTestId(part).props.onStartShouldSetResponderCapture(event(1, 0));
  props.onMoveShouldSetResponderCapture?.(event(500, distance));
  // A sheet that can't be dragged has no such handler, so the drag ends here. After the grant,
  // which resets the distance, the move needs a later time to be counted: 200 units in 500 ms is a
  // speed of 0.4, below the closing speed of 0.8, so the distance decides.
  if (!props.onMoveShouldSetResponder?.(event(500, distance))) return;
  props.onResponderGrant(event(500, distance));
  props.onResponderMove(event(1000, distance));
  props.onResponderRelease(event(1000, distance));
}

/**
 * The strip is missing when dragging is off, hence the queries. The short drag of 60 stays under
 * both the closing distance of 100 and the closing speed.
 */
const gestures = {
  mask: () => fireEvent.press(screen.getByTestId('sheet.backdrop')),
  back: () => screen.UNSAFE_getByType(Modal).props.onRequestClose?.(),
  strip: () => screen.queryByTestId('sheet.strip') && drag('sheet.strip', 200),
  content: () => drag('sheet.panel', 200),
  'short drag': () => screen.queryByTestId('sheet.strip') && drag('sheet.strip', 60),
};

const closed = { closeOnDragDown: false, closeOnPressMask: false, closeOnPressBack: false };

// The expected names stand in the order of `gestures`, because the arrays are compared in order.
test.each([
  ['nothing but its owner', closed, []],
  ['the backdrop', { ...closed, closeOnPressMask: true }, ['mask']],
  ['the back button', { ...closed, closeOnPressBack: true }, ['back']],
  ['a drag of the top strip', { ...closed, closeOnDragDown: true, dragFromTopOnly: true }, ['strip']],
  ['a drag anywhere', { ...closed, closeOnDragDown: true, dragFromTopOnly: false }, ['strip', 'content']],
])('a sheet can be closed by %s', async (_, settings, expected) => {
  const sheet = createRef<SheetHandle>();
  const onClose = jest.fn();
  render(
    <BottomSheet ref={sheet} onClose={onClose} {...settings}>
      <Text>Deseja cancelar?</Text>
    </BottomSheet>,
  );
  const closing: string[] = [];
  for (const [name, gesture] of Object.entries(gestures)) {
    await act(async () => sheet.current?.open());
    await settle();
    expect(screen.getByText('Deseja cancelar?')).toBeVisible();
    onClose.mockClear();
    await act(async () => gesture());
    await settle();
    if (onClose.mock.calls.length) closing.push(name);
    // The sheet must be gone exactly when `onClose` ran, and it must have run once.
    expect(screen.queryByText('Deseja cancelar?') === null).toBe(onClose.mock.calls.length === 1);
  }
  expect(closing).toEqual(expected);

  // The owner's handle closes the sheet whatever the settings, even before the opening has ended.
  await act(async () => sheet.current?.open());
  await act(async () => sheet.current?.close());
  await settle();
  expect(screen.queryByText('Deseja cancelar?')).toBeNull();
});

test("a sheet's content ends above the system's own bar", async () => {
  const sheet = createRef<SheetHandle>();
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <BottomSheet ref={sheet} height={220} closeOnDragDown={false} />
    </SafeAreaInsetsContext.Provider>,
  );
  await act(async () => sheet.current?.open());
  const { height, paddingBottom } = StyleSheet.flatten(screen.getByTestId('sheet.panel').props.style);
  // 220 asked for plus 48 for the bar is 268; with dragging off, no grip is added.
  expect([height, paddingBottom]).toEqual([268, 48]);
});
