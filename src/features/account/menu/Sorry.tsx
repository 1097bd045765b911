import { appTheme } from '../../../components/theme';
import { ScrollView, Text } from '../../../components/uiKit';

/** The screen shown after a search for a product that the marketplace doesn't know. */
export const Sorry = () => (
  <ScrollView
    bg={appTheme.background}
    contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 20 }}
  >
    <Text center fontFamily={appTheme.MontserratExtraBold}>
      Infelizmente não conseguimos encontrar informações do produto que você pesquisou. No entanto, nossa
      equipe está trabalhando na identificação deste produto. Caso você seja um usuário cadastrado, logo lhe
      enviaremos informações sobre sua inclusão. Obrigado.
    </Text>
  </ScrollView>
);
