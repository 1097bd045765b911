/*
 * Shows the invoice, the prescriptions and the identity document of a reimbursement in three
 * sections, and goes on to the bank form once they are complete. The files live in the refund
 * context, so they outlast this screen; only the error and help flags are kept here. `goOn` checks
 * the invoice first, as it is taken on another screen, and then the two kinds that can be attached
 * here.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import type { ScreenProps } from '../../../types/navigation';
import { AttachmentSection } from './AttachmentSection';
import { ExplainDocModal } from './ExplainDocModal';
import { FileFault } from './FileFault';
import { useRefundContext } from './RefundContext';
import { BottomBar, Title } from './stepParts';

/** The step of a reimbursement for the prescriptions and the identity document. */
export function AttachmentsScreen({ navigation }: ScreenProps<'AttachmentsScreen'>) {
  const state = useRefundContext();
  const { invoice, prescriptions, documents } = state;
  // Set by the first failed try and not reset while the screen stays mounted. Each section hides
  // its message once it has a file, and shows it again if that file is removed.
  const [hasError, setError] = useState(false);
  const [isExplaining, setExplaining] = useState(false);
  // Held so that `goOn` can scroll the list.
  const list = useRef<ScrollViewInstance>(null);

  const goOn = () => {
    // The invoice section has no `add`, so the user has to go back to the invoice screen. The
    // alert's button leads there.
    if (!invoice) {
      const attach = () => navigation.navigate('RefundReadRecept');
      return showAlert('Saluvia', 'Envie a nota fiscal do pedido.', [{ text: 'OK', onPress: attach }]);
    }
    // At least one prescription is needed, but exactly one document: two prescriptions and one
    // document pass, one prescription and no document don't. The document section loses its `add`
    // at one document for the same reason, so another can be attached only after the first is
    // removed.
    if (prescriptions.length && documents.length === 1) {
      return navigation.navigate('BankForm');
    }
    // The messages stand under the buttons of the lower sections, so the list is scrolled down to
    // bring them into view.
    setError(true);
    list.current?.scrollToEnd();
  };

  return (
    <View style={styles.page}>
      <ScrollView ref={list} flex={1} contentContainerStyle={styles.list}>
        <Title>Anexar Documentos</Title>
        <AttachmentSection
          title="Nota fiscal"
          files={invoice ? [invoice] : []}
          remove={() => state.setInvoice(undefined)}
        />
        <AttachmentSection
          title="Receita(s)"
          files={prescriptions}
          add={state.addPrescriptions}
          remove={state.addPrescriptionToDelete}
          isPrescription
          error={hasError ? 'Envie a receita do pedido.' : undefined}
        />
        <AttachmentSection
          title="Documento com foto"
          files={documents}
          add={documents.length === 1 ? undefined : state.addDocuments}
          remove={state.addDocumentToDelete}
          error={hasError ? 'Envie seu documento.' : undefined}
        >
          <TouchableOpacity row alignItems="center" gap={8} px={20} onPress={() => setExplaining(true)}>
            <Icon family="MaterialIcons" name="help-outline" size={24} color={appTheme.third} />
            <Text bold color={appTheme.electricBlue}>
              Como enviar o documento
            </Text>
          </TouchableOpacity>
        </AttachmentSection>
      </ScrollView>
      <BottomBar label="Próximo" onPress={goOn} />
      <ExplainDocModal
        open={isExplaining}
        onClose={() => setExplaining(false)}
        title="Exemplo"
        subtitle="Envie seu documento digital ou a foto do documento aberto da seguinte forma:"
        style={{ flex: 0.6 }}
      />
      <FileFault />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  list: { paddingVertical: 20, gap: 15 },
});
