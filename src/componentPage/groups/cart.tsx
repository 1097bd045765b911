/*
 * Shows the cart's warnings, price texts and bottom bar on the app's own store. The warnings are
 * worked out once, while the module loads, by the cart rules themselves. Pressing an opener
 * dispatches one of them, and the dialogs mounted at the end of the page react to the store. When
 * the page mounts it empties the cart and puts one product in, so whatever the cart held before is
 * gone.
 */
import { useEffect } from 'react';
import {
  CardView,
  ChangeCard,
  Divisor,
  Payment,
  SmallDivisor,
  SmallInfo,
  Title,
  TitleBig,
} from '../../features/cart/shared/cartStyles';
import { ExpressImage } from '../../features/cart/shared/ExpressImage';
import { ExpressInfoModal } from '../../features/cart/shared/ExpressInfoModal';
import { MyBottomCart } from '../../features/cart/shared/MyBottomCart';
import { WarningProductMessageModal } from '../../features/cart/shared/WarningProductMessageModal';
import { useItemPrice } from '../../features/products/shared/useItemPrice';
import { showToast } from '../../platform/toast';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { verifyStock, warningBeforeAdding } from '../../store/cartRules/addWarnings';
import type { ProductSummary } from '../../types/catalogue';
import type { DeliveryType, Section } from '../../types/delivery';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * The same object serves both sections and is the chosen type in `inCart`, so a change here
 * reaches all three.
 */
const express: DeliveryType = { id: 1, st_delivery_express: 1, st_open: 1, nu_max_delivery_time: 3 };
const pharmacy: Section = { id: 1, partner_id: 1, nm_section: 'Farmácia', delivery_types: [express] };
const wellbeing: Section = {
  id: 2,
  partner_id: 2,
  nm_section: 'Saúde e bem-estar',
  delivery_types: [express],
};

/**
 * Its stock of 3 equals the 3 passed to `verifyStock` below; keep them in step. The two stock
 * entries there differ only in `next_product_status_id`, which is 4 in the one and 2, from here,
 * in the other.
 */
const product: ProductSummary = {
  ia: 7001,
  nome_medicamento: 'Dipirona monoidratada',
  preco: 15.49,
  vl_economy: 2.5,
  product_status_id: 1,
  qt_real_stock: 3,
  next_product_status_id: 2,
  st_delivery_express: 1,
};

/**
 * The common starting point, whose parts agree: section 1 is `pharmacy`, at index 0. It holds
 * product 7002, not the 7001 about to be added.
 */
const inCart = {
  cart: [{ id: 1, ia: 7002, nm: 'Loratadina', qtd: 1, vl: 14.6 }],
  sectionId: 1,
  sections: [pharmacy, wellbeing],
  sectionIndex: 0,
  deliveryType: express,
  hasPbm: false,
  expressOnly: true,
};

/**
 * Each entry changes copies of the product or the cart in the one respect it is about, so the
 * entries don't influence each other. For 'another section' the index moves to 1, the section with
 * id 2, while the cart's `sectionId` stays 1. Where a rule returns no warning the page leaves out
 * the opener, so a missing one shows that the rule didn't apply.
 */
const warnings = {
  'another section': warningBeforeAdding(product, { ...inCart, sectionIndex: 1 }),
  refrigerated: warningBeforeAdding(
    { ...product, st_need_refrigeration: 1 },
    { ...inCart, deliveryType: { ...express, st_delivery_thermolabile: 0 } },
  ),
  "the product's own": warningBeforeAdding(
    {
      ...product,
      ds_alert_message: 'Este medicamento causa [b]graves defeitos no bebê[b] quando usado na gravidez.',
      tx_alert_message_confirm: 'Tenho acompanhamento médico',
      tx_alert_message_cancel: 'Cancelar',
    },
    inCart,
  ),
  'laboratory discount': warningBeforeAdding({ ...product, json_pbm: [{ q: 1, v: 9.9 }] }, inCart),
  'not express': warningBeforeAdding({ ...product, st_delivery_express: 0 }, inCart),
  'no more in stock': verifyStock('', { ...product, next_product_status_id: 4 }, 3),
  'later from here on': verifyStock('', product, 3),
};

/**
 * A component of its own, so that the hook runs here and changes of the price redraw just this
 * line.
 */
function Price({ item }: { item: ProductSummary }) {
  const { preText, formattedPrice, discount, formattedMaxPrice, qtdParcelas, formattedParcelaValue } =
    useItemPrice({ item });
  return (
    <SmallInfo>
      {`${preText}${formattedPrice}, -${discount}% de ${formattedMaxPrice}, ${qtdParcelas}x ${formattedParcelaValue}`}
    </SmallInfo>
  );
}

export default function Cart() {
  const dispatch = useAppDispatch();
  // Joined into a text because texts compare by value. An array from `map` would be new at each
  // call and would redraw the page at every change of the store. Lines with 2 units and 1 unit
  // give '2, 1'.
  const units = useAppSelector(state => state.cart.cart.map(({ qtd }) => qtd).join(', '));
  useEffect(() => {
    // The order matters: without the reset the product would join what an earlier visit left
    // behind, and the sections are set first so that they are there when the product is added.
    dispatch(CartActions.resetCart());
    dispatch(CartActions.setSections([pharmacy, wellbeing]));
    dispatch(CartActions.addToCart(product, true));
  }, [dispatch]);
  // The bottom bar and the dialogs stand beside `Samples`, not in it, so they don't scroll away
  // with the list.
  return (
    <>
      <Samples>
        {Object.entries(warnings).map(
          ([name, warning]) =>
            warning && (
              <Opener
                key={name}
                name={`Warning: ${name}`}
                onPress={() => dispatch(CartActions.invalidAddToCart(warning))}
              />
            ),
        )}
        <Opener name="Toast" onPress={() => showToast('Adicionado com sucesso!')} />
        <Sample name="ExpressImage: opens the express sheet">
          <ExpressImage alignSelf="flex-start" />
        </Sample>
        <Sample name={`useItemPrice (units in the cart: ${units || 'none'})`}>
          <Price item={product} />
        </Sample>
        <Sample name="Style parts">
          <CardView>
            <TitleBig>Receita(s)</TitleBig>
            <Payment>
              <Title>Pagamento</Title>
              <ChangeCard>Trocar</ChangeCard>
            </Payment>
            <SmallDivisor />
            <SmallInfo>Válida por 30 dias</SmallInfo>
            <Divisor />
          </CardView>
        </Sample>
      </Samples>
      <MyBottomCart />
      <WarningProductMessageModal />
      <ExpressInfoModal />
    </>
  );
}
