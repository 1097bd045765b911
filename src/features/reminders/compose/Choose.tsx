/*
 * Draws the answers to a yes-or-no question as two buttons that act as radio buttons. Neither
 * component keeps the answer: the parent passes it in and learns of a press through a callback.
 */
import { StyleSheet } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = { label: string; selected: boolean; onPress: () => void };

/**
 * Two equal colours make the gradient a flat grey. A selected answer passes undefined instead,
 * which leaves the colours to `BrandGradient`.
 */
const plain = [appTheme.gray93, appTheme.gray93] as const;

export const Choose = ({ label, selected, onPress }: Props) => (
  <TouchableOpacity flex={1} accessibilityRole="radio" aria-checked={selected} onPress={onPress}>
    <BrandGradient colors={selected ? undefined : plain} style={styles.answer}>
      <Text bold center color={selected ? appTheme.white : appTheme.black}>
        {label}
      </Text>
    </BrandGradient>
  </TouchableOpacity>
);

type QuestionProps = {
  question: string;
  /** Undefined before the answer. */
  value?: boolean;
  /**
   * Also called when the user presses the answer that is already selected.
   */
  onAnswer: (value: boolean) => void;
};

/**
 * Compares with true and false strictly, so that an undefined value selects neither answer; a
 * plain `!value` would show "NÃO" as chosen before the user has answered.
 */
export const YesOrNo = ({ question, value, onAnswer }: QuestionProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={question} mt={20} gap={10}>
    <Text bold>{question}</Text>
    <View row gap={15}>
      <Choose label="SIM" selected={value === true} onPress={() => onAnswer(true)} />
      <Choose label="NÃO" selected={value === false} onPress={() => onAnswer(false)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  answer: { minHeight: 44, borderRadius: 10, justifyContent: 'center' },
});
