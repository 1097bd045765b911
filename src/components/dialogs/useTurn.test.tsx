import { act, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { SafeAreaModal } from './SafeAreaModal';

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
});
afterEach(() => jest.useRealTimers());

const pass = () => act(() => jest.advanceTimersByTime(1000));

test('an iPhone shows the windows over one screen one after the other, and one inside another at once', () => {
  const windows = (news: boolean) => (
    <>
      <SafeAreaModal visible={news}>
        <Text>Novidades</Text>
        <SafeAreaModal>
          <Text>Ajuda</Text>
        </SafeAreaModal>
      </SafeAreaModal>
      <SafeAreaModal>
        <Text>Parcelas</Text>
      </SafeAreaModal>
    </>
  );
  render(windows(true));
  pass();
  pass();
  expect(screen.getByText('Novidades')).toBeTruthy();
  expect(screen.getByText('Ajuda')).toBeTruthy();
  expect(screen.queryByText('Parcelas')).toBeNull();
  screen.rerender(windows(false));
  expect(screen.queryByText('Parcelas')).toBeNull();
  pass();
  expect(screen.getByText('Parcelas')).toBeTruthy();
});
