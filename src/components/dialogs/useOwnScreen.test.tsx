/*
 * Checks which windows of a screen stay visible while another screen covers it. `Screen` shows a
 * plain window, a sheet and a window with `overOthers`, and hands its navigation and the sheet's
 * ref to the tests through module variables. These are set during rendering, so `openScreen` has
 * to come first.
 */
import { act, screen } from '@testing-library/react-native';
import { type RefObject, useEffect, useRef } from 'react';
import { Text } from 'react-native';
import { openScreen } from '../../testing/openScreen';
import type { AppNavigation } from '../../types/navigation';
import { useNavigation } from '../../utils/useNavigation';
import { BottomSheet, type SheetHandle } from './BottomSheet';
import { SafeAreaModal } from './SafeAreaModal';

let navigation: AppNavigation;
let sheet: RefObject<SheetHandle | null>;
const onClose = jest.fn();

function Screen() {
  navigation = useNavigation();
  sheet = useRef<SheetHandle>(null);
  // Opens the sheet at mounting only, so going back to the screen doesn't open it anew.
  useEffect(() => sheet.current?.open(), []);
  return (
    <>
      <SafeAreaModal>
        <Text>Window</Text>
      </SafeAreaModal>
      <BottomSheet ref={sheet} onClose={onClose}>
        <Text>Sheet</Text>
      </BottomSheet>
      <SafeAreaModal overOthers>
        <Text>Tutorial</Text>
      </SafeAreaModal>
    </>
  );
}

/**
 * Hidden elements count as well: a window must be gone from the tree, not merely out of sight.
 */
const shown = () =>
  ['Window', 'Sheet', 'Tutorial'].filter(text => screen.queryByText(text, { includeHiddenElements: true }));

test('a window steps aside for another screen, and comes back with its own', () => {
  openScreen(Screen, { others: ['Coupons'] });
  expect(shown()).toEqual(['Window', 'Sheet', 'Tutorial']);
  act(() => navigation.navigate('Coupons'));
  expect(shown()).toEqual(['Tutorial']);
  act(() => navigation.goBack());
  expect(shown()).toEqual(['Window', 'Sheet', 'Tutorial']);
});

test('a sheet that closes as it opens another screen is gone when its own one comes back', () => {
  openScreen(Screen, { others: ['Coupons'] });
  // Both calls share one `act`, so the sheet is asked to close just as its screen loses the focus.
  act(() => {
    sheet.current?.close();
    navigation.navigate('Coupons');
  });
  act(() => navigation.goBack());
  expect(shown()).toEqual(['Window', 'Tutorial']);
  expect(onClose).toHaveBeenCalledTimes(1);
});
