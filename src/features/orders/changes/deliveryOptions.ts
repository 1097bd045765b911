import { paidByCompany } from '../../../store/cartRules/deliveryFee';
import type { DeliveryType } from '../../../types/delivery';
import type { DeliveryMode } from '../../../types/navigation';
import { weekDay } from '../../../utils/dates';

export type DeliveryOption = DeliveryType & { dt_delivery?: string; no_delivery_type?: string };

/** A quote's own modes have a date. The place's modes, used for a quote without any, have a ready text instead. */
const optionOf = ({ nu_value, dt_delivery, ...mode }: DeliveryMode): DeliveryOption =>
  dt_delivery
    ? {
        id: mode.id,
        dt_delivery,
        ds_delivery_time: weekDay(dt_delivery),
        no_delivery_type: 'Previsão de entrega',
        delivery_fee: nu_value,
      }
    : {
        id: mode.id,
        delivery_id: mode.delivery_id,
        ds_delivery_time: mode.ds_delivery_time,
        no_delivery_group_app: mode.no_delivery_group_app,
        delivery_fee: mode.delivery_fee ?? nu_value,
      };

/** The earliest first; free of charge if the user's company pays all deliveries. */
export const deliveryOptions = (
  modes: DeliveryMode[] | null | undefined,
  companyPays: boolean,
): DeliveryOption[] =>
  [...(modes ?? [])]
    .sort((a, b) => {
      const [one, other] = [a.dt_delivery ?? '', b.dt_delivery ?? ''];
      return one < other ? -1 : Number(one > other);
    })
    .map(optionOf)
    .map(option => (companyPays ? paidByCompany(option) : option));
