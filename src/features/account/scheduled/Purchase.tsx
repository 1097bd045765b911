/*
 * Draws one entry of the list of scheduled purchases: its dates, items, total, payment method,
 * address and a cancel button. It keeps no state and loads nothing: the purchase comes in as a
 * prop, and the two actions go back to the parent through `cancel` and `changeCard`. Parts without
 * data are left out.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import type { ScheduledPurchase } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';
import { PaymentMethod } from './PaymentMethod';

type Props = {
  purchase: ScheduledPurchase;
  cancel: () => void;
  changeCard: (card: SavedCard) => Promise<void>;
};

/**
 * The strength wins over the quantity: an item `X` with `concentracao` "10mg" and `quantidade` 3
 * reads "·X - 10mg", and without the strength "·X - 3und". A quantity of 1 adds nothing, nor does
 * a missing one, because `Number(undefined)` is NaN and NaN > 1 is false.
 */
const itemText = ({ nm, concentracao, quantidade }: ScheduledPurchase['purchase_items'][number]) =>
  `·${nm ?? 'Produto'} ${concentracao ? `- ${concentracao}` : Number(quantidade) > 1 ? `- ${quantidade}und` : ''}`;

export function Purchase({ purchase, cancel, changeCard }: Props) {
  const { dt_next_purchase, dt_scheduled_purchase, vl_effective_purchase } = purchase;
  // `||` rather than `??`, so that an empty address also falls back to `delivery_place`.
  const place = purchase.address || purchase.delivery_place;
  // "Não" has no `onPress`, so it merely closes the alert; `cancel` runs after the second button.
  const confirmCancel = () =>
    showAlert('Saluvia', 'Deseja realmente cancelar este agendamento?', [
      { text: 'Não', style: 'cancel' },
      { text: 'Cancelar agendamento', onPress: cancel },
    ]);
  // The `!!` before the total and the address keeps 0 or an empty string from being rendered
  // directly inside a View, which React Native rejects. The total swaps its decimal point for a
  // comma: "49.90" becomes "49,90".
  return (
    <View style={styles.entry}>
      <Text bold accessibilityRole="header">
        {dt_next_purchase ? `Entrega para dia ${dt_next_purchase}` : 'Próxima entrega'}
      </Text>
      <Text mb={10}>{!!dt_scheduled_purchase && `Compra programada em ${dt_scheduled_purchase}`}</Text>
      {purchase.purchase_items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an item has no id, and may come twice
        <Text key={index}>{itemText(item)}</Text>
      ))}
      {!!vl_effective_purchase && (
        <Text mt={10}>
          <Text bold>Valor total:</Text>
          {` R$ ${String(vl_effective_purchase).replace('.', ',')}`}
        </Text>
      )}
      <PaymentMethod purchase={purchase} changeCard={changeCard} />
      {!!place && (
        <View mt={10}>
          <Text>Endereço de entrega:</Text>
          <Text>{place}</Text>
        </View>
      )}
      <TouchableOpacity onPress={confirmCancel} style={styles.cancel}>
        <Text center color={appTheme.redOrange}>
          Cancelar agendamento
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: 15, borderBottomWidth: 0.5, borderColor: appTheme.gray44 },
  cancel: {
    minWidth: '40%',
    minHeight: 44,
    marginTop: 10,
    padding: 8,
    alignSelf: 'flex-end',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.redOrange,
  },
});
