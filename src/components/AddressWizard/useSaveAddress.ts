import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '../../platform/alert';
import { saveAddress } from '../../services/addresses';
import { ErrorHandling } from '../../services/errorReport';
import type { RootState } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as SearchActions } from '../../store/promotionsSearch';
import type { DeliveryChoice } from '../../types/delivery';
import type { SheetHandle } from '../BottomSheet';
import { useChoosePlace, useLosesCart } from '../usePlaceChoice';
import { useAddressContext } from './AddressFormContext';
import { openForm } from './addressForm';
import { refusalOf, savedChoice, saveRequest, type Visit } from './savedAddress';

export type WizardExits = {
  /** Closes the chooser; absent where the root navigator replaces it. */
  back?: () => void;
  /** Leaves the wizard. */
  goBackOnCreateAddress: () => void;
  /** Leaves the wizard for the list, which then holds an address that was saved but not chosen. */
  cancelSelect: () => void;
};

const report = (cause: unknown) =>
  ErrorHandling('Erro ao criar endereço', (cause as Error).message, (cause as Error).stack);

/** Saves the address of the form and sends the orders there, unless the cart or the visit is against it. */
export function useSaveAddress({ back, goBackOnCreateAddress, cancelSelect, ...visit }: WizardExits & Visit) {
  const form = useAddressContext();
  const choosePlace = useChoosePlace();
  const losesCart = useLosesCart();
  const { dispatch, getState } = useStore<RootState>();
  const sheet = useRef<SheetHandle>(null);
  const [isSaving, setSaving] = useState(false);
  /** The new place, while the user decides about the cart. */
  const [waiting, setWaiting] = useState<DeliveryChoice>();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const leave = () => {
    back?.();
    goBackOnCreateAddress();
  };

  /**
   * Orders keep going to the place that was chosen before. When that is the address just changed, it gets its
   * earlier data back: an order names it by its id, and would follow it to the new street.
   */
  const keepPlace = async () => {
    const { persistedCart, user } = getState();
    const { edit } = form;
    if (edit && edit.id === persistedCart.delivery?.address_id) {
      const before = openForm({ editPlace: edit }, user);
      const city = { value: edit.city_id, name: edit.city_name };
      await saveAddress(saveRequest({ ...before, cityObj: city }, edit.id, user.id, visit));
    }
    cancelSelect();
  };

  const save = async (addressName: string) => {
    const named = { ...form, addressName };
    setSaving(true);
    try {
      const reply = await saveAddress(saveRequest(named, form.edit?.id ?? null, getState().user.id, visit));
      if (reply.st !== 0) {
        showAlert('Saluvia', reply.ms);
        return;
      }
      const place = savedChoice(named, reply);
      const { cart, persistedCart } = getState();
      const changesPartner = !!persistedCart.delivery && persistedCart.delivery.pid !== place.pid;
      const refusal = refusalOf(reply, visit);
      if (refusal) showAlert('Saluvia', refusal);
      const mustAsk = !refusal && cart.cart.length > 0 && (changesPartner || (await losesCart(place)));
      // The user may have gone back while the address was being saved.
      if (refusal || !isOpen.current) {
        await keepPlace();
        return;
      }
      if (mustAsk) {
        setWaiting(place);
        sheet.current?.open();
        return;
      }
      choosePlace(place);
      if (changesPartner) dispatch(SearchActions.setStore(null));
      leave();
    } catch (cause) {
      report(cause);
    } finally {
      setSaving(false);
    }
  };

  const eraseCart = () => {
    if (!waiting) return;
    choosePlace(waiting);
    dispatch(CartActions.eraseCardData());
    dispatch(SearchActions.setStore(null));
    leave();
  };

  const cancel = async () => {
    sheet.current?.close();
    setSaving(true);
    await keepPlace().catch(report);
    setSaving(false);
  };

  return { isSaving, save, sheet, eraseCart, cancel };
}
