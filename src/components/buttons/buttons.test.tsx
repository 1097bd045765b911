/*
 * Checks the buttons from the user's side: which states let a press through, which style wins, and
 * what a screen reader reads. Most checks are tables, where a row holds the props and the expected
 * result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { StatusTag } from '../texts/StatusTag';
import { BtnDefault } from './BtnDefault';
import { BtnGradientDefault } from './BtnGradientDefault';
import { ComponentButtonOutline } from './ComponentButtonOutline';
import { ComponentFooter } from './ComponentFooter';
import { GradientButton } from './GradientButton';

/**
 * One mock serves the whole file, so its calls are cleared before each test; otherwise the counts
 * would add up.
 */
const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

// The last column is the number of calls expected after one press. Loading alone doesn't block
// `BtnGradientDefault`, unlike `BtnDefault`.
test.each<[string, ComponentType<object>, object, number]>([
  ['GradientButton', GradientButton, { text: 'Ir' }, 1],
  ['GradientButton, disabled', GradientButton, { text: 'Ir', disable: true }, 0],
  ['GradientButton, loading', GradientButton, { text: 'Ir', loading: true }, 0],
  ['BtnGradientDefault, disabled', BtnGradientDefault, { btnLabel: 'Ir', btnDisabled: true }, 0],
  ['BtnGradientDefault, loading', BtnGradientDefault, { btnLabel: 'Ir', isLoading: true }, 1],
  ['BtnDefault, loading', BtnDefault, { btnLabel: 'Ir', isLoading: true }, 0],
  ['ComponentButtonOutline, disabled', ComponentButtonOutline, { label: 'Ir', disabled: true }, 0],
  ['ComponentFooter, disabled', ComponentFooter, { label: 'Ir', disabled: true }, 0],
])('%s', (_, Button, props, presses) => {
  render(<Button {...{ ...props, onPress }} />);
  // Searching by name also proves that a button keeps its name while a spinner stands in for the
  // label.
  fireEvent.press(screen.getByRole('button', { name: 'Ir' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

// Only the listed style keys are compared; the others may have any value.
test.each<[string, object, ViewStyle]>([
  ['its own colour before danger', { color: '#123456', danger: true }, { backgroundColor: '#123456' }],
  ['danger', { danger: true }, { backgroundColor: '#E33B3B' }],
  ['nothing', {}, { backgroundColor: '#1681BB', marginTop: 20 }],
  ['a margin of 0', { style: { marginTop: 0 } }, { marginTop: 0 }],
  ['another style', { style: { width: 90 } }, { marginTop: 20, width: 90 }],
])('the fill of GradientButton with %s', (_, props, style) => {
  render(<GradientButton text="Ir" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle(style);
});

test('a colour flag wins over the look of a disabled outline button', () => {
  render(<ComponentButtonOutline label="Ir" disabled red />);
  expect(StyleSheet.flatten(screen.getByText('Ir').props.style)).toMatchObject({ color: 'red' });
});

// Just the first minus is left out of the spoken text: `--5%` is read with -5%.
test.each([
  [{ status: '-15%', percentage: true }, '-15%', 'Desconto de 15%'],
  [{ status: '--5%', percentage: true }, '--5%', 'Desconto de -5%'],
  [{ status: '', children: 'Brinde' }, 'Brinde', 'Brinde'],
])('the tag of %j shows %s and reads %s', (props, shown, read) => {
  render(<StatusTag {...props} />);
  expect(screen.getByLabelText(read)).toHaveTextContent(shown);
});
