import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { Refusal, tellReason } from '../../../services/replies';
import { useAppSelector } from '../../../store';
import { isSignedIn } from '../../../store/isSignedIn';
import type { CartItem } from '../../../types/cart';
import type { ClubPet } from '../../../types/clubSignUp';
import type { ClubCartParams } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { openClubPlans } from '../../home/shared/openers';
import { locationInfo } from '../place';
import { billingMessage } from '../planRules';
import { signPlans, waitForOtherForm } from '../signPlans';
import { useClubPlace } from '../useClubPlace';
import { petOrder } from './petOrder';

const NOT_ORDERED = 'Houve algum erro ao solicitar seu pedido.';

const lineOf = ({ id, name, plan }: ClubPet) =>
  ({
    id,
    image: plan.imgUrl,
    nm: name,
    usedValue: readAmount(plan.price),
    ap: plan.name,
    fab: locationInfo(plan),
    qtd: 1,
  }) as CartItem;

/** One plan for each pet, all signed at once. */
export function useClubCart({ sendData, signUp }: ClubCartParams) {
  const navigation = useNavigation();
  const { uf, cityId, location } = useClubPlace();
  const user = useAppSelector(state => state.user);
  const card = useAppSelector(state => state.persistedCart.my_card);
  const [loading, setLoading] = useState(false);
  /** Whoever has a plan by now isn't charged again, and leaves the list. */
  const findOpen = () => sendData.pets.filter(({ id }) => !signUp.accepted.has(id));
  const [pets, setPets] = useState(findOpen);
  const cartItems = pets.map(lineOf);

  const sendBoughtPlan = async () => {
    if (loading) return;
    if (!card?.data) return showAlert('Atenção!', 'Selecione um cartão de crédito!');
    const { id, cp } = user;
    if (!cp) return showAlert('Saluvia', NOT_ORDERED);
    setLoading(true);
    if (await waitForOtherForm(signUp, id)) return setLoading(false);
    const purchase = { user: { id, cp }, card, sendData, place: { uf, cityId }, delivery: location };
    try {
      const failed = await signPlans(
        signUp,
        id,
        sendData.pets.map(pet => ({ id: pet.id, name: pet.name, order: petOrder(pet, purchase) })),
      );
      if (!isSignedIn(id)) return;
      if (!failed.length) openClubPlans(navigation);
      else if (failed.length === pets.length && !failed.some(({ cause }) => cause instanceof Refusal)) {
        tellReason(failed[0].cause, NOT_ORDERED);
      } else {
        const names = failed.map(({ name }) => name).join(', ');
        showAlert(
          'Saluvia',
          `Houve algum erro ao solicitar seu pedido dos seguintes pets: ${names}. Considere remover os pets sem erro antes de tentar novamente`,
        );
        setPets(findOpen);
      }
    } catch (cause) {
      if (isSignedIn(id)) tellReason(cause, NOT_ORDERED);
    }
    setLoading(false);
  };

  return {
    cartItems,
    total: cartItems.reduce((sum, { usedValue = 0 }) => sum + usedValue, 0),
    messageDate: billingMessage(),
    loading,
    sendBoughtPlan,
    goBackPage: () => navigation.goBack(),
  };
}
