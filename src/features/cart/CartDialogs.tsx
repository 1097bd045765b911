/*
 * Shows the dialog whose name is in `question`. Plain warnings come from a table of texts and
 * actions, while the phone number and the type of use have components of their own. As `question`
 * holds a single value, no two dialogs are open together. An answer resumes the checkout through
 * `press`, leads to another place in the application or merely closes the dialog, which is done by
 * asking `null`.
 */
import type { ComponentProps } from 'react';
import { SafeAreaModal } from '../../components/dialogs/SafeAreaModal';
import { WarningModal } from '../../components/dialogs/WarningModal';
import { restartApp } from '../../platform/updates';
import { useAppDispatch, useAppSelector } from '../../store';
import { pendingPaymentsText } from '../../store/cartRules/payment';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { useNavigation } from '../../utils/useNavigation';
import { PhoneConfirmModal } from './PhoneConfirmModal';
import { UseType } from './UseType';
import type { useCheckout } from './useCheckout';

type Props = Pick<ReturnType<typeof useCheckout>, 'question' | 'ask' | 'press' | 'open'>;
/**
 * `open` is left out because it is worked out from `question` in one place, where the table is
 * drawn.
 */
type Message = Omit<ComponentProps<typeof WarningModal>, 'open'> & { title: string };

const dismissable = {
  size: '60%',
  closeOnDragDown: true,
  dragFromTopOnly: true,
  closeOnPressBack: true,
  closeOnPressMask: true,
};

/** The dialogs that the checks before an order open, one at a time. */
export function CartDialogs({ question, ask, press, open }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const payment = useAppSelector(state => state.persistedCart.my_card);
  const store = useAppSelector(state => state.store);
  const config = useAppSelector(state => state.app.homeInfo.config);

  const close = () => ask(null);
  // Closes first and acts afterwards. The action may raise the next question, as `press` can, and
  // closing after it would wipe that question out.
  const closeThen = (act: () => void) => () => {
    close();
    act();
  };
  // The keys are the names that the checkout passes to `ask`. A name that is neither here nor one
  // of the two handled below opens nothing, so a key has to be renamed on both sides.
  const messages: { [name: string]: Message } = {
    pendingPayments: {
      ...dismissable,
      title: 'Pagamentos pendentes',
      description: pendingPaymentsText(payment, store),
      onConfirmText: 'Ir para Minha Carteira',
      onConfirm: closeThen(() => navigation.navigate('SubsidyMain', config)),
      onCancelText: 'Fechar',
      onCancel: close,
    },
    deliveryPayment: {
      ...dismissable,
      title: 'Alerta',
      description:
        'Sua empresa exige a seleção de uma forma de pagamento para a taxa de entrega em pedidos que utilizam Desconto em Folha.',
      onConfirmText: 'Selecionar',
      onConfirm: closeThen(() => dispatch(PersistedCartActions.setShowSelectDeliveryPayment(true))),
      onCancelText: 'Voltar',
      onCancel: close,
    },
    distance: {
      ...dismissable,
      title: 'Confirme seu local',
      description: [
        'Identificamos que sua localização atual está distante do local selecionado para entrega do pedido.',
        '[b]Deseja continuar?[b]',
      ],
      onConfirmText: 'Continuar',
      onConfirm: closeThen(() => press({ verifiedDistance: true })),
      onCancelText: 'Trocar local',
      onCancel: closeThen(() => open('places')),
    },
    thermolabile: {
      title: 'Atenção',
      description: [
        '[b]Produto Termolábil[b]',
        'Olá, infelizmente para o CEP de entrega cadastrado não realizamos entregas de medicamentos termolábeis (que precisam de refrigeração) por conta do risco de perda das propriedades do medicamento. Se for possível receber em outro local, tente um novo CEP, é capaz que consigamos atender :)',
      ],
      onCancelText: 'Ok',
      onCancel: close,
    },
    controlled: {
      title: 'Atenção',
      description: [
        '[b]Medicamento Controlado[b]',
        'Olá, infelizmente para o CEP de entrega cadastrado não realizamos entregas de medicamentos controlados. Se for possível trocar a forma de entrega ou receber em outro local, tente um novo CEP, é capaz que consigamos atender :)',
      ],
      onCancelText: 'Ok',
      onCancel: close,
    },
    reopen: {
      title: 'Atenção!',
      description: 'Houve uma alteração do centro de distribuição do seu pedido.',
      onConfirmText: 'Atualizar pedido',
      // The only answer offered here is to restart, so this dialog gets no text or action for
      // cancelling.
      onConfirm: () => {
        navigation.goBack();
        // The screen is left first, and the restart follows half a second later. The timer isn't
        // tied to this component, so it still fires after the cart has been closed.
        setTimeout(restartApp, 500);
      },
    },
  };
  // A sheet calls `onClose` after its animation. The next question, which may be open by then, has to stay.
  const closed = (name: string) => () => question === name && close();
  // Every dialog stays mounted and only `open` changes, which lets a sheet finish its closing
  // animation. The flags given to `press` differ: the distance dialog vouches for the distance
  // alone, the type of use also for the confirmation.
  return (
    <>
      {Object.entries(messages).map(([name, message]) => (
        <WarningModal key={name} {...message} open={question === name} onClose={closed(name)} />
      ))}
      <PhoneConfirmModal open={question === 'phone'} onClose={closed('phone')} onConfirm={press} />
      <SafeAreaModal
        visible={question === 'useType'}
        animationType="slide"
        accessibilityLabel="Tipo de Uso"
        onRequestClose={close}
      >
        <UseType onGoBack={close} onConfirm={() => press({ confirmed: true, verifiedDistance: true })} />
      </SafeAreaModal>
    </>
  );
}
