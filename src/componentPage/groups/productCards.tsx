/*
 * Shows product cards and their tags in the states a product can have: discounted, subsidised,
 * locked, out of stock, or lacking a price or picture. Each variant is a spread of one of two base
 * products with a few fields replaced, so a sample differs from its base only where it says so. On
 * mount the page resets the cart and stores one delivery section, giving the cards and the bottom
 * cart a known state to read. Visiting the page thus discards the cart's earlier contents.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { MyBottomCart } from '../../features/cart/shared/MyBottomCart';
import { AnvisaCardMessage } from '../../features/products/shared/AnvisaCardMessage';
import { DiscountTag } from '../../features/products/shared/DiscountTag';
import { HomeCarrouselItemsList } from '../../features/products/shared/HomeCarrouselItemsList';
import { ProductCard } from '../../features/products/shared/ProductCard';
import { ProductStatusTag } from '../../features/products/shared/ProductStatusTag';
import { useAppDispatch } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { ProductDetail, ProductSummary } from '../../types/catalogue';
import type { Section } from '../../types/delivery';
import { settings } from '../../utils/settings';
import { Sample, Samples } from '../Sample';

/**
 * The forecasts use a different key in each entry, and the third is empty, so code that reads them
 * also meets an entry without a message.
 */
const section: Section = {
  id: 1,
  partner_id: 1,
  delivery_types: [{ id: 1, st_delivery_express: 1, st_open: 1, nu_max_delivery_time: 3 }],
  forecast_info: [
    { available: { msg: 'Receba em até 2 dias úteis' } },
    { verify: { msg: 'Receba em até 5 dias úteis' } },
    {},
    { verify_5: { msg: 'Receba em até 10 dias úteis' } },
  ],
};

const simple: ProductSummary = {
  ia: 1001,
  nome_medicamento: 'Paracetamol',
  ap: '750 mg, 20 comprimidos',
  forma: 'Comprimido',
  fab: 'Laboratório Serrano',
  img_url: [`${settings.IMAGE_HOST}/products/1001.png`],
  preco: 12.9,
  product_status_id: 1,
  st_compra: 1,
};
/**
 * Same product data with long texts, to see how the layout wraps and cuts them.
 */
const long: ProductSummary = {
  ...simple,
  ia: 1051,
  nome_medicamento: 'Amoxicilina com clavulanato de potássio',
  ap: '875 mg + 125 mg, 14 comprimidos revestidos',
  forma: 'Comprimido revestido de liberação prolongada',
  img_url: [`${settings.IMAGE_HOST}/products/1051.png`],
};
/**
 * These numbers belong to a price of 18: at 50 percent the refund is 9. The card that spreads them
 * sets `preco` to 18 for this reason; changing one alone would make the sample contradict itself.
 */
const subsidised = { st_refund: 1, perc_co_payment_purchase: 50, vl_price_refund: 9 };

/**
 * Order matters, because the samples below pick entries by position: 1 has a saving, 3 is
 * subsidised and 4 is locked. Add new variants at the end. Several entries share the same `ia`, so
 * it doesn't identify a card here.
 */
const cards: ProductSummary[] = [
  simple,
  { ...simple, vl_economy: 2.5, st_delivery_express: 1 },
  { ...long, preco: 12345.67, vl_economy: 9876.5 },
  { ...simple, ...subsidised, preco: 18 },
  { ...long, st_lock_buy: 1, tx_lock_buy: 'A Anvisa não permite a venda deste medicamento pela internet.' },
  { ...simple, product_status_id: 3 },
  { ...long, product_status_id: 4 },
  { ...simple, st_compra: 0 },
  { ...simple, preco: null },
  { ...simple, img_url: null },
];

/**
 * Has the field names of the detail type, `nm` and `fm` instead of `nome_medicamento` and `forma`,
 * to try the card with that form. `justo` is text with a decimal comma although the type says
 * number, hence the double cast.
 */
const detail: ProductDetail = {
  id: 1001,
  nm: 'Paracetamol',
  ap: '750 mg, 20 comprimidos',
  cc: '\u001d-1',
  fm: 'Comprimido -1',
  custo: '-1',
  justo: '12,90' as unknown as number,
  img_url: simple.img_url,
};

/**
 * Statuses 1 to 5 in order, then status 1 again with no stock. All six have the same `ia`, so they
 * are keyed by position, which holds as long as the list is fixed.
 */
const statuses: ProductSummary[] = [
  ...[1, 2, 3, 4, 5].map(product_status_id => ({ ...simple, product_status_id })),
  { ...simple, qt_real_stock: 0 },
];

export default function ProductCards() {
  const dispatch = useAppDispatch();
  // The reset goes first so that the section is added to an emptied cart. Both run after the first
  // render, which still sees the earlier cart.
  useEffect(() => {
    dispatch(CartActions.resetCart());
    dispatch(CartActions.setSections([section]));
  }, [dispatch]);
  return (
    <>
      <Samples>
        <View style={{ marginHorizontal: -16 }}>
          <HomeCarrouselItemsList title="Mais vendidos" items={cards} onPressSeeMore={() => undefined} />
        </View>
        <Sample name="ProductCard without a company; a list of generics">
          <ScrollView horizontal contentContainerStyle={{ gap: 17 }}>
            <ProductCard item={detail} isB2b={false} />
            <ProductCard item={{ ...detail, custo: '1.234,56', cc: '500 mg' }} isB2b={false} />
            <ProductCard item={long} generics />
          </ScrollView>
        </Sample>
        <Sample name="ProductStatusTag: 1 to 5; 1 out of stock">
          <View style={{ alignItems: 'flex-start' }}>
            {statuses.map((item, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
              <ProductStatusTag key={place} item={item} />
            ))}
          </View>
        </Sample>
        <Sample name="DiscountTag: less than before; paid by the company">
          <DiscountTag item={cards[1]} />
          <DiscountTag item={cards[3]} />
        </Sample>
        <Sample name="AnvisaCardMessage: ten lines at most">
          <AnvisaCardMessage {...cards[4]} numberOfLines={10} />
        </Sample>
      </Samples>
      <MyBottomCart />
    </>
  );
}
