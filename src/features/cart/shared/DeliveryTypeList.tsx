/*
 * Lists delivery types as selectable items and reports a press to the caller, which owns the
 * selection.
 */
import { Text, View } from '../../../components/uiKit';
import type { DeliveryType } from '../../../types/delivery';
import { Item } from '../delivery/Item';

type Props = {
  data?: DeliveryType[] | null;
  /** Delivery types of a compounded medicine, which are offered whatever is in the cart. */
  isCompounded?: boolean;
  /**
   * Compared by id, because the stored choice may be a copy with another fee than the entry in
   * `data`.
   */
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
  // Null, undefined and an empty list all draw nothing, not even the title.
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
