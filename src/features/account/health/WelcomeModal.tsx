/*
 * Shows the welcome lines in a window whose state lies wholly with the parent: it is open while
 * welcomeInfo is set, and the button merely calls onPress. An empty array also opens it, with no
 * lines in the list.
 */
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { WelcomeIllustration } from '../../../components/illustrations/WelcomeIllustration';
import { TextList } from '../../../components/texts/TextList';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';

/**
 * Each line is also its React key, so the lines must differ from one another.
 */
type Props = {
  /** Lines of marked-up text; the window is open while they are defined. */
  welcomeInfo?: string[];
  /**
   * Has to take the window away, by clearing welcomeInfo or leaving the screen, as nothing here
   * closes it.
   */
  onPress: () => void;
};

/** Welcomes a new member with the advantages of the benefit. Only its button closes it. */
export const WelcomeModal = ({ welcomeInfo, onPress }: Props) => (
  <TitledFadeModal open={Boolean(welcomeInfo)} label="Bem vindo à Saluvia!" style={styles.card}>
    <View alignItems="center">
      <WelcomeIllustration height={130} />
    </View>
    <Text big bold center mt={10} accessibilityRole="header">
      Bem vindo à Saluvia!
    </Text>
    <Text my={20}>Estas são sua vantagens por usar a Saluvia:</Text>
    {welcomeInfo?.map(line => (
      <TextList key={line} item={line} />
    ))}
    <View mt={30}>
      <BtnGradientDefault
        btnLabel="Aproveitar agora!"
        btnSize={styles.button}
        btnRadius={{ borderRadius: 30 }}
        onPress={onPress}
      />
    </View>
  </TitledFadeModal>
);

const styles = StyleSheet.create({
  card: { flex: 0, margin: 20, padding: 20, borderRadius: 10, backgroundColor: appTheme.white },
  button: { minHeight: 50, paddingHorizontal: 30, paddingVertical: 10 },
});
