/*
 * Shows the postal address in a modal and lets the user copy it. The parent owns the open state,
 * and both ways of closing call the same `close`.
 */
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { copyText } from '../../../platform/clipboard';
import { showToast } from '../../../platform/toast';

const subsidyTexts = {
  subsidyMailingTitle: 'Informações para reembolso pelos correios',
  subsidyMailingDescription:
    'Envie um cópia da sua receita e a nota fiscal que comprove a compra do medicamento que você deseja ser reembolsado para o seguinte endereço:',
  subsidyMailingAddressTitle: 'Destinatário A/C Saluvia:',
};

/**
 * `address` may be empty, since the parent renders the dialog even when none is configured; the
 * button that opens it is then absent.
 */
type Props = { open: boolean; close: () => void; address: string };

/** Shows the address for sending the documents by post. */
export function PostDialog({ open, close, address }: Props) {
  const copy = async () => {
    // A rejected copy counts the same as one that reports false, so the user gets a toast either
    // way and the press handler doesn't reject because of the clipboard.
    const isCopied = await copyText(address).catch(() => false);
    showToast(isCopied ? 'Copiado com sucesso!' : 'Não foi possível copiar o endereço.');
  };
  return (
    <TitledFadeModal
      open={open}
      onRequestClose={close}
      onClose={close}
      header
      title={subsidyTexts.subsidyMailingTitle}
      style={{ flex: 0.5 }}
    >
      <Text>{subsidyTexts.subsidyMailingDescription}</Text>
      <Text bold my="10px">
        {subsidyTexts.subsidyMailingAddressTitle}
      </Text>
      <View row alignItems="center" gap={12}>
        <Text flex={1}>{address}</Text>
        <TouchableOpacity onPress={copy} accessibilityLabel="Copiar endereço">
          <Icon family="MaterialIcons" name="content-copy" size={22} color={appTheme.blue} />
        </TouchableOpacity>
      </View>
    </TitledFadeModal>
  );
}
