/*
 * Draws a question with two radio buttons and keeps no state: a press reports the choice, and the
 * mark moves only when the parent passes the new value.
 */
import { StyleSheet } from 'react-native';
import { baseColors } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = {
  question: string;
  /** Undefined before the answer. */
  value?: boolean;
  /**
   * Also called when the choice already marked is pressed again.
   */
  onAnswer: (value: boolean) => void;
};

/**
 * The strict comparison keeps "no answer" apart from "no": undefined marks neither button, false
 * marks "Não".
 */
export const YesNoQuestion = ({ question, value, onAnswer }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={question} mt={20}>
    <Text>{question}</Text>
    <View row>
      {[true, false].map(choice => (
        <TouchableOpacity
          key={String(choice)}
          row
          accessibilityRole="radio"
          aria-checked={value === choice}
          onPress={() => onAnswer(choice)}
          style={styles.choice}
        >
          <View style={styles.radio}>{value === choice && <View style={styles.dot} />}</View>
          <Text ml={10}>{choice ? 'Sim' : 'Não'}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

/**
 * Each radius is half the width, which makes circles.
 */
const styles = StyleSheet.create({
  choice: { minHeight: 44, marginRight: 40, alignItems: 'center' },
  radio: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseColors.GREY_LIGHTEN_3,
  },
  dot: { width: 20, height: 20, borderRadius: 10, backgroundColor: baseColors.COLOR_END },
});
