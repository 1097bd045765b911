/*
 * Checks how ApiText splits its markup into plain and bold pieces, and how bold pieces get their
 * colour and act as links. The first group compares the drawn tree as a string; the others find a
 * piece by its label, read its style and press it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ApiText } from './ApiText';

type Drawn = { children: (string | Drawn)[] | null };

/** The text that is shown, with asterisks around bold pieces. */
const read = (text: Drawn) =>
  text.children
    ?.map(piece => (typeof piece === 'string' ? piece : `*${piece.children?.join('') ?? ''}*`))
    .join('');

// A bold piece that is never closed runs to the end, "[B]" is no mark, a bar counts only inside a
// bold piece, and whatever follows a second bar is dropped.
test.each([
  ['plain', 'plain'],
  ['a[b]b[b]c', 'a*b*c'],
  ['a[b]b', 'a*b*'],
  ['[b][b]', '**'],
  ['[B]x[B]', '[B]x[B]'],
  ['a|b', 'a|b'],
  ['[b]x|Next|y[b]', '*x*'],
  [null, undefined],
])('%s is shown as %s', (markup, expected) => {
  const text = render(<ApiText text={markup} />).toJSON() as unknown as Drawn;
  expect(read(text)).toBe(expected);
});

// An empty route still navigates, with '', but doesn't get the link colour. Without a bar there is
// no call at all, so the first call is undefined.
test.each([
  ['[b]x|Next|y[b]', { color: '#1681BB' }, ['Next']],
  ['[b]x|[b]', { color: 'red' }, ['']],
  ['[b]x[b]', { color: 'red' }, undefined],
])('the bold piece of %s has its colour and opens its route', (text, style, opened) => {
  const navigate = jest.fn();
  render(<ApiText text={text} color="red" navigate={navigate} />);
  const piece = screen.getByLabelText('x');
  expect(StyleSheet.flatten(piece.props.style)).toMatchObject({ ...style, fontFamily: 'Montserrat-Bold' });
  fireEvent.press(piece);
  expect(navigate.mock.calls[0]).toEqual(opened);
});

test('the colour of the bold pieces wins over that of links, and a link without navigation does nothing', () => {
  render(<ApiText text="[b]x|Next[b]" boldProps={{ color: 'green' }} />);
  const piece = screen.getByLabelText('x');
  expect(StyleSheet.flatten(piece.props.style)).toMatchObject({ color: 'green' });
  // Without `navigate`, the press only has to pass without throwing.
  fireEvent.press(piece);
});
