/*
 * Draws one numbered topic about the benefit: its mark beside the title, the text below and, if
 * the topic asks for it, a button that opens the list of stores. The content comes from the
 * caller, and navigation is the one thing done here.
 */
import { StyleSheet } from 'react-native';
import { MainButton } from '../../../components/buttons/MainButton';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { BenefitTopic } from '../../../types/membership';
import { useNavigation } from '../../../utils/useNavigation';

/**
 * `number` takes the type of the topic's `mark`, so the two can't drift apart.
 */
type Props = { number: BenefitTopic['mark'] } & Pick<BenefitTopic, 'title' | 'info' | 'btn'>;

export function HowItWorksItem({ number, title, info, btn }: Props) {
  const navigation = useNavigation();
  // `btn` just switches the button on; its label and destination are fixed. The minimum width of
  // the number keeps titles aligned beside narrow digits.
  return (
    <View p="15px">
      <View row alignItems="center" gap={12}>
        <Text
          size={30}
          style={{ minWidth: 28 }}
          fontFamily={appTheme.MontserratExtraBold}
          color={appTheme.electricBlue}
        >
          {number}
        </Text>
        <Text bold flex={1} accessibilityRole="header">
          {title}
        </Text>
      </View>
      <Text style={styles.info}>{info}</Text>
      {!!btn && (
        <MainButton
          label="Ver lojas"
          color={appTheme.primary}
          onPress={() => navigation.navigate('SubsDrgustore')}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { marginTop: 8, marginLeft: 8, paddingLeft: 16, borderLeftWidth: 1, borderColor: appTheme.gray },
  button: { marginTop: 15 },
});
