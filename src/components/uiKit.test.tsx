/*
 * Renders the kit's components and compares the flattened style, or the touch area, with what
 * their short props should give. Two tables cover `View` and `Text`, one test the margins of
 * `SmallImage`, and a last table the touch area of `TouchableOpacity`. Each rendered element
 * carries the test id `it`, by which `styleOf` finds it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SmallImage, Text, TouchableOpacity, View } from './uiKit';

/**
 * The components pass nested style arrays; flattening merges them so that later entries win, as
 * they do on screen.
 */
const styleOf = () => StyleSheet.flatten(screen.getByTestId('it').props.style);

// The rows fix how a number is read: 1, 2, 3 and 8 are steps giving 4, 8, 16 and 512, while 10 and
// -20 lie beyond the scale and stay units. A width of 1 is the whole parent, yet a height of 1 is
// one unit.
test.each([
  ['a step of the scale', { mt: 2 }, { marginTop: 8 }],
  ['a step given as a text', { mt: '2' }, { marginTop: 8 }],
  ['the last step', { p: 8 }, { padding: 512 }],
  ['a negative step', { mb: -2 }, { marginBottom: -8 }],
  ['units beyond the scale', { mt: 10, mb: -20 }, { marginTop: 10, marginBottom: -20 }],
  ['a text with a unit', { mt: '2px' }, { marginTop: 2 }],
  ['the long names', { marginX: 3, paddingY: 1 }, { marginHorizontal: 16, paddingVertical: 4 }],
  ['a share of the parent', { width: 0.5 }, { width: '50%' }],
  ['the whole parent', { width: 1, height: 1 }, { width: '100%', height: 1 }],
  ['a width in units', { width: 300 }, { width: 300 }],
  [
    'a border in one text',
    { border: '1px solid #ccc' },
    { borderWidth: 1, borderStyle: 'solid', borderColor: '#ccc' },
  ],
  [
    'later groups over earlier ones',
    { width: 20, size: 10, bg: 'red' },
    { width: 20, height: 10, backgroundColor: 'red' },
  ],
  [
    'the style over all',
    { flexDirection: 'row', style: { flexDirection: 'column' } },
    { flexDirection: 'column' },
  ],
] as const)('View reads %s', (_, props, style) => {
  render(<View testID="it" {...props} />);
  // A partial match, since `View` adds a `flexDirection` to every style.
  expect(styleOf()).toMatchObject(style);
});

// Rows with two flags fix which one wins. The short `fontSize: 3` gives 20 despite `big`, because
// short styles are merged after the flags.
test.each([
  ['nothing set', {}, { fontSize: 15, fontFamily: 'Montserrat-Medium', color: '#343434', textAlign: 'left' }],
  ['big before middle', { big: true, middle: true }, { fontSize: 23 }],
  ['an own size first', { size: 40, big: true }, { fontSize: 40 }],
  ['bold before roboto', { bold: true, roboto: true }, { fontFamily: 'Montserrat-Bold' }],
  ['right before center', { right: true, center: true }, { textAlign: 'right' }],
  ['an empty colour', { color: '' }, { color: '#343434' }],
  ['a step of the font scale', { fontSize: 3, big: true }, { fontSize: 20 }],
  ['a font size with a unit', { fontSize: '18px' }, { fontSize: 18 }],
  ['a weight as a face of its own', { fontWeight: '600' }, { fontFamily: 'Montserrat-SemiBold' }],
  ['a weight on a bold face', { bold: true, fontWeight: 'bold' }, { fontFamily: 'Montserrat-Bold' }],
] as const)('Text with %s', (_, props, style) => {
  render(<Text testID="it" {...props} />);
  expect(styleOf()).toMatchObject(style);
  // The partial match above would let a leftover weight pass, so its absence is checked apart: the
  // weight has to end up in the font's name.
  expect(styleOf().fontWeight).toBeUndefined();
});

// `mr={2}` must stay 2; read as a step it would become 8. A given 0 must not fall back to 10.
test('the margins of SmallImage are units, and 10 on the left when not given', () => {
  render(<SmallImage testID="it" mr={2} />);
  expect(styleOf()).toMatchObject({ marginLeft: 10, marginRight: 2, width: 40 });
  render(<SmallImage testID="it" ml={0} />);
  expect(styleOf()).toMatchObject({ marginLeft: 0 });
});

// Each side gets half of what is lacking to 44: (44 - 17) / 2 = 13.5 for the cross, (44 - 19) / 2
// = 12.5 above and below the word, and 0 where the control is larger.
test.each([
  ['a cross', { width: 17, height: 17 }, [13.5, 13.5]],
  ['a word', { width: 68, height: 19 }, [0, 12.5]],
  ['a row, whose neighbours need all of their own', { width: 320, height: 60 }, [0, 0]],
])('a finger has 44 units for %s', (_, layout, [x, y]) => {
  render(<TouchableOpacity testID="it" />);
  // The touch area starts at 0 and is only worked out from a layout event, so the test sends one.
  fireEvent(screen.getByTestId('it'), 'layout', { nativeEvent: { layout } });
  expect(screen.getByTestId('it').props.hitSlop).toEqual({ left: x, right: x, top: y, bottom: y });
});
