import { useEffect } from 'react';
import { Text, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { DeliveryType } from '../../../types/delivery';
import { isOn, readAmount } from '../../../utils/amounts';
import { Item } from '../delivery/Item';

type Props = {
  data?: DeliveryType[] | null;
  /** Delivery types of a compounded medicine, which are offered whatever is in the cart. */
  isCompounded?: boolean;
  selected?: DeliveryType | null;
  title?: string;
  onSelect?: (type: DeliveryType) => void;
};

export function DeliveryTypeList({
  data,
  isCompounded = false,
  selected,
  title = 'Opções de entrega',
  onSelect = () => undefined,
}: Props) {
  useSubsidyDefault(data ?? []);
  if (!data?.length) return null;
  return (
    <View>
      {!!title && <Text bold>{title}</Text>}
      {data.map(type => (
        <Item
          key={type.id}
          item={type}
          selected={type.id === selected?.id}
          isCompounded={isCompounded}
          onSelect={onSelect}
        />
      ))}
    </View>
  );
}

/**
 * Turns off the subsidy for the delivery fee where delivery can become free. The user can turn it on again, which holds
 * until an amount for free delivery changes.
 */
function useSubsidyDefault(types: DeliveryType[]) {
  const dispatch = useAppDispatch();
  const companyPays = useAppSelector(state => isOn(state.user.st_company_delivery_fee));
  const minimums = types.map(type => readAmount(type.vl_min_amount_free_shipping)).filter(Boolean);
  const key = companyPays ? '' : minimums.join();
  useEffect(() => {
    if (key) dispatch(PersistedCartActions.setSubsidyForDelivery(false));
  }, [key, dispatch]);
}
