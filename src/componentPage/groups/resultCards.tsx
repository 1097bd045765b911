/*
 * Renders the search-result row once for each kind of product, plus a heading row, a row with the
 * host's own button and a buy button that is waiting. Two base products are varied by spreading,
 * and the resulting list is mapped to samples. On mount the cart is reset and given a section for
 * partner 1, the partner that both base products name.
 */
import { useEffect } from 'react';
import { BuyButton } from '../../features/products/shared/BuyButton';
import { DrugItem } from '../../features/products/shared/DrugItem';
import { useAppDispatch } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { ProductSummary } from '../../types/catalogue';
import { settings } from '../../utils/settings';
import { Sample, Samples } from '../Sample';

const simple: ProductSummary = {
  ia: 1001,
  partner_id: 1,
  nome_medicamento: 'Paracetamol',
  ap: '750 mg, 20 comprimidos',
  fab: 'Laboratório Serrano',
  img_url: [`${settings.IMAGE_HOST}/products/1001.png`],
  preco: 12.9,
  tp: 'G',
  product_status_id: 1,
  st_compra: 1,
};
const long: ProductSummary = {
  ...simple,
  ia: 1051,
  nome_medicamento: 'Amoxicilina com clavulanato de potássio',
  ap: '875 mg + 125 mg, 14 comprimidos revestidos de liberação prolongada',
  img_url: [`${settings.IMAGE_HOST}/products/1051.png`],
};
/**
 * Prices by quantity, made to fit the 62 of the card that uses them: 49.6 is 20 percent below it
 * and 37.2 is 40 percent below.
 */
const tiers = [
  { q: 1, v: 49.6 },
  { q: 3, v: 37.2 },
];

/**
 * Names become React keys and must be unique. The first entry keeps the price 12.9, equal to the
 * `lowestPrice` given to each row, so it is the cheapest. The company and payroll entries differ
 * only in `perc_co_payment_purchase`, which the second lacks.
 */
const cards: [name: string, item: ProductSummary][] = [
  ['cheapest of the list, on promotion', { ...simple, st_promocao: 1, vl_economy: 4.1 }],
  ['long texts, dear', { ...long, preco: 12345.67, vl_economy: 987.6 }],
  ['laboratory discount, generics', { ...long, tp: '', preco: 62, json_pbm: tiers, has_generic: 1 }],
  ['paid by the company', { ...simple, preco: 18, st_refund: 1, perc_co_payment_purchase: 50 }],
  ['from the payroll', { ...simple, preco: 18, st_refund: 1 }],
  ['discontinued', { ...simple, product_status_id: 3, has_generic: 1 }],
  ['unavailable', { ...simple, product_status_id: 4 }],
  ['locked', { ...long, st_lock_buy: 1, tx_lock_buy: 'A Anvisa não permite a venda pela internet.' }],
  ['only the average price is known', { ...simple, preco: null, pc_med: 14.5 }],
  ['not for sale', { ...simple, st_compra: 0 }],
];

const nothing = () => undefined;

export default function ResultCards() {
  const dispatch = useAppDispatch();
  // Clears the cart before adding the section, so products from an earlier visit don't affect the
  // buttons.
  useEffect(() => {
    dispatch(CartActions.resetCart());
    // `partner_id` has to match the one in `simple`; `long` inherits it through the spread.
    dispatch(CartActions.setSections([{ id: 1, partner_id: 1 }]));
  }, [dispatch]);
  return (
    <Samples>
      {cards.map(([name, item]) => (
        <Sample key={name} name={`DrugItem: ${name}`}>
          <DrugItem drugItem={item} ic={10} lowestPrice={12.9} />
        </Sample>
      ))}
      <Sample name="DrugItem: a title; the host's own button, without picture, with an arrow">
        <DrugItem drugItem={{ header: 'Produtos Relacionados' }} />
        <DrugItem
          drugItem={simple}
          renderImage={false}
          renderArrow
          customButtonText="Escolher"
          customOnPress={nothing}
        />
      </Sample>
      <Sample name="BuyButton: waiting">
        <BuyButton others loading icon="alarm" text="Avise-me" onPress={nothing} />
      </Sample>
    </Samples>
  );
}
