/*
 * Shows the delivery place and the delivery types of an order, and writes the chosen type to the
 * cart state. The place itself is read from the persisted cart and chosen in `ChooseLocation`,
 * which this box only opens and closes. Ordinary and compounded orders have separate lists and
 * separate choices in the state, and `isCompounded` has to pick the same side for the list, the
 * selection and the handler. A refused type leads to a warning dialog instead of a change.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { MapMarkerIcon } from '../../../components/illustrations/MapMarkerIcon';
import { Explanation } from '../../../components/texts/Explanation';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { paidByCompany } from '../../../store/cartRules/deliveryFee';
import { feePaidApart } from '../../../store/cartRules/payment';
import type { DeliveryType } from '../../../types/delivery';
import type { StoreInfo } from '../../../types/store';
import type { Numeric } from '../../../types/values';
import { isOn } from '../../../utils/amounts';
import { DeliveryPaymentSelect } from '../../payment/shared/DeliveryPaymentSelect';
import { ChooseLocation } from '../../places/shared/ChooseLocation';
import { warningAgainst } from '../delivery/deliveryTypeRules';
import { CardView, TitleBig } from './cartStyles';
import { DeliveryTypeList } from './DeliveryTypeList';

/**
 * The four exam and vaccine properties are collected as `visit` and handed on to the place
 * chooser. Here they only change the title and remove the list of types.
 */
type Props = {
  /** Called once, with the function that opens the place chooser. */
  chooseLocation?: (open: (isOpen: boolean) => void) => void;
  /**
   * Only `tx_alert_locker` is read here; when it is missing or empty, no notice is shown.
   */
  store?: Partial<StoreInfo>;
  isCompounded?: boolean;
  /** False hides the delivery types. */
  showItems?: boolean;
  /** `exam` and `vaccine` stand for a visit at home, which has an address but no delivery type. */
  exam?: boolean;
  examId?: Numeric;
  vaccine?: boolean;
  vaccineId?: Numeric;
};

/** Shows and changes an order's delivery place and delivery type. */
export const DeliveryPlaceBox = memo(function DeliveryPlaceBox({
  chooseLocation,
  store,
  isCompounded = false,
  showItems = true,
  ...visit
}: Props) {
  const dispatch = useAppDispatch();
  // The press handler needs the whole cart and user, but only at the moment of the press. Reading
  // them through `getState` gives the current values without rendering the box again on each
  // change.
  const { getState } = useAppStore();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  // The selector returns a yes or no and not the amount, so a fee that changes from 5 to 9.90
  // causes no new render through it; only passing 0 does.
  const isFeeApart = useAppSelector(
    ({ cart, user, persistedCart }) => feePaidApart({ ...cart, user, payment: persistedCart.my_card }) > 0,
  );
  const [isChoosing, setChoosing] = useState(false);
  // Null means that the dialog is closed. Both ways of closing it must set null again, because its
  // visibility depends on nothing else.
  const [warning, setWarning] = useState<string | string[] | null>(null);
  const isVisit = Boolean(visit.exam || visit.vaccine);

  // Undefined while there is no section at `sectionIndex`; the list then draws nothing.
  const types = useAppSelector(({ cart }) =>
    isCompounded ? cart.compoundedDeliveryTypeItems : cart.sections[cart.sectionIndex]?.delivery_types,
  );
  // For an ordinary order this can be the copy made by `paidByCompany` and not the object from the
  // list, so the two are to be compared by id.
  const selected = useAppSelector(({ cart }) =>
    isCompounded ? cart.compoundedDeliveryType : cart.deliveryType,
  );

  // The effect runs after the first render only, and the effect event lets it use `chooseLocation`
  // without naming it as a dependency. A caller that passes a new function on each render is
  // therefore not called again.
  const handOver = useEffectEvent(() => chooseLocation?.(setChoosing));
  useEffect(() => handOver(), []);

  // The check against the cart comes first, so a refused type leaves the earlier choice as it was.
  // When the company pays, the type is stored in changed form: a fee of 9.90 becomes a
  // `delivery_fee` of 0 with 9.90 in `vl_company_delivery_fee`. The conversion starts from the
  // type in the list, not from the stored choice, so pressing again gives the same result.
  const onPressDeliveryType = (type: DeliveryType) => {
    const { cart, user } = getState();
    const obstacle = warningAgainst(type, cart);
    if (obstacle) return setWarning(obstacle);
    const companyPays = isOn(user.st_company_delivery_fee);
    dispatch(CartActions.setDeliveryType(companyPays ? paidByCompany(type) : type));
  };

  // Compounded types are stored as they are, without the check against the cart and without moving
  // the fee to the company.
  const onPressCompounded = (type: DeliveryType) => dispatch(CartActions.setCompoundedDeliveryType(type));

  return (
    <View>
      <TitleBig accessibilityRole="header">{isVisit ? 'Endereço' : 'Entrega'}</TitleBig>
      <View mx="20px">
        <CardView>
          <TouchableOpacity
            row
            gap={10}
            alignItems="center"
            accessibilityHint="Abre a escolha do local"
            onPress={() => setChoosing(true)}
          >
            <MapMarkerIcon />
            <View flex={1}>
              <Text bold numberOfLines={delivery?.address ? 2 : 3}>
                {delivery?.local ?? 'Escolha onde receber'}
              </Text>
              {!!delivery?.address && <Text numberOfLines={2}>{delivery.address}</Text>}
            </View>
            <ArrowButton size={14} />
          </TouchableOpacity>
        </CardView>
        {!!store?.tx_alert_locker && (
          <Explanation
            title="Aviso sobre smart lockers!"
            description={store.tx_alert_locker}
            bg={appTheme.white}
          />
        )}
        {isFeeApart && <DeliveryPaymentSelect />}
        {showItems && (
          <>
            <Text my="10px">Selecione o tipo de entrega</Text>
            {!isVisit && (
              <DeliveryTypeList
                title=""
                isCompounded={isCompounded}
                data={types}
                selected={selected}
                onSelect={isCompounded ? onPressCompounded : onPressDeliveryType}
              />
            )}
          </>
        )}
      </View>
      <ChooseLocation modal open={isChoosing} back={() => setChoosing(false)} {...visit} />
      <WarningModal
        open={warning !== null}
        title="Aviso!"
        description={warning ?? ''}
        onCancel={() => setWarning(null)}
        onCancelText="Ok"
        closeOnPressMask
        closeOnPressBack
        closeOnDragDown
        dragFromTopOnly
        onClose={() => setWarning(null)}
      />
    </View>
  );
});
