/*
 * Lists the amounts and delivery details of a changed order or a quote, ending with the total. The
 * rows come from three sources: the navigation parameters, the order's negotiation data and the
 * computed totals. Just the earlier value and the difference are worked out here.
 */
import { View } from '../../../components/uiKit';
import type { OrderTotals } from '../../../types/checkout';
import type { NegotiationParams } from '../../../types/navigation';
import type { NegotiationInfo } from '../../../types/orders';
import { readAmount, roundToCents } from '../../../utils/amounts';
import { readableDate } from '../../../utils/dates';
import { PriceRow } from '../../payment/shared/PriceRow';

type Props = { params: NegotiationParams; info: NegotiationInfo; totals: OrderTotals };

/** What the order costs now, and what it cost before. */
export function ValueRows({ params, info, totals }: Props) {
  const { isManipulate, prescription_recall_date, ds_delivery_date, deliveryType } = params;
  // The service fee is added because `totals.total` contains it too. Without a prior value the
  // result stays falsy, so the fee alone is never shown as the earlier price.
  const before = readAmount(info.prior_value) && readAmount(info.prior_value) + totals.tax;
  // A prior value of 50 with a fee of 1.50 gives 51.50; a new total of 48.20 then gives -3.30. The
  // row appears for a negative difference, so a higher total adds no such row.
  const difference = before ? roundToCents(totals.total - before) : 0;
  // Type 'B' gets no coupon row, even if `coupomValue` is set.
  const hasCoupon = info.coupon_info && info.coupon_info.tp_use_coupon !== 'B';
  return (
    <View>
      <PriceRow noMargin label="Valor anterior" value={before} />
      {hasCoupon && <PriceRow noMargin label="Cupom" value={totals.coupomValue} discount />}
      <PriceRow noMargin label="Valor subsidiado" value={totals.subsidyValue} discount />
      <PriceRow
        noMargin
        label="Recolhimento da receita"
        value={readableDate(prescription_recall_date)}
        isText
      />
      <PriceRow noMargin label="Previsão de entrega" value={readableDate(ds_delivery_date)} isText />
      <PriceRow noMargin label="Taxa de entrega" value={totals.tx_deliv_juros || totals.delivery_tx} />
      {!isManipulate && <PriceRow noMargin label="Tipo de entrega" value={deliveryType} isText />}
      <PriceRow noMargin label="Taxa de serviço" value={totals.tax} />
      {difference < 0 && (
        <PriceRow noMargin label="Valor de diferença" value={difference} discount color="#84CF7D" />
      )}
      <PriceRow
        noMargin
        big
        alwaysShow
        label={isManipulate ? 'Valor total' : 'Novo valor total'}
        value={totals.total}
      />
    </View>
  );
}
