/*
 * Builds the message for a failed upload, with a greeting and a link that opens the support chat.
 */
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { openSupportChat } from '../../../services/supportChat';

/**
 * The keys match the two error results of `sendAndCheck`, so such a result can be passed as
 * `fault`. The sentences end without a full stop because the link " clicando aqui" continues them.
 */
const sentences = {
  genericError:
    'Infelizmente, encontramos um problema ao tentar carregar o arquivo enviado. Por favor, tente novamente. Se o problema persistir, entre em contato com nosso suporte',
  sizeError:
    'Um ou mais arquivos que você está tentando enviar excede o limite permitido de 10MB. Por favor, reduza o tamanho do arquivo e tente novamente. Se precisar de ajuda, entre em contato com nosso suporte',
};

type Props = { fault: keyof typeof sentences; name?: string };

/** Says in a "Salu Informa" dialog why files could not be sent. */
export const UploadFault = ({ fault, name = '' }: Props) => (
  <Text center>
    {`Olá, ${name}. ${sentences[fault]}`}
    <Text bold color={appTheme.electricBlue} onPress={openSupportChat}>
      {' clicando aqui'}
    </Text>
    . Obrigado!
  </Text>
);
