/*
 * Checks that quick taps on the intro's button each turn one slide, though scroll events from the
 * running animation arrive in between.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { IntroSlider } from './IntroSlider';

test('a second tap counts while the first one is still moving the slides', () => {
  const onDone = jest.fn();
  const renderSlide = (text: string) => <Text>{text}</Text>;
  render(
    <IntroSlider
      slides={['um', 'dois', 'três']}
      renderSlide={renderSlide}
      onSkip={jest.fn()}
      onDone={onDone}
    />,
  );
  // An offset of 20 rounds to page 0, as when a movement has just begun; `Pager` must ignore it
  // while it aims at another page.
  const onTheWay = () =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 20 } } });
  fireEvent.press(screen.getByText('Próximo'));
  onTheWay();
  fireEvent.press(screen.getByText('Próximo'));
  onTheWay();
  fireEvent.press(screen.getByText('Finalizar'));
  expect(onDone).toHaveBeenCalledTimes(1);
});
