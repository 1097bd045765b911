import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

const GREEN = '#12CA5C';
const RED = '#FF6464';

/** The index in `confirm` and the colour of each answer. "Outras opções" only opens the other options. */
const answers = {
  Aceitar: { place: 0, color: GREEN },
  Manter: { place: 0, color: GREEN },
  Recusar: { place: 1, color: RED },
  Remover: { place: 1, color: RED },
  'Outras opções': undefined,
};

type Props = {
  text: keyof typeof answers;
  onPress: () => void;
  /** Whether the line is accepted, and whether it is refused. */
  confirm?: [boolean, boolean];
};

/** A button that answers a line of a changed order. */
export function NegotiationOption({ text, onPress, confirm }: Props) {
  const answer = answers[text];
  const isChosen = Boolean(answer && confirm?.[answer.place]);
  return (
    <TouchableOpacity
      onPress={onPress}
      {...(answer && { accessibilityRole: 'radio', 'aria-checked': isChosen })}
      style={[styles.box, isChosen && { backgroundColor: answer?.color, borderColor: answer?.color }]}
    >
      <Text bold size={13} color={isChosen ? appTheme.white : answer?.color}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#E2E2E2',
    backgroundColor: '#FAFAFA',
    justifyContent: 'center',
  },
});
