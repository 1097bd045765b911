/*
 * Runs `useEndFlow` on a real stack: a screen hands out its navigation and the end function, the
 * user moves or stays, and the remaining routes are compared.
 */
import { act } from '@testing-library/react-native';
import { openScreen } from '../testing/openScreen';
import type { AppNavigation } from '../types/navigation';
import { useEndFlow } from './useEndFlow';
import { useNavigation } from './useNavigation';

test.each<[string, (form: AppNavigation) => void, string[]]>([
  ['a user still on the form gets the final page', () => undefined, ['First', 'SubsidyMain']],
  ['a page opened above the form stays', form => form.navigate('Benefits'), ['First', 'Benefits']],
  ['a user who has left the form stays where they are', form => form.goBack(), ['First']],
])('%s', (_, leave, expected) => {
  // Filled while the screen is drawn, since hooks work only inside a component.
  let form = {} as AppNavigation;
  let end = () => {};
  openScreen(
    () => {
      form = useNavigation();
      end = useEndFlow('SubsidyMain');
      return null;
    },
    { others: ['SubsidyMain', 'Benefits'] },
  );
  act(() => leave(form));
  // A separate step, so that the flow ends on the stack the user's move has left.
  act(() => end());
  expect(form.getState().routes.map(({ name }) => name)).toEqual(expected);
});
