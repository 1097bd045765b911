import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { busyText, useUnderWay } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { Refusal, tellFailure } from '../../../services/replies';
import type { RootState } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { AddressSaveRequest } from '../../../types/addresses';
import type { DeliveryChoice } from '../../../types/delivery';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { isConflict, placeOfCart, useLosesCart } from '../cartQuestion';
import { useChoosePlace } from '../shared/usePlaceChoice';
import { useAddressContext } from './AddressFormContext';
import { openForm } from './addressForm';
import { refusalOf, savedChoice, saveRequest, type Visit } from './savedAddress';
import { forgetPlace, savingOf, sendAddress } from './sendAddress';

export type WizardExits = {
  /** Closes the chooser; missing if the root navigator replaces it by itself. */
  back?: () => void;
  /** Leaves the wizard. */
  goBackOnCreateAddress: () => void;
  /** Leaves the wizard for the list, which reloads to show an address that was saved but not chosen. */
  cancelSelect: () => void;
};

function fail(cause: unknown) {
  if (!(cause instanceof Refusal)) reportError('Erro ao criar endereço', cause);
  tellFailure(cause);
}

/** Saves the form's address and makes it the delivery place, unless the visit isn't possible there or the user keeps the cart. */
export function useSaveAddress({ back, goBackOnCreateAddress, cancelSelect, ...visit }: WizardExits & Visit) {
  const form = useAddressContext();
  const choosePlace = useChoosePlace();
  const losesCart = useLosesCart();
  const { dispatch, getState } = useStore<RootState>();
  const sheet = useRef<SheetHandle>(null);
  const [isRunning, run] = useOneAtATime();
  const phase = useUnderWay(savingOf(form.edit?.id));
  /** Set while the user decides about the cart: the new place, and the request to repeat its change if that was undone. */
  const [waiting, setWaiting] = useState<{ place: DeliveryChoice; change?: AddressSaveRequest }>();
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
   * Undoes the change of the address if it is the current delivery place, and returns whether it did. Orders send only the
   * address's id, so they would otherwise go to the new street although the user hasn't chosen it.
   */
  const restorePlace = async () => {
    const { persistedCart, user } = getState();
    const { edit } = form;
    if (!edit || edit.id !== persistedCart.delivery?.address_id) return false;
    const before = openForm({ editPlace: edit }, user);
    const city = { value: edit.city_id, name: edit.city_name };
    try {
      await sendAddress(saveRequest({ ...before, cityObj: city }, edit.id, user.id, visit));
    } catch (cause) {
      forgetPlace(edit.id);
      throw cause;
    }
    return true;
  };

  const trySaving = async (addressName: string) => {
    const named = { ...form, addressName };
    const request = saveRequest(named, form.edit?.id ?? null, getState().user.id, visit);
    const reply = await sendAddress(request, form.hasSent);
    if (!reply) return;
    const place = savedChoice(named, reply);
    const state = getState();
    const isOther = isConflict(placeOfCart(state), place);
    const refusal = refusalOf(reply, visit);
    if (refusal) showAlert('Saluvia', refusal);
    const mustAsk = !refusal && state.cart.cart.length > 0 && (isOther || (await losesCart(place)));
    // The user may have gone back while the address was being saved.
    const isRestored = (refusal || mustAsk || !isOpen.current) && (await restorePlace());
    if (refusal || !isOpen.current) {
      cancelSelect();
      return;
    }
    if (mustAsk) {
      setWaiting({ place, change: isRestored ? request : undefined });
      sheet.current?.open();
      return;
    }
    choosePlace(place);
    if (isOther) dispatch(SearchActions.setStore(null));
    leave();
  };
  const save = (addressName: string) => run(() => trySaving(addressName).catch(fail));

  const tryErasing = async () => {
    if (!waiting) return;
    if (waiting.change && !(await sendAddress(waiting.change))) return;
    choosePlace(waiting.place);
    dispatch(CartActions.eraseCardData());
    dispatch(SearchActions.setStore(null));
    leave();
  };
  const eraseCart = () => {
    sheet.current?.close();
    run(() => tryErasing().catch(fail));
  };

  const cancel = () => {
    sheet.current?.close();
    cancelSelect();
  };

  return {
    isSaving: isRunning || phase !== undefined,
    waitingText: busyText(phase),
    save,
    sheet,
    eraseCart,
    cancel,
  };
}
