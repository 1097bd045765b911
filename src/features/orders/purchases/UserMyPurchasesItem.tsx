/*
 * Draws the card of one order in a list of purchases: its store, status, items, total and the
 * buttons that fit its state. `isFinished` decides between two sets of buttons: a finished order
 * can be opened and rated, while one in progress can be opened under a label that names the next
 * action. Opening is left to the list through `onOpen`. Whatever may have changed the rating ends
 * in `onRefresh`, and the card shows the result when the list passes a new order.
 */
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ComponentButtonGradient } from '../../../components/buttons/ComponentButtonGradient';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import type { Order } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { totalText } from '../details/detailRules';
import { OrderReviewModal } from '../shared/OrderReviewModal';
import { Evaluation } from './Evaluation';
import { isFinished, progressLabel, shortNote } from './purchaseRules';

type Props = {
  purchase: Order;
  /**
   * Takes the order as an argument, so that the list can give the same function to all rows. A new
   * function per row would make `memo` useless.
   */
  onOpen: (order: Order) => void;
  /** Reads the list again. */
  onRefresh: () => void;
};

/** One order of a list, with its next actions. `memo`, since the list renders all rows when another comes into view. */
export const UserMyPurchasesItem = memo(function UserMyPurchasesItem({ purchase, onOpen, onRefresh }: Props) {
  const { store_phone } = purchase;
  // A new function at each render does no harm here, since the components that receive it aren't
  // memoized.
  const open = () => onOpen(purchase);
  // The `!!` before optional values matters: React Native fails on an empty string or a 0 that is
  // rendered outside a `Text`, and `length` of an empty list is such a 0.
  return (
    <View style={styles.card}>
      {Number(purchase.request_type_id) === 7 && <ManipulatedTag />}
      <View row flexWrap="wrap" gap={10} justifyContent="space-between">
        <Text bold accessibilityRole="header">{`#${purchase.id}`}</Text>
        <Text mediumTiny color={appTheme.grey60}>
          {purchase.dt_time}
        </Text>
      </View>
      <Text bold>{purchase.store}</Text>
      <Text mediumTiny>{purchase.end}</Text>
      {!!store_phone && (
        <TouchableOpacity
          row
          alignItems="center"
          gap={8}
          minHeight={24}
          onPress={() => openAddress(`tel:${store_phone}`)}
        >
          <Icon family="FontAwesome" name="phone" size={18} color={appTheme.primary} />
          <Text mediumTiny>{`tel: ${store_phone}`}</Text>
        </TouchableOpacity>
      )}
      <Status order={purchase} />
      <View style={styles.divider} />
      {!!purchase.itens?.length && <Items items={purchase.itens} />}
      <View row justifyContent="space-between">
        <Text bold>Total</Text>
        <Text bold>{totalText(purchase)}</Text>
      </View>
      {isOn(purchase.is_edited) && (
        <Text bold color={appTheme.cinnabar}>
          O seu pedido foi modificado!
        </Text>
      )}
      {isFinished(purchase) ? (
        <Finished purchase={purchase} onPress={open} onRefresh={onRefresh} />
      ) : (
        <InProgress purchase={purchase} onPress={open} />
      )}
    </View>
  );
});

const ManipulatedTag = () => (
  <View style={styles.tag}>
    <Text mediumTiny bold color={appTheme.white}>
      Manipulado
    </Text>
  </View>
);

/**
 * An order without a status name gets a neutral dot and a text that asks for patience, even if it
 * has a colour.
 */
const Status = ({ order }: { order: Order }) => (
  <View>
    <View row alignItems="center" gap={8}>
      <View size={12} borderRadius={6} bg={order.status_name ? order.status_color : appTheme.quaternary} />
      <Text bold flex={1}>
        {order.status_name || 'Registrando pedido, aguarde...'}
      </Text>
    </View>
    <Text mediumTiny color={appTheme.grey60}>
      {shortNote(order)}
    </Text>
  </View>
);

/**
 * `id` has to be unique within the order, as it is the key of the row. Parts that are null or
 * undefined join as empty text. The closing divider belongs to the items, so an order without
 * items shows just the one above.
 */
const Items = ({ items }: { items: NonNullable<Order['itens']> }) => (
  <>
    {items.map(({ id, qtd, nm, cc, fm }) => (
      <View key={id} row alignItems="center" gap={8}>
        <View style={styles.quantity}>
          <Text mediumTiny>{qtd}</Text>
        </View>
        <Text mediumTiny flex={1}>
          {[nm, cc, fm].join(' ')}
        </Text>
      </View>
    ))}
    <View style={styles.divider} />
  </>
);

type ActionProps = { purchase: Order; onPress: () => void };

/**
 * The label changes with what the order needs, but the press does the same in each case: it opens
 * the order. The help button appears only with a number, and the address puts 55 before it, so a
 * number that already began with it would have it twice.
 */
function InProgress({ purchase, onPress }: ActionProps) {
  const { nu_whatsapp } = purchase;
  return (
    <View row gap={10}>
      {!!nu_whatsapp && (
        <ComponentButtonOutline
          icon="whatsapp"
          iconColor={appTheme.greenWhatsapp}
          label="Ajuda"
          onPress={() => openAddress(`whatsapp://send?phone=55${nu_whatsapp}`)}
        />
      )}
      <ComponentButtonOutline label={progressLabel(purchase)} onPress={onPress} />
    </View>
  );
}

/**
 * The count is converted before the test, because "0" as text would be truthy: "0" or a missing
 * count offers the rating, "1" shows the existing one.
 */
function Finished({ purchase, onPress, onRefresh }: ActionProps & Pick<Props, 'onRefresh'>) {
  // Undefined until the first press, so that a long list doesn't render a dialog for each order.
  const [isRating, setRating] = useState<boolean>();
  // Runs whenever the dialog asks to close, whether or not a rating was sent, and the reloaded
  // list tells which. False keeps the dialog mounted but closed; undefined would remove it at
  // once.
  const endRating = () => {
    setRating(false);
    onRefresh();
  };
  return (
    <View gap={10}>
      <ComponentButtonGradient label="Detalhes do pedido" onPress={onPress} />
      {Number(purchase.qtd_evaluation) ? (
        <Evaluation purchase={purchase} onRefresh={onRefresh} />
      ) : (
        <View row>
          <ComponentButtonOutline label="Avaliar pedido" onPress={() => setRating(true)} />
        </View>
      )}
      {isRating !== undefined && (
        <OrderReviewModal open={isRating} onRequestClose={endRating} order={{ request_id: purchase.id }} />
      )}
    </View>
  );
}

/**
 * The margins of -16 on `tag` cancel the card's padding of 16, which puts the tag into the corner;
 * change them together. `overflow` then clips the tag to the card's rounded edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: appTheme.white,
  },
  tag: {
    alignSelf: 'flex-end',
    marginTop: -16,
    marginRight: -16,
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 10,
    backgroundColor: appTheme.purple,
  },
  divider: { height: 1, backgroundColor: appTheme.gray83 },
  quantity: {
    minWidth: 24,
    padding: 3,
    alignItems: 'center',
    borderRadius: 5,
    backgroundColor: appTheme.gray93,
  },
});
