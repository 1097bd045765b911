/*
 * Shows the text components in labelled samples: sizes, faces, alignment, marked-up text, list
 * items and explanations. Most samples hold fixed Portuguese texts, and a sample text often starts
 * with the prop that it demonstrates. The only thing taken from outside is the navigate function,
 * which goes to the text with a link.
 */
import { ApiText } from '../../components/texts/ApiText';
import { Explanation } from '../../components/texts/Explanation';
import { TextList } from '../../components/texts/TextList';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';
import { useNavigation } from '../../utils/useNavigation';
import { Sample, Samples } from '../Sample';

export default function Texts() {
  // Needed by the ApiText sample, whose bold piece "padrões da ANVISA|tags" carries a link target
  // after the bar. That text holds five [b] markers: two pairs and a last one without a partner,
  // so it also covers bold that runs on to the end.
  const { navigate } = useNavigation();
  // Bold stands alone in one face sample and together with fontWeight in another, so the two can
  // be compared for thickness.
  return (
    <Samples>
      <Sample name="Text: sizes">
        <Text big>big: Grande</Text>
        <Text subtitle>subtitle: Subtítulo</Text>
        <Text middle>middle: Médio</Text>
        <Text>Padrão</Text>
        <Text mediumTiny>mediumTiny: Pequeno</Text>
        <Text minimum>minimum: Mínimo</Text>
      </Sample>
      <Sample name="Text: faces">
        <Text bold>bold: Remédio em casa</Text>
        <Text fontFamily={appTheme.MontserratExtraBold}>ExtraBold: Remédio em casa</Text>
        <Text fontWeight="600">fontWeight 600: Remédio em casa</Text>
        <Text bold fontWeight="bold">
          bold with fontWeight bold: no thicker
        </Text>
        <Text fontFamily="Montserrat-LightItalic">LightItalic: Remédio em casa</Text>
        <Text roboto>roboto: Remédio em casa</Text>
      </Sample>
      <Sample name="Text: alignment and colour">
        <Text center color={appTheme.blue}>
          center
        </Text>
        <Text right color={appTheme.cinnabar}>
          right
        </Text>
      </Sample>
      <Sample name="ApiText: bold piece, link, open marker">
        <ApiText
          text="Receita médica precisa seguir os [b]padrões da ANVISA|tags[b] para ser [b]válida[b]. Esta parte [b]fica em negrito até o fim."
          navigate={navigate}
        />
      </Sample>
      <Sample name="TextList">
        <TextList item="Envie a [b]receita[b] com o seu nome completo, o carimbo do médico e a data de emissão bem visíveis." />
        <TextList item="Aguarde a análise." />
      </Sample>
      <Sample name="Explanation">
        <Explanation title="O que é uma receita digital?" description="Uma receita assinada digitalmente." />
      </Sample>
      <Sample name="Explanation: colours and own content">
        <Explanation title="Visualizar Saldo" bg={appTheme.white} color={appTheme.purple}>
          <Text mt={2}>Restante: R$ 80,00</Text>
        </Explanation>
      </Sample>
    </Samples>
  );
}
