import { useEffect, useEffectEvent, useState } from 'react';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { MapMarkerIcon } from '../../../components/illustrations/MapMarkerIcon';
import { Explanation } from '../../../components/texts/Explanation';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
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

type Props = {
  /** Gets the opener of the place chooser once. */
  chooseLocation?: (open: (isOpen: boolean) => void) => void;
  store?: Partial<StoreInfo>;
  isCompounded?: boolean;
  /** False leaves out the ways of delivery. */
  showItems?: boolean;
  /** A visit at home, which has a place and no way of delivery. */
  exam?: boolean;
  examId?: Numeric;
  vaccine?: boolean;
  vaccineId?: Numeric;
};

/** Where an order goes, and how. */
export function DeliveryPlaceBox({
  chooseLocation,
  store,
  isCompounded = false,
  showItems = true,
  ...visit
}: Props) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(state => state.cart);
  const user = useAppSelector(state => state.user);
  const { delivery, my_card: payment } = useAppSelector(state => state.persistedCart);
  const [isChoosing, setChoosing] = useState(false);
  const [warning, setWarning] = useState<string | string[] | null>(null);
  const isVisit = Boolean(visit.exam || visit.vaccine);

  const handOver = useEffectEvent(() => chooseLocation?.(setChoosing));
  useEffect(() => handOver(), []);

  const onPressDeliveryType = (type: DeliveryType) => {
    const obstacle = warningAgainst(type, cart);
    if (obstacle) return setWarning(obstacle);
    const companyPays = isOn(user.st_company_delivery_fee);
    dispatch(CartActions.setDeliveryType(companyPays ? paidByCompany(type) : type));
  };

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
        {feePaidApart({ user, payment, ...cart }) > 0 && <DeliveryPaymentSelect />}
        {showItems && (
          <>
            <Text my="10px">Selecione o tipo de entrega</Text>
            {!isVisit && (
              <DeliveryTypeList
                title=""
                isCompounded={isCompounded}
                {...(isCompounded
                  ? {
                      data: cart.compoundedDeliveryTypeItems,
                      selected: cart.compoundedDeliveryType,
                      onSelect: type => dispatch(CartActions.setCompoundedDeliveryType(type)),
                    }
                  : {
                      data: cart.sections[cart.sectionIndex]?.delivery_types,
                      selected: cart.deliveryType,
                      onSelect: onPressDeliveryType,
                    })}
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
}
