/*
 * Shows a congratulation with the points earned and two ways on: rating the pharmacy, or going to
 * `Description`. The route's parameters supply both the name in the heading and the data for the
 * rating screen.
 */
import { ComponentButtonGradient } from '../../../components/buttons/ComponentButtonGradient';
import { Divider } from '../../../components/pages/pageParts';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';

/** Thanks the user for reporting a price, and offers to rate the pharmacy. */
export function Succes({ navigation, route }: ScreenProps<'Success'>) {
  // Takes the name out and passes all remaining parameters on to `PharmacyEvaluation`, so a field
  // added to this route reaches that screen too. The fallback to an empty object is needed because
  // destructuring undefined would throw.
  const { userName = '', ...pharmacy } = route.params ?? {};
  return (
    <ScrollView
      bg={appTheme.background}
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: 20,
        gap: 20,
      }}
    >
      <Text big bold center accessibilityRole="header">
        {`Parabéns ${userName}, você ganhou 5 pontos por isso!`}
      </Text>
      <Divider />
      <Text big bold center>
        Você gostaria de avaliar a farmácia agora?
      </Text>
      <View alignSelf="stretch">
        <ComponentButtonGradient
          label="Avaliar agora"
          onPress={() => navigation.navigate('PharmacyEvaluation', pharmacy)}
        />
      </View>
      <TouchableOpacity onPress={() => navigation.navigate('Description')}>
        <Text bold color={appTheme.electricBlue}>
          Agora não
        </Text>
      </TouchableOpacity>
    </ScrollView>
  );
}
