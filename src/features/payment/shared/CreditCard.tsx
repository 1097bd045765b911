/*
 * Draws the four inputs of a credit card and their error messages, while the typed values stay
 * with the caller. A change of text runs through typeInto, and the resulting card goes to
 * onChange; the inputs show it once the caller passes it back as card. The component itself
 * remembers only which field has focus and which ones were left. errorIn combines both with the
 * card, and its answer drives the message under the row, the border and aria-invalid, so these
 * three agree.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { TypedCard } from '../../../services/payments';
import { type CardField, errorOf, typeInto } from './cardForm';

type Props = {
  card: TypedCard;
  onChange: (card: TypedCard) => void;
  /** Focuses the card number at first, for a card that replaces a saved one. */
  focusNumber?: boolean;
};

/** Delay before a field is focused: while the form still slides in, it would lose the keyboard again. */
const SETTLING_MS = 500;

/**
 * Shared by the three numeric fields; the name field sets its own keyboard behaviour instead.
 */
const digits: TextInputProps = { keyboardType: 'number-pad', autoCorrect: false };

/** The fields of a credit card. The caller holds the typed values. */
export function CreditCard({ card, onChange, focusNumber = false }: Props) {
  const number = useRef<TextInputInstance>(null);
  const [focused, setFocused] = useState<CardField>();
  /** Fields that the user has left; from then on they also show errors for missing text. */
  const [left, setLeft] = useState<CardField[]>([]);

  // Clearing the timer keeps a late focus from firing after the form is gone or focusNumber has
  // turned false.
  useEffect(() => {
    if (!focusNumber) return;
    const timer = setTimeout(() => number.current?.focus(), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [focusNumber]);

  // An empty field that was never left gives undefined without asking errorOf. The third argument
  // of errorOf is true while the user is in the field or hasn't left it yet. For example, "12"
  // typed into the number for the first time is checked with true, after leaving it with false,
  // and on coming back with true again.
  const errorIn = (field: CardField) =>
    card[field] || left.includes(field)
      ? errorOf(card, field, field === focused || !left.includes(field))
      : undefined;

  // Builds the props that tie one input to its part of the card. They are spread last, after the
  // label and keyboard props.
  const field = (name: CardField) => ({
    value: card[name],
    onChangeText: (text: string) => onChange(typeInto(card, name, text)),
    onFocus: () => setFocused(name),
    onBlur: () => {
      setFocused(undefined);
      setLeft([...left, name]);
    },
    'aria-invalid': Boolean(errorIn(name)),
    style: errorIn(name) && styles.wrong,
  });

  return (
    <View gap={30}>
      <Row errors={[errorIn('number')]}>
        <View flex={1}>
          <TextField
            ref={number}
            label="Número do cartão"
            placeholder="XXXX XXXX XXXX XXXX"
            autoComplete="cc-number"
            {...digits}
            {...field('number')}
          />
        </View>
      </Row>
      <Row errors={[errorIn('expiry'), errorIn('cvc')]}>
        <View width={100}>
          <TextField
            label="Validade"
            placeholder="MM/AA"
            autoComplete="cc-exp"
            {...digits}
            {...field('expiry')}
          />
        </View>
        <View flex={1} maxWidth={200}>
          <TextField
            label="Código de segurança"
            placeholder="CVV"
            autoComplete="cc-csc"
            {...digits}
            {...field('cvc')}
          />
        </View>
      </Row>
      <Row errors={[errorIn('name')]}>
        <View flex={1}>
          <TextField
            label="Nome e sobrenome"
            placeholder="Nome e sobrenome"
            autoComplete="cc-name"
            autoCapitalize="words"
            autoCorrect={false}
            {...field('name')}
          />
        </View>
      </Row>
    </View>
  );
}

/**
 * The live region stays mounted even without errors, so that a screen reader can announce a
 * message when it appears in it. Fields without an error pass undefined, which the filter drops;
 * expiry and cvc share one row and thus one list of messages.
 */
const Row = ({ errors, children }: { errors: (string | undefined)[]; children: ReactNode }) => (
  <View>
    <View row gap={20} alignItems="flex-end">
      {children}
    </View>
    <View accessibilityLiveRegion="polite">
      {errors.filter(Boolean).map(error => (
        <Text key={error} mediumTiny mt="6px">
          {error}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({ wrong: { borderColor: appTheme.redOrange } });
