/*
 * Holds what a pharmacy changed in an order, keyed by the order's id, in the shape that the
 * negotiation types describe. Each line points back through `origin_item_id` to an item of the
 * order: 1, 2 and 3 follow the order of the products 1001, 1010 and 1083 that the seeded order
 * 5111 has, so the two files must change together. A replacement takes two lines with the same
 * origin, 91 for the product that goes and 92 for the one that comes. The record is built once on
 * loading and shared by its importers, so a write to it lasts.
 */
import type { NegotiationInfo, NegotiationItemOption, NegotiationLine } from '../../src/types/orders';

/**
 * Makes the product's number required on each option; `option` also derives the picture's path
 * from it.
 */
type Option = NegotiationItemOption & { ia: number };
/**
 * The inherited `item_options` is taken out before it is declared again, so that its elements have
 * exactly the type with `ia`. It stays optional because removed and unchanged lines offer no
 * choice.
 */
type Line = Omit<NegotiationLine, 'item_options'> & { item_options?: Option[] };

/** A pharmacy's change of an order. */
export type Change = { info: NegotiationInfo; lines: Line[] };

/**
 * Gives a list because `img_url` holds several paths: 1001 becomes one entry,
 * "/files/products/1001.png".
 */
const picture = (ia: number) => [`/files/products/${ia}.png`];

/**
 * `more` is spread last and replaces the defaults, so option 922 gets a `qtd` of 2 instead of 1.
 * `vl_origin` is copied from the `vl` argument: a `vl` passed in `more` would leave `vl_origin` at
 * the old amount.
 */
const option = (
  id: number,
  ia: number,
  nm: string,
  cc: string,
  vl: number,
  more?: Partial<Option>,
): Option => ({
  id,
  ia,
  nm,
  cc,
  fm: 'Comprimido',
  fab: 'Laboratório Serra Clara',
  img_url: picture(ia),
  vl,
  vl_origin: vl,
  qtd: 1,
  json_pbm: null,
  st_refund: 0,
  preco_discount: null,
  perc_co_payment_purchase: '0',
  ...more,
});

/**
 * Shared by the removed and the included line, which therefore differ in picture and price (9.9
 * against 8.9) but not in name.
 */
const paracetamol = { nm: 'Paracetamol', cc: '750 mg, 20 comprimidos', fm: 'Comprimido' };
const losartana = { nm: 'Losartana potássica', cc: '50 mg, 30 comprimidos', fm: 'Comprimido' };
/**
 * Its line has the same `tp_change` as losartana's new price, "A", but no tag and no options, so
 * that letter alone doesn't tell that a price changed.
 */
const vitamina = { nm: 'Vitamina C com zinco', cc: '30 comprimidos', fm: 'Suplemento' };

/** Order 5111: one product is replaced, with three to choose from; one has a new price; one is unchanged. */
export const changes: Record<number, Change> = {
  5111: {
    info: {
      action_change_id: 1,
      ds_action_change: 'Produto substituído',
      description_change:
        'Alterações:<br>Produto em falta:<br>o Paracetamol foi substituído pelo de outro laboratório',
      ds_reason_change: 'Falta no estoque',
      ds_reason_change_message: 'O fornecedor não entregou o produto a tempo.',
    },
    lines: [
      {
        ...paracetamol,
        id: 91,
        origin_item_id: 1,
        tp_change: 'R',
        img_url: picture(1001),
        vl: 9.9,
        value: 9.9,
        qtd: 1,
        tag_text: 'Removido',
        tag_color: '#FF7E7E',
        tag_font_color: '#343434',
      },
      {
        ...paracetamol,
        id: 92,
        origin_item_id: 1,
        tp_change: 'I',
        img_url: picture(2001),
        vl: 8.9,
        qtd: 1,
        tag_text: 'Incluído',
        tag_color: '#84CF7D',
        tag_font_color: '#343434',
        item_options: [
          option(921, 2001, paracetamol.nm, paracetamol.cc, 8.9),
          option(922, 1004, 'Ibuprofeno', '600 mg, 20 comprimidos', 12.5, { qtd: 2 }),
          option(923, 1002, 'Dipirona monoidratada', '500 mg, 30 comprimidos', 15.9),
        ],
      },
      {
        ...losartana,
        id: 93,
        origin_item_id: 2,
        tp_change: 'A',
        img_url: picture(1010),
        vl: 10,
        qtd: 2,
        tag_text: 'Preço alterado',
        tag_color: '#F7D139',
        tag_font_color: '#343434',
        item_options: [
          option(931, 1010, losartana.nm, losartana.cc, 10, {
            qtd: 2,
            json_pbm: [
              { q: 1, v: 10 },
              { q: 3, v: 8 },
            ],
          }),
          option(932, 2010, losartana.nm, '50 mg, 60 comprimidos', 18.5),
        ],
      },
      { ...vitamina, id: 94, origin_item_id: 3, tp_change: 'A', img_url: picture(1083), vl: 27.9, qtd: 1 },
    ],
  },
};
