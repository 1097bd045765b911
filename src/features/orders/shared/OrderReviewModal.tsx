/*
 * Collects a star rating and an optional comment in local state, and hands both to `sendRating`
 * with the order's `request_id`. Success closes the dialog at once. A failure first shows an
 * alert, and its OK button closes the dialog, so the caller gets the same `onRequestClose` whether
 * the rating was sent, skipped or failed.
 */
import { useState } from 'react';
import { InfoModal } from '../../../components/dialogs/InfoModal';
import { images } from '../../../components/images';
import { FormInput } from '../../../components/inputs/FormInput';
import { StarsEvaluation } from '../../../components/inputs/StarsEvaluation';
import { appTheme } from '../../../components/theme';
import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { sendRating } from './sendRating';

type Props = {
  open: boolean;
  /** Called after the rating was sent, skipped or has failed. */
  onRequestClose: () => void;
  order: { request_id: number };
};

/** Asks the user to rate an order. */
export function OrderReviewModal({ open, onRequestClose, order }: Props) {
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  const [isSending, run] = useOneAtATime();

  const send = async () => {
    // Zero is the starting value and means that no star was chosen. Returning here keeps the
    // dialog open, with the comment still in place.
    if (stars === 0) {
      showAlert('Atenção', 'Por favor, avalie seu pedido selecionando a estrela correspondente');
      return;
    }
    try {
      await sendRating(order.request_id, stars, comment);
      onRequestClose();
    } catch (cause) {
      // `reason` is `false` for anything but a `Refusal`, and may be an empty string for a refusal
      // without words. Both fall through `||` to the general text, so technical errors never reach
      // the user.
      const reason = cause instanceof Refusal && cause.message;
      showAlert('Saluvia', reason || 'Houve algum erro ao avaliar o pedido', [
        { text: 'OK', onPress: onRequestClose },
      ]);
    }
  };

  return (
    <InfoModal
      open={open}
      onRequestClose={onRequestClose}
      icon={images.opinion}
      iconHeight="100px"
      title={`Como foi o seu pedido? #${order.request_id}`}
      message="A sua opinião é muito importante para nós!"
      loading={isSending}
      mainButtonColor={appTheme.amber}
      mainButtonText="Avaliar pedido"
      mainButtonOnPress={() => run(send)}
      underlineButtonText="Não quero avaliar agora"
      underlineButtonOnPress={onRequestClose}
    >
      <StarsEvaluation stars={stars} setNumber={setStars} />
      <FormInput
        label="Deixe também um comentário"
        placeholder="Fale sobre a sua experiência com a Saluvia!"
        value={comment}
        changeValue={setComment}
        multiline
      />
    </InfoModal>
  );
}
