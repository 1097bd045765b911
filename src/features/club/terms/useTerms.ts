import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchClubPlan, fetchSignature } from '../../../services/club';
import { tellReason } from '../../../services/replies';
import { useAppSelector } from '../../../store';
import { isSignedIn } from '../../../store/isSignedIn';
import type { ClubPlan, ClubSignatureDetail } from '../../../types/club';
import type { ClubTermsParams } from '../../../types/navigation';
import type { SavedCard } from '../../../types/payment';
import { useNavigation } from '../../../utils/useNavigation';
import { openClubPlans } from '../../home/shared/openers';
import { cancelSignature, giveUpSignature, paySignature } from './changePlan';

type UsedCard = { id?: SavedCard['id']; number?: string };

/** The terms of a plan, and what can be done with one that is signed. */
export function useTerms({ item, bought }: ClubTermsParams) {
  const navigation = useNavigation();
  const userId = useAppSelector(state => state.user.id);
  /** Missing until it could be read, for nobody signs or exchanges what they can't read. */
  const [partnerProduct, setPartnerProduct] = useState<ClubPlan | ClubSignatureDetail>();
  const [loading, setLoading] = useState(true);
  const [openModal, setOpenModal] = useState(false);
  const [inputValue, setInputValue] = useState('');
  const [usedCard, setUsedCard] = useState<UsedCard>({});
  const [openCards, setOpenCards] = useState(false);
  const isBusy = useRef(false);

  const getPartnerProducts = useCallback(async () => {
    if (isBusy.current) return;
    setLoading(true);
    try {
      if (bought) {
        const signature = await fetchSignature(item.id);
        setPartnerProduct(signature);
        setUsedCard({ id: signature.hashPayment, number: signature.cardNumber });
      } else setPartnerProduct(await fetchClubPlan(item));
    } catch (cause) {
      setPartnerProduct(undefined);
      tellReason(cause, 'Houve um erro ao listar os produtos do parceiro');
    }
    setLoading(false);
  }, [item, bought]);
  useFocusEffect(
    useCallback(() => {
      getPartnerProducts();
    }, [getPartnerProducts]),
  );

  /** Lets one change of the plan run at a time. */
  const change = async (send: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    try {
      await send();
    } finally {
      isBusy.current = false;
      setLoading(false);
    }
  };

  /** Without messages it fails when the plan isn't cancelled, and leaves the rest to its caller. */
  const postCancelSignature = async (withMessages = true) => {
    if (!withMessages) {
      await giveUpSignature(userId, item.id, inputValue);
      return;
    }
    await change(async () => {
      try {
        const said = await cancelSignature(userId, item.id, inputValue);
        if (!isSignedIn(userId)) return;
        showAlert(said?.title || 'Saluvia', said?.description || 'Assinatura Cancelada com sucesso!');
        setOpenModal(false);
        navigation.navigate('SaluClubMain');
      } catch (cause) {
        if (isSignedIn(userId)) tellReason(cause, 'Houve algum erro ao Cancelar seu pedido');
      }
    });
  };

  const creditCardPayment = (card: UsedCard) =>
    change(async () => {
      if (card.id === undefined) return;
      try {
        await paySignature(userId, item.id, card.id);
        if (!isSignedIn(userId)) return;
        showAlert('Saluvia', 'Troca de forma de pagamento realizada com sucesso');
        openClubPlans(navigation);
      } catch (cause) {
        if (isSignedIn(userId)) tellReason(cause, 'Houve algum erro ao solicitar seu pedido.');
      }
    });

  return {
    partnerProduct,
    loading,
    getPartnerProducts,
    postCancelSignature,
    openModal,
    openCancelModal: () => setOpenModal(true),
    closeCancelModal: () => setOpenModal(false),
    inputValue,
    setInputValue,
    usedCard,
    openCards,
    setOpenCards,
    onPressTryAgain: () => creditCardPayment(usedCard),
    /** The card list closes. Whoever just leaves it pays nothing. */
    switchCard: (card?: SavedCard) => {
      setOpenCards(false);
      if (!card) return;
      const chosen = { id: card.id, number: card.data.display_number };
      setUsedCard(chosen);
      creditCardPayment(chosen);
    },
  };
}
