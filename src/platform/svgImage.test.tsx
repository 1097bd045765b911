/*
 * Draws a failing address and a working one, each twice, and counts the requests: 1 for the lost
 * file, 1 for the banner, none for the repeats.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SvgImage } from './svgImage';

const drawing = '<svg viewBox="0 0 10 10"><circle r="5" /></svg>';

test('a drawing is fetched once however often it is drawn, and still shows after another one has failed', async () => {
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('no connection'));
  // Each request gets a new `Response`, as a body can be read only once.
  ask.mockImplementation(async () => new Response(drawing));
  const show = async (uri: string) => {
    screen.update(<SvgImage uri={uri} />);
    await act(async () => undefined);
  };
  render(<SvgImage uri="https://saluvia.test/lost.svg" />);
  await show('https://saluvia.test/lost.svg');
  await show('https://saluvia.test/banner.svg');
  await show('https://saluvia.test/banner.svg');
  expect(ask).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(screen.toJSON())).toContain('RNSVGCircle');
});
