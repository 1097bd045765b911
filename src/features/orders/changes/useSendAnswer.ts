import { useRef, useState } from 'react';
import { reportError } from '../../../services/errorReport';
import { acceptOrderChange, sendConfirmation } from '../../../services/orderChanges';
import { fetchOrder } from '../../../services/orders';
import { tracker } from '../../../services/tracking';
import { alertsForUser } from '../../../store/isSignedIn';
import type { NegotiationParams } from '../../../types/navigation';
import type { Order } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';

const changeLost = 'Ocorreu um erro ao realizar esta operação. Tente novamente.';
const confirmationLost =
  'Não foi possível confirmar seu pedido. Por favor, tente novamente mais tarde ou entre em contato com o nosso suporte';
const unknown =
  'Não sabemos se a sua resposta chegou à farmácia. Verifique a sua conexão e toque novamente em "Confirmar": nada será enviado duas vezes.';

const received = (id: Numeric | undefined) =>
  `A farmácia recebeu a sua resposta. Acompanhe o pedido #${id} em "Pedidos".`;
const underWay = 'Sua resposta ainda está sendo enviada. Aguarde um instante e verifique o pedido.';

/**
 * The answers that got no reply yet, by order: the user may leave the screen and come back to it meanwhile. All quotes
 * of a compounded medicine count as one order, since only one of them may be paid.
 */
const unanswered = new Map<string, 'sent' | 'lost'>();

const hasOpenChange = ({ is_editing }: Order) => isOn(is_editing);
const waitsForConfirmation = ({ status_id }: Order) => ['25', '26', '29'].includes(String(status_id));

/**
 * Sends the user's answer once. An answer whose reply was lost may have been taken, and paid: from then on the order
 * is read first, and only one that still waits gets another answer.
 */
export function useSendAnswer({ purchaseId, parent_request_id }: NegotiationParams) {
  const navigation = useNavigation();
  const [isSending, setSending] = useState(false);
  const tell = alertsForUser();
  const isBusy = useRef(false);
  /** The order that tells what became of the answer: a quote is settled with the order that asked for it. */
  const orderId = parent_request_id ?? purchaseId;
  const key = String(orderId);

  const stillWaits = async (waits: (order: Order) => boolean): Promise<boolean | undefined> => {
    const [order] = (orderId && (await fetchOrder(orderId).catch(() => undefined))) || [];
    return order && waits(order);
  };

  /** The order's own screen says it to everybody else. */
  const tellWhoLeft = () => {
    if (!navigation.isFocused()) tell('Saluvia', received(orderId));
  };

  type Answer = {
    /** Whether it was accepted. Tells the user when it wasn't; fails without an answer. */
    post: () => Promise<boolean>;
    waits: (order: Order) => boolean;
    proceed: () => void;
    lost: string;
  };

  const send = async ({ post, waits, proceed, lost }: Answer) => {
    // The second press of a double tap comes before the first one is drawn.
    if (isBusy.current) return;
    const before = unanswered.get(key);
    if (before === 'sent') return tell('Saluvia', underWay);
    isBusy.current = true;
    unanswered.set(key, 'sent');
    setSending(true);
    const go = () => {
      if (navigation.isFocused()) proceed();
    };
    let after = before;
    try {
      const isOpen = before ? await stillWaits(waits) : true;
      if (isOpen === undefined) return tell('Saluvia', unknown);
      const isDone = !isOpen || (await post());
      after = undefined;
      // A browser may send a request twice by itself: then the second is refused, although the answer was taken.
      if (isDone || (await stillWaits(waits)) === false) go();
    } catch (cause) {
      reportError('Erro ao confirmar pedido manipulado', cause);
      const isOpen = await stillWaits(waits);
      if (isOpen === false) {
        after = undefined;
        tellWhoLeft();
        go();
      } else {
        after = 'lost';
        tell('Saluvia', isOpen ? lost : unknown);
      }
    } finally {
      if (after) unanswered.set(key, after);
      else unanswered.delete(key);
      isBusy.current = false;
      setSending(false);
    }
  };

  const sendChange = (answer: object) =>
    send({
      post: async () => {
        const { success, message } = await acceptOrderChange(answer);
        if (typeof success !== 'boolean') throw new Error('The reply can’t be read');
        if (success) tracker('negotiation_accepted', { ...answer });
        tell(message?.title || 'Saluvia', message?.description || (success ? '' : changeLost));
        return success;
      },
      waits: hasOpenChange,
      proceed: () => navigation.navigate('UserDrugstorsStatus', { purchaseId: purchaseId as number }),
      lost: changeLost,
    });

  const sendConfirmed = (answer: object) =>
    send({
      post: async () => {
        const { st, ms } = await sendConfirmation(answer);
        const isRefused = st !== undefined && Number(st) !== 0;
        if (isRefused) tell('Saluvia', ms || confirmationLost);
        else tellWhoLeft();
        return !isRefused;
      },
      waits: waitsForConfirmation,
      proceed: () => navigation.replace('UserDrugstorsStatus', { purchaseId: orderId as number }),
      lost: confirmationLost,
    });

  return { isSending, sendChange, sendConfirmed };
}
