/*
 * Holds the state and the actions of the place chooser: the open view, a running request and the
 * place that waits for an answer about the cart. `selectLocation` checks a pressed place for a
 * confirmed position, then a refusal, then the cart, and ends in `confirmLocation`, which passes
 * the choice on and closes the chooser. If the cart would be lost, `askAboutCart` keeps the place
 * until `eraseCart` confirms it. Search results and the phone's position open the wizard instead.
 */
import { useRef, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { deleteAddress } from '../../../services/addresses';
import { reportError } from '../../../services/errorReport';
import { fetchPlaceDetails } from '../../../services/places';
import { Refusal } from '../../../services/replies';
import { tracker } from '../../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { PlacePrediction, SavedAddress } from '../../../types/addresses';
import { isOff, isOn } from '../../../utils/amounts';
import type { AddressSource } from '../addressWizard/addressForm';
import { refusalOf, type Visit } from '../addressWizard/savedAddress';
import { isConflict, placeOfCart, useLosesCart } from '../cartQuestion';
import { useChoosePlace } from '../shared/usePlaceChoice';
import { askLocationPermission } from './askLocationPermission';
import { deliveryDTO, type ListedPlace } from './choiceRules';
import { usePlaces } from './usePlaces';

/** `edited`: the address whose position is searched for; without it, the result becomes a new address. */
type Search = { name: 'search'; edited?: SavedAddress };
type List = { name: 'list' };
/**
 * `under` is the view that going back restores. It can't be another wizard, so wizards never
 * stack.
 */
type Wizard = { name: 'wizard'; source: AddressSource & { noLocation?: boolean }; under: List | Search };

const list: List = { name: 'list' };

/** Opens the wizard above the current view. */
const wizardFrom = (under: List | Search, source: Wizard['source']): Wizard => ({
  name: 'wizard',
  source: { editPlace: under.name === 'search' ? under.edited : undefined, ...source },
  under,
});

export function usePlaceChooser({ back, ...visit }: Visit & { back?: () => void }) {
  const dispatch = useAppDispatch();
  const choosePlace = useChoosePlace();
  const losesCart = useLosesCart();
  const userId = useAppSelector(state => state.user.id);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const cartPlace = useAppSelector(placeOfCart);
  const hasCart = useAppSelector(state => state.cart.cart.length > 0);
  const [view, setView] = useState<List | Search | Wizard>(list);
  /** A request is running, and the chooser shows the loading view. */
  const [isBusy, setBusy] = useState(false);
  const cartSheet = useRef<SheetHandle>(null);
  const optionsSheet = useRef<SheetHandle>(null);
  // The place that the cart sheet asks about. Cancelling only closes the sheet, and the next
  // question replaces the value.
  const [waiting, setWaiting] = useState<ListedPlace>();
  /** The pressed place, while a request checks whether the cart can be kept for it. */
  const pressed = useRef<ListedPlace>(undefined);
  const [optionsOf, setOptionsOf] = useState<SavedAddress>();

  // The alert about a closed store only informs, and the point is chosen all the same.
  const confirmLocation = (listed: ListedPlace) => {
    const choice = deliveryDTO(listed, visit.examId, visit.vaccineId);
    if (listed.isPickUp && isOff(listed.place.st_open)) {
      showAlert(
        'Saluvia',
        'Esta loja está fechada. O seu pedido será processado quando a loja estiver aberta.',
      );
    }
    choosePlace(choice);
    if (!listed.isPickUp) tracker('select_location', {}, { lat: choice.lat, lng: choice.lng });
    back?.();
  };

  const places = usePlaces(visit, point => confirmLocation({ isPickUp: true, place: point }));

  /** Opens the search to confirm the address's position. The wizard then saves and chooses the address, and checks the cart. */
  const confirmPosition = (address: SavedAddress) => {
    setView({ name: 'search', edited: address });
    showAlert(
      'Saluvia',
      'Precisamos que você confirme a localização do seu endereço. Fizemos isso para garantir que encontraremos o seu destino quando realizarmos a próxima entrega. Vamos lá, vai ser rápido!',
    );
    // The search focuses its field, and an iPhone would show the keyboard over the alert.
    if (Platform.OS === 'ios') setTimeout(Keyboard.dismiss, 400);
  };

  const askAboutCart = (listed: ListedPlace) => {
    setWaiting(listed);
    cartSheet.current?.open();
  };

  const selectLocation = async (listed: ListedPlace) => {
    // This check comes first because the wizard takes over from here, so none of the steps below
    // run for such an address.
    if (!listed.isPickUp && !isOn(listed.place.st_verified_location)) {
      confirmPosition(listed.place);
      return;
    }
    const refusal = !listed.isPickUp && refusalOf(listed.place, visit);
    if (refusal) return showAlert('Saluvia', refusal);
    // With an empty cart there is nothing to ask about, so the store of the search is switched at
    // once: to the point's id, or to null for an address.
    if (isConflict(cartPlace, listed.place)) {
      if (hasCart) {
        askAboutCart(listed);
        return;
      }
      if (listed.isPickUp) dispatch(SearchActions.resetPromotions());
      dispatch(SearchActions.setStore(listed.isPickUp ? listed.place.id : null));
    }
    // A falsy answer needs no request, so the place is confirmed without showing the loading view.
    const answer = losesCart(deliveryDTO(listed));
    if (answer) {
      // The object itself identifies this press: `goBack` clears the ref and another press
      // replaces it, so a late answer no longer matches.
      pressed.current = listed;
      setBusy(true);
      const isLost = await answer;
      // The user has gone back, or pressed another place, during the request.
      if (pressed.current !== listed) return;
      setBusy(false);
      if (isLost) {
        askAboutCart(listed);
        return;
      }
    }
    confirmLocation(listed);
  };

  // Relies on `askAboutCart` having set `waiting`. The cart is erased before the place is
  // confirmed, so that the new choice doesn't meet the old items.
  const eraseCart = () => {
    if (!waiting) return;
    cartSheet.current?.close();
    dispatch(CartActions.eraseCardData());
    dispatch(SearchActions.setStore(waiting.isPickUp ? waiting.place.id : null));
    confirmLocation(waiting);
  };

  // Callers must wrap this in a function: given directly as `onPress`, it would take the press
  // event for a truthy `noLocation`. Without a known position it asks for the permission, and the
  // user presses again afterwards.
  const startFromPosition = (noLocation = false) => {
    if (view.name === 'wizard') return;
    if (places.here?.lat) setView(wizardFrom(view, { userLocal: places.here, noLocation }));
    else askLocationPermission(places.readAgain);
  };

  const chooseAddress = async (prediction: PlacePrediction) => {
    if (view.name !== 'search') return;
    setBusy(true);
    try {
      // `view` is still the search from the time of the press, so comparing it with `now` by
      // identity shows whether that search is still open.
      const chosedPlace = await fetchPlaceDetails(prediction);
      // Opens nothing if the user has gone back meanwhile.
      setView(now => (now === view ? wizardFrom(view, { chosedPlace }) : now));
    } catch {
      showAlert('Saluvia', 'Não foi possível carregar este endereço. Tente novamente.');
    }
    setBusy(false);
  };

  const erase = async ({ id }: SavedAddress) => {
    optionsSheet.current?.close();
    setBusy(true);
    try {
      // The steps below run only after the deletion has succeeded; a failure leaves the list and
      // the delivery choice as they were.
      await deleteAddress(userId, id);
      showAlert('Saluvia', 'Endereço excluído com sucesso');
      places.removeAddress(id);
      // Otherwise the cart would keep delivering to an address that no longer exists.
      if (id === delivery?.address_id) dispatch(PersistedCartActions.setDelivery(null));
    } catch (cause) {
      const { message } = cause as Error;
      const isRefusal = cause instanceof Refusal;
      // A `Refusal` shows its own message, or the general text if that is empty. Other errors show
      // the general text and are reported.
      showAlert('Saluvia', (isRefusal && message) || 'Não foi possível excluir o endereço. Tente novamente.');
      if (!isRefusal) reportError('Erro ao excluir endereço', cause);
    }
    setBusy(false);
  };

  const edit = (address: SavedAddress) => {
    optionsSheet.current?.close();
    // An unconfirmed address goes through the search first, and `wizardFrom` then carries it along
    // as `editPlace`.
    if (isOn(address.st_verified_location)) setView(wizardFrom(list, { editPlace: address }));
    else setView({ name: 'search', edited: address });
  };

  /** For the phone's back button, which leaves the wizard from any step. */
  const goBack = () => {
    // The loading view must be ended here, because an outdated check in `selectLocation` returns
    // before its own `setBusy(false)`.
    setBusy(false);
    pressed.current = undefined;
    // From a wizard above the search, the first call shows the search, the second the list, and
    // the third calls `back`.
    if (view.name === 'list') back?.();
    else setView(view.name === 'wizard' ? view.under : list);
  };

  // `places` is spread first so that `isLoading` below replaces its own. Loading places counts
  // only in the list and doesn't hide the search.
  return {
    ...places,
    view,
    isLoading: isBusy || (view.name === 'list' && places.isLoading),
    goBack,
    selectLocation,
    cartSheet,
    eraseCart,
    openSearch: () => setView({ name: 'search' }),
    chooseAddress,
    startFromPosition,
    showList: () => setView(list),
    /** Called after an address was saved without being chosen. */
    cancelSelectNewPlace: () => {
      // Changes the view only if the wizard is still open, but the addresses are reloaded in
      // either case.
      setView(now => (now.name === 'wizard' ? list : now));
      places.loadAddresses();
    },
    optionsSheet,
    optionsOf,
    openOptions: (address: SavedAddress) => {
      // Set before opening, so that the sheet gets the address whose button was pressed.
      setOptionsOf(address);
      optionsSheet.current?.open();
    },
    edit,
    erase,
  };
}
