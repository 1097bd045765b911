/*
 * Builds the last look at the order: place, payment and items in a scrolling area, with the total
 * and the two buttons fixed below it. The blocks take no order data as props except the items;
 * place and payment read the cart context and add a few values from the store. The parent opens
 * the sheet through `reference`, and the same handle lets "Alterar Pedido" close it from inside.
 * Confirming just calls `onPress`, so sending the order is left to the parent.
 */
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { LayoutAnimation, type ScrollViewInstance, StyleSheet, useWindowDimensions } from 'react-native';
import { GradientButton } from '../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../components/dialogs/BottomSheet';
import { useOwnHandle } from '../../components/dialogs/useOwnHandle';
import { Icon } from '../../components/Icon';
import { appTheme } from '../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../components/uiKit';
import { useAppSelector } from '../../store';
import { feePaidApart } from '../../store/cartRules/payment';
import type { CartItem } from '../../types/cart';
import type { SavedCard } from '../../types/payment';
import { isOn } from '../../utils/amounts';
import { PriceRow } from '../payment/shared/PriceRow';
import { withoutGaps } from '../products/shared/productCardRules';
import { useCartContext } from './CartContext';

type Props = {
  /** Opens and closes the sheet. */
  reference: Ref<SheetHandle>;
  /**
   * Runs on "Confirmar". The sheet does not close itself then, so the caller has to do it.
   */
  onPress: () => void;
};

/**
 * Keeps the last nine characters of the number: '**** **** **** 1234' becomes '**** 1234'. Without
 * a number, just the words before it remain.
 */
const cardName = ({ data }: SavedCard) => `Cartão de crédito ${data.display_number?.slice(-9) ?? ''}`;

/** Shows the whole order, and asks for a confirmation before it is sent. */
export function ConfirmOrderModal({ reference, onPress }: Props) {
  const { cartData, total } = useCartContext();
  // Two parties need the handle: the caller, who opens the sheet, and the "Alterar Pedido" button
  // below, which closes it.
  const [sheet, attachSheet] = useOwnHandle(reference);
  // Used to bring the item list, the last block, into view after it is toggled. The scroll waits
  // 100 ms so that the new lines can be laid out first; at once, it would stop at the old end of
  // the content.
  const scroll = useRef<ScrollViewInstance>(null);
  // The sheet takes 85% of the window, so 680 of 800, and follows a rotation because the hook
  // renders again.
  const { height } = useWindowDimensions();
  return (
    <BottomSheet ref={attachSheet} height={height * 0.85} label="Confirme o seu pedido!">
      {cartData.length > 0 && (
        <View flex={1}>
          <ScrollView ref={scroll} contentContainerStyle={styles.content}>
            <Text bold middle center accessibilityRole="header">
              Confirme o seu pedido!
            </Text>
            <Place />
            <Payment />
            <Items
              lines={cartData}
              onToggle={() => setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), 100)}
            />
          </ScrollView>
          <View style={styles.footer}>
            <PriceRow label="Valor Total" value={total} big alwaysShow noMargin />
            <GradientButton text="Confirmar" onPress={onPress} />
            <UnderlineBtn btnLabel="Alterar Pedido" onPress={() => sheet.current?.close()} />
          </View>
        </View>
      )}
    </BottomSheet>
  );
}

/**
 * Common frame of the three blocks: the icon on the left, and a column that takes the remaining
 * width.
 */
const Block = ({ icon, children }: { icon: 'place' | 'info' | 'shopping-bag'; children: ReactNode }) => (
  <View row mt="20px" gap={12}>
    <Icon family="MaterialIcons" name={icon} size={25} color={appTheme.blue} />
    <View flex={1} gap={4}>
      {children}
    </View>
  </View>
);

function Place() {
  const { delivery, deliveryType: type, obs } = useCartContext();
  // The forecast applies to a chosen delivery type that is not express. It comes from the last
  // `forecast_info` entry of the cart's current section, looked up by the type's id. If the
  // section, the entry or the message is missing, the result is undefined and the type's own
  // `ds_delivery_time` is shown.
  const forecast = useAppSelector(({ cart }) =>
    type && !isOn(type.st_delivery_express)
      ? cart.sections[cart.sectionIndexCart]?.forecast_info?.at(-1)?.[type.id]?.msg
      : undefined,
  );
  // `||` rather than `??`, so that an empty address or forecast also gives way to its substitute.
  return (
    <Block icon="place">
      <Text>Receber em:</Text>
      <Text>{delivery?.address || delivery?.local}</Text>
      <Text bold>{forecast || type?.ds_delivery_time}</Text>
      {!!obs && <Text>{`Observação: ${obs}`}</Text>}
    </Block>
  );
}

/**
 * Lists up to three things under one icon: the payment, how the delivery fee is paid, and the note
 * about an attached prescription. A payment that carries `data` is a saved card and shows its
 * number; others show their name.
 */
function Payment() {
  const { myPayment: payment, prescriptions, user, deliveryType, cartTotal, coupon } = useCartContext();
  // The separate payment for the fee. It is shown only if `feePaidApart` finds an amount above
  // zero, so a choice left in the store does not appear when no fee is paid apart. Without an
  // `item` it is written as PIX.
  const feePayment = useAppSelector(state => state.persistedCart.my_delivery_payment);
  // Must stay below the hooks, which have to run in the same order on each render. It also avoids
  // an icon with nothing beside it.
  if (!payment && !prescriptions) return null;
  return (
    <Block icon="info">
      {payment && (
        <>
          <Text>Forma de pagamento:</Text>
          <Text bold>{payment.data ? cardName(payment) : payment.name}</Text>
        </>
      )}
      {feePayment && feePaidApart({ user, payment, deliveryType, cartTotal, coupon }) > 0 && (
        <>
          <Text>Forma de pagamento da taxa de entrega:</Text>
          <Text bold>{feePayment.item ? cardName(feePayment.item) : 'PIX'}</Text>
        </>
      )}
      {prescriptions && (
        <>
          <Text>Observação:</Text>
          <Text bold>Receita anexada</Text>
        </>
      )}
    </Block>
  );
}

/** In characters. A longer `cc` describes the whole pack and would push the quantity aside. */
const LONGEST_PRESENTATION = 8;

/**
 * Starts with the first line alone, followed by "..." if there are more. The arrow exists from two
 * lines on, since one line leaves nothing to unfold. A `cc` of 5 characters such as '30 cp' is
 * printed after the name, while one of 12 such as 'Caixa com 30' is left out.
 */
function Items({ lines, onToggle }: { lines: CartItem[]; onToggle: () => void }) {
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => {
    // Has to precede the state change, because it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!isExpanded);
    // Called for folding as well as unfolding; the parent then scrolls to the end in both cases.
    onToggle();
  };
  return (
    <Block icon="shopping-bag">
      <View row justifyContent="space-between">
        <Text>Itens do pedido</Text>
        {lines.length > 1 && (
          <TouchableOpacity
            accessibilityLabel={isExpanded ? 'Mostrar menos itens' : 'Mostrar todos os itens'}
            onPress={toggle}
          >
            <Icon
              family="MaterialIcons"
              name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
              size={25}
            />
          </TouchableOpacity>
        )}
      </View>
      {(isExpanded ? lines : lines.slice(0, 1)).map(({ id, nm, cc, qtd }) => (
        <View key={id} row gap={10}>
          <Text
            flex={1}
          >{`• ${nm}  ${(cc ?? '').length <= LONGEST_PRESENTATION ? withoutGaps(cc) : ''}`}</Text>
          <Text>{`x${qtd}`}</Text>
        </View>
      ))}
      {lines.length > 1 && !isExpanded && <Text>...</Text>}
    </Block>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingTop: 10 },
  footer: { paddingHorizontal: 20, paddingBottom: 24 },
});
