import { useEffect } from 'react';
import { Text, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { DeliveryType } from '../../../types/delivery';
import { isOn, readAmount } from '../../../utils/amounts';
import { Item } from '../delivery/Item';

type Props = {
  data?: DeliveryType[] | null;
  /** The options of a compounded medicine, which suit every cart. */
  isCompounded?: boolean;
  selected?: DeliveryType | null;
  title?: string;
  onSelect?: (type: DeliveryType) => void;
};

/** The ways of delivery to choose from. */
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
 * Where a delivery can become free, the subsidy pays for one only if the user says so. A later choice of the user
 * stays until the minimum changes.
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
