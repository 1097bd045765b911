/*
 * Draws one selectable person with name and CPF, and adds the refund balance when there is a
 * `user_id`. The card keeps no choice of its own: the parent passes `isChosen` and reacts to
 * `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Explanation } from '../../../components/texts/Explanation';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { RefundPerson } from '../../../types/user';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { maskCpf } from '../../../utils/masks';

type Props = { person: RefundPerson; isUser: boolean; isChosen: boolean; onPress: () => void };

/** A person to choose; their balance is shown if they have an account. */
export function PersonCard({ person, isUser, isChosen, onPress }: Props) {
  // Completes both labels, as in "Nome do Dependente".
  const kind = isUser ? 'Usuário' : 'Dependente';
  // The balance lies outside the touchable area, so opening it doesn't also choose the person or
  // clear the choice.
  return (
    <View style={[styles.card, isChosen && styles.chosen]}>
      <TouchableOpacity row gap={10} accessibilityRole="radio" aria-checked={isChosen} onPress={onPress}>
        <Field label={`Nome do ${kind}`} value={person.user_name} />
        <Field label={`CPF do ${kind}`} value={maskCpf(person.user_personal_id) || ''} />
      </TouchableOpacity>
      {!!person.user_id && (
        <Explanation title="Visualizar Saldo" color={appTheme.purple}>
          <View gap={6} mt="10px">
            <Amount label="Saldo utilizado" value={person.vl_refund_total_used} />
            <Amount label="Saldo restante" value={person.vl_refund_free} />
            <Amount label="Saldo total" value={person.vl_refund_limit} />
          </View>
        </Explanation>
      )}
    </View>
  );
}

/**
 * Two fields share the row equally, whatever the length of their values.
 */
const Field = ({ label, value }: { label: string; value: string }) => (
  <View flex={1} gap={4}>
    <Text mediumTiny>{label}</Text>
    <Text bold>{value}</Text>
  </View>
);

/**
 * The service's value passes through `readAmount` before it is formatted as money. The automatic
 * margin pushes the amount to the right edge, and a pair that is too wide wraps onto a second
 * line.
 */
const Amount = ({ label, value }: { label: string; value: RefundPerson['vl_refund_free'] }) => (
  <View row flexWrap="wrap">
    <Text mr="10px">{label}</Text>
    <Text bold ml="auto">
      {formatMoney(readAmount(value))}
    </Text>
  </View>
);

/**
 * The border is there even when the card isn't chosen, white on white. Choosing changes only its
 * colour, so the card keeps its size and the list doesn't shift.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 14,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: appTheme.white,
    backgroundColor: appTheme.white,
  },
  chosen: { borderColor: appTheme.blue148 },
});
