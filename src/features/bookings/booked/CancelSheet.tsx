import { QuestionSheet } from '../../../components/dialogs/QuestionSheet';
import { busyText } from '../../../services/changes';
import type { useCancellation } from './useCancellation';

/** Asks why a booking is cancelled, and then shows the success. */
export const CancelSheet = ({
  sheet,
  reason,
  setReason,
  phase,
  isDone,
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
    loading={Boolean(phase)}
    loadingMessage={busyText(phase) ?? 'Por favor, aguarde. Essa ação pode demorar um pouco.'}
    success={isDone}
    messageSuccess="Cancelado com sucesso"
  />
);
