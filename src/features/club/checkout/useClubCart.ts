/*
 * Drives the cart in which the pets' plans are signed. A press checks card and user, builds an
 * order for each pet, and awaits signPlans. The results are then told, and the pets still without
 * a plan stay listed for another attempt; once there are none, the flow ends in the plans. The
 * signUp object carries the record of signed pets from one attempt to the next.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { useUnderWay } from '../../../services/changes';
import { useAppSelector } from '../../../store';
import type { CartItem } from '../../../types/cart';
import type { ClubPet } from '../../../types/clubSignUp';
import type { ClubCartParams } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { locationInfo } from '../place';
import { SIGN_UP, signPlans } from '../planChanges';
import { billingMessage } from '../planRules';
import { useEndInPlans } from '../useEndInPlans';
import { petOrder } from './petOrder';
import { NOT_ORDERED, tellSignings } from './tellSignings';

/**
 * Fills only the fields set here, hence the cast. The price is read into a number so that the
 * total can be summed.
 */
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

/** The cart with one plan for each pet; all of them are signed together. */
export function useClubCart({ sendData, signUp }: ClubCartParams) {
  const navigation = useNavigation();
  const endInPlans = useEndInPlans();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const user = useAppSelector(state => state.user);
  const card = useAppSelector(state => state.persistedCart.my_card);
  /** Also set while the orders of another form are under way. */
  const phase = useUnderWay(SIGN_UP);
  /** Returns the pets that don't have a plan yet; only these are listed and charged. */
  const findOpen = () => sendData.pets.filter(({ id }) => !signUp.signed.has(id));
  // The function itself is passed, so it runs on the first render only. A change in signUp.signed
  // causes no render, so the list has to be updated through setPets.
  const [pets, setPets] = useState(findOpen);
  const cartItems = pets.map(lineOf);

  const sendBoughtPlan = async () => {
    // The card's data only has to be present; an empty object passes.
    if (!card?.data) return showAlert('Atenção!', 'Selecione um cartão de crédito!');
    const { id, cp } = user;
    if (!cp) return showAlert('Saluvia', NOT_ORDERED);
    const purchase = { user: { id, cp }, card, sendData, delivery };
    const signings = await signPlans(
      signUp,
      sendData.pets.map(pet => ({ id: pet.id, name: pet.name, order: petOrder(pet, purchase) })),
    );
    // This value replaces the list of results, so there is nothing to tell and the cart stays as
    // it is.
    if (signings === 'running') return;
    tellSignings(signings);
    // Read after the orders, when signUp.signed is up to date. With plans of 30 and 40 and only
    // the first signed, one line stays and the total falls from 70 to 40.
    const open = findOpen();
    if (open.length) setPets(open);
    else endInPlans('Assinatura realizada com sucesso!');
  };

  return {
    cartItems,
    total: cartItems.reduce((sum, { usedValue = 0 }) => sum + usedValue, 0),
    messageDate: billingMessage(),
    phase,
    sendBoughtPlan,
    goBackPage: () => navigation.goBack(),
  };
}
