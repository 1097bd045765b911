import { QuestionSheet } from '../../../components/dialogs/QuestionSheet';
import type { useCancellation } from './useCancellation';

/** Asks why a booking is cancelled, and tells when it is. */
export const CancelSheet = ({
  sheet,
  reason,
  setReason,
  step,
  confirm,
  onClosed,
}: ReturnType<typeof useCancellation>) => (
  <QuestionSheet
    reference={sheet}
    question="Qual o motivo para o cancelamento?"
    placeholder="Motivo do cancelamento"
    value={reason}
    onChangeText={setReason}
    TextConfirm="Confirmar"
    onConfirm={confirm}
    TextCancel="Cancelar"
    onClose={onClosed}
    loading={step === 'sending'}
    loadingMessage="Por favor, aguarde. Essa ação pode demorar um pouco."
    success={step === 'done'}
    messageSuccess="Cancelado com sucesso"
  />
);
