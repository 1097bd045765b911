/*
 * Drives the form for a compounded medicine, from the chosen delivery place to the placed order.
 * `usePlace` follows the delivery place, has its delivery options and store settings loaded, and
 * says through `obstacleOf` what still blocks the request. A purchase first passes `obstacleOf`,
 * then `send` runs under a shared key: it settles the store, sends and checks the prescriptions,
 * orders with `buy` and moves on to the orders. The prescriptions are held in state for rendering
 * and in a ref for the asynchronous steps.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { busyText, runAlone, useUnderWay } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { fetchStoreInfo } from '../../../services/pharmacyStores';
import { tellFailure } from '../../../services/replies';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { CartItem, PrescriptionFile } from '../../../types/cart';
import { DUPLICATE } from '../../../types/checkout';
import type { AppNavigation } from '../../../types/navigation';
import type { StoreInfo } from '../../../types/store';
import { openInTab } from '../../../utils/openInTab';
import { samePlace } from '../../../utils/samePlace';
import { settings } from '../../../utils/settings';
import { useLoad } from '../../../utils/useLoad';
import { buy } from '../../cart/shared/buy';
import { sendAndCheck } from '../../prescriptions/shared/sendAndCheck';

/** Only one request is sent at a time, even if the user leaves the form and opens it again. */
const REQUEST = 'compounded request';

/** Stands for the medicine, which has neither name nor price yet. */
const placeholder = {
  ia: settings.PRODUCTION === 'false' ? '155740' : '164966',
  ean: '9000000000011',
  qtd: 1,
  usedValue: 0,
  realValue: 0,
  st_personal: 0,
  st_brinde: 0,
};

const noPartner =
  'Este local de entrega não possui parceiro com venda de manipulados. Por favor, selecione outro local de entrega';

/** The form that requests a compounded medicine: its prescriptions, its note, and sending them. */
export function useCompoundedPurchase({ navigation }: { navigation: AppNavigation }) {
  const user = useAppSelector(state => state.user);
  const payment = useAppSelector(state => state.persistedCart.my_card);
  const installments = useAppSelector(state => state.cart.installments);
  const [prescriptions, setPrescriptions] = useState<PrescriptionFile[]>([]);
  const [note, setNote] = useState('');
  // The progress is looked up by the shared key and not kept in this hook, so a form opened again
  // while a request runs shows it as loading too.
  const phase = useUnderWay(REQUEST);
  const [fault, setFault] = useState<'sizeError' | 'genericError'>();
  const { delivery, deliveryType, obstacleOf, isLoading, findStore } = usePlace();

  // `send` outlives the render it was started in, so it reads the list from this ref. The state
  // variable would still hold that render's list after `sendAndCheck` has changed it.
  const files = useRef(prescriptions);
  // Applies a change to the newest list and then copies the result to the state. Changes in a row
  // build on one another: from [a], adding b and then removing a gives [b], even before React
  // renders again.
  const changeFiles = (change: (list: PrescriptionFile[]) => PrescriptionFile[]) => {
    files.current = change(files.current);
    setPrescriptions(files.current);
  };

  const send = async () => {
    // Comes first because the order needs a store. `findStore` tells the user about a failure
    // itself, so nothing more is shown here.
    const store = await findStore();
    if (!store || !delivery) return;
    const result = await sendAndCheck(files.current, changeFiles);
    if (result === 'sizeError' || result === 'genericError') return setFault(result);
    if (result !== 'passed') return;
    const orderId = await buy({
      cart: [placeholder as unknown as CartItem],
      user,
      payment,
      delivery,
      totalPrice: 0,
      prescriptions: { list: files.current },
      store,
      tax: 0,
      fee_percent: 0,
      juros: 0,
      parc: installments,
      deliveryType,
      request_type: 'manipulado',
      obs: note,
      checkLab: 1,
    });
    if (!orderId) return;
    setNote('');
    // Sending takes a while, and the user may have moved to another screen meanwhile. An alert
    // then replaces the navigation, which would pull them away from it.
    if (!navigation.isFocused()) {
      showAlert('Saluvia', 'O seu pedido de manipulado foi enviado. Acompanhe-o em "Pedidos".');
      return;
    }
    const params = { purchaseId: orderId, economy: 0, total: 0 };
    if (orderId === DUPLICATE) navigation.navigate('Orders', { screen: 'UserMyPurchases', params });
    else openInTab(navigation, 'Orders', 'UserDrugstorsStatus', params);
  };

  const makePurchase = () => {
    const obstacle = obstacleOf(files.current);
    if (obstacle) return showAlert('Atenção!', obstacle);
    return runAlone(REQUEST, send);
  };

  return {
    prescriptions,
    addPrescriptions: (added: PrescriptionFile[]) => changeFiles(list => [...list, ...added]),
    removePrescription: ({ id }: PrescriptionFile) =>
      changeFiles(list => list.filter(file => file.id !== id)),
    note,
    setNote,
    loading: isLoading || phase !== undefined,
    waiting: phase && (busyText(phase) ?? 'Aguarde enquanto realizamos seu pedido'),
    makePurchase,
    fault,
    closeFault: () => setFault(undefined),
    userName: user.nm,
  };
}

/** The delivery place, the pharmacy that gets the request, and the type of delivery. */
function usePlace() {
  const dispatch = useAppDispatch();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const { compoundedDeliveryType, compoundedDeliveryTypeItems, compoundedPlace, sectionError } =
    useAppSelector(state => state.cart);
  const { store: storeId, storePlace, noStore } = useAppSelector(state => state.promotionsSearch);
  const { value, isLoading, reload } = useLoad(async () => {
    if (!delivery || !storeId) return undefined;
    try {
      return { storeId, store: await fetchStoreInfo(storeId) };
    } catch (cause) {
      reportError('Erro carregar loja no manipulação de remédio', cause);
      throw cause;
    }
  }, storeId);
  useEffect(() => {
    // A missing `st_open` counts as open; 0 and '0' both count as closed. The alert informs the
    // user and doesn't block the request.
    if (value && Number(value.store.st_open ?? 1) === 0) {
      showAlert(
        'Saluvia',
        'Esta loja está fechada. O seu pedido será processado quando a loja estiver aberta.',
      );
    }
  }, [value]);

  // The options in the cart may still be those of an earlier place, so they count only if
  // `compoundedPlace` matches the current one.
  const hasOwnOptions = samePlace(compoundedPlace, delivery);
  const isSettled = hasOwnOptions && (noStore || samePlace(storePlace, delivery));

  /** The settings of the place's store. Loads them again if that failed before. */
  const findStore = async (): Promise<StoreInfo | undefined> => {
    // After a change of store `value` may still hold the former one. Comparing the ids keeps an
    // order from being sent with another store's settings.
    const found = value?.storeId === storeId ? value : await reload();
    if (!found) tellFailure(undefined);
    return found?.store;
  };

  const loadOptions = () => {
    if (delivery && !hasOwnOptions) dispatch(CartActions.getCompoundedDeliveryType());
  };
  /** Looks for the store again if there was none, because that is also noted if the request for it has failed. */
  const retryStore = () => {
    if (!delivery || !noStore) return;
    // Cleared before the search starts again. Otherwise `noStore` would keep `isSettled` true, and
    // `obstacleOf` would go on reporting that there is no partner.
    dispatch(SearchActions.setNoStores(false));
    dispatch(PersistedCartActions.setDelivery(delivery));
  };
  const onPlace = useEffectEvent(() => {
    loadOptions();
    retryStore();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place has other options
  useEffect(() => onPlace(), [delivery]);

  /** Why the request can't be sent, as a text for the user. */
  const obstacleOf = (files: PrescriptionFile[]): string | undefined => {
    if (delivery && !isSettled) {
      // Loads the place's pharmacies and delivery options again if that failed.
      if (sectionError) dispatch(PersistedCartActions.setDelivery(delivery));
      loadOptions();
      return 'Ainda estamos verificando a entrega neste local. Aguarde um instante e tente novamente';
    }
    // Reached only with a settled place, so an empty list means that the place has no options, not
    // that they are still loading.
    if (delivery && (!compoundedDeliveryTypeItems.length || noStore)) {
      retryStore();
      return noPartner;
    }
    // The two checks above are skipped without a place, so a user who has none hears about the
    // delivery type and the prescriptions first.
    if (!compoundedDeliveryType) return 'Por favor, selecione uma forma de entrega';
    if (!files.length) return 'Pedidos manipulados exigem receita';
    if (!delivery) return 'É necessário um endereço selecionado';
  };

  return { delivery, deliveryType: compoundedDeliveryType, obstacleOf, isLoading, findStore };
}
