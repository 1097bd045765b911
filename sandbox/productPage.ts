/*
 * Answers what a product's page asks for: related products, strengths and forms, the leaflet and
 * competitors' prices. The related lists each filter `products` and leave the partner and the
 * limit to `show`. Strengths and forms are two steps: a `cc` from `listStrengths` goes back to
 * `listForms`, which gives the product's id for each form.
 */
import { ean, findProduct, isSoldBy, offersOf } from './catalogue';
import { type Product, products } from './data/products';
import { done, type Handler, type SandboxRequest, success } from './routes';
import { plain } from './search';

/** Returns the products of `list` that the requested partner sells; without a partner all, but none is for sale. */
function show(list: Product[], { query }: SandboxRequest) {
  // A missing or unreadable `pid` becomes 0, which means no partner.
  const partnerId = Number(query.pid) || 0;
  const sold = list.filter(product => !partnerId || isSoldBy(product, partnerId));
  return done(sold.slice(0, Number(query.limit) || 100).map(({ id }) => offersOf(id, partnerId)[0]));
}

/**
 * Products of the same name are left out too, so other packs of the shown product don't appear. An
 * unknown id gives an empty list.
 */
export const sameCategory: Handler = (_, request) => {
  const shown = findProduct(request.query.id);
  return show(
    products.filter(
      ({ id, aisle, name }) => aisle === shown?.aisle && id !== shown.id && name !== shown.name,
    ),
    request,
  );
};

export const alsoBought: Handler = (_, request) => {
  const shown = findProduct(request.query.id);
  return show(
    products.filter(({ aisle, bestSeller }) => bestSeller && shown && aisle !== shown.aisle),
    request,
  );
};

/** Lists the other products with the same ingredient. */
export const genericPresentations: Handler = (_, request) => {
  const shown = findProduct(request.query.id);
  // The first check keeps products without an ingredient from matching each other.
  return show(
    products.filter(
      ({ id, ingredient }) => ingredient && ingredient === shown?.ingredient && id !== shown.id,
    ),
    request,
  );
};

/**
 * The text before the first comma: '500 mg, 20 comprimidos' would give '500 mg'.
 */
const strength = ({ presentation }: Product) => presentation.split(',')[0];
const named = ({ query }: SandboxRequest) => products.filter(({ name }) => plain(name) === plain(query.nm));

/**
 * The `Set` drops repeats, so packs that differ only after the comma give one strength.
 */
export const listStrengths: Handler = (_, request) =>
  done([...new Set(named(request).map(strength))].map(cc => ({ cc })));

export const listForms: Handler = (_, request) =>
  done(
    named(request)
      .filter(product => strength(product) === request.query.cc)
      .map(({ id, form }) => ({ forma: form, mp: id })),
  );

export const readLeaflet: Handler = (_, { params }) => {
  const product = findProduct(params.id);
  // A product without a leaflet is a normal, empty answer and not an error.
  if (!product || product.hasNoLeaflet) return success([]);
  const { name, use, isRefrigerated, isControlled } = product;
  const sections = {
    'Para que este medicamento é indicado?': `${name} é indicado para ${use}.`,
    'Como este medicamento funciona?': `O princípio ativo age no organismo para ${use}. O efeito começa em cerca de uma hora.`,
    'Quando não devo usar este medicamento?':
      'Não use se você tem alergia a qualquer componente da fórmula. Na gravidez, só use com orientação médica.',
    'Onde e como devo guardar este medicamento?': isRefrigerated
      ? 'Guarde na geladeira, entre 2 °C e 8 °C. Não congele.'
      : 'Guarde em temperatura ambiente, entre 15 °C e 30 °C, longe da luz e da umidade.',
    'Como devo usar este medicamento?': isControlled
      ? 'Use somente a dose e pelo tempo que estão na sua receita.'
      : 'Siga a orientação do seu médico ou farmacêutico. Não use mais do que a dose indicada.',
    'O que fazer se eu esquecer uma dose?':
      'Tome assim que lembrar. Se estiver perto da próxima dose, pule a que esqueceu e não tome em dobro.',
    'Quais males este medicamento pode me causar?':
      'Podem ocorrer enjoo, dor de cabeça e sonolência. Avise o seu médico se aparecer qualquer reação.',
  };
  // Sections are numbered from 1 in the order written above, so one inserted in the middle
  // renumbers those after it.
  return success(
    Object.entries(sections).map(([no_secao, tx_informacao_bula], place) => ({
      secao_id: place + 1,
      no_secao,
      tx_informacao_bula,
    })),
  );
};

/**
 * Keep these sorted by `factor`, with `null` last: `competitorPrices` doesn't sort, and it relies
 * on the first being the only one below 1.
 */
const competitors = [
  {
    id_farma: 61,
    no_farma: 'Farmácia do Largo',
    factor: 0.96,
    ds_url_farmacia: 'https://largo.example/oferta',
  },
  { id_farma: 62, no_farma: 'Drogaria Ponto Certo', factor: 1.12, ds_url_farmacia: 'null' },
  {
    id_farma: 63,
    no_farma: 'Drogaria Boa Jornada',
    factor: 1.25,
    ds_url_farmacia: 'https://jornada.example',
  },
  { id_farma: 64, no_farma: 'Farmácia Duas Torres', factor: null, ds_url_farmacia: null },
];

/** Lists prices from low to high. Only for products with an even id, one is lower than the marketplace's. */
export const competitorPrices: Handler = (_, { query }) => {
  const product = products.find(each => ean(each) === query.ean);
  if (!product) return { data: [] };
  // A product at 10.00 gives 9.60, 11.20, 12.50 and `null`. Without the check on `factor`, the
  // missing price would be sent as 0.
  const prices = competitors.map(({ factor, ...pharmacy }) => ({
    ...pharmacy,
    vl_preco: factor && Math.round(product.price * factor * 100) / 100,
  }));
  // An odd id drops the first entry, the only one cheaper than the product's own price.
  return { data: product.id % 2 ? prices.slice(1) : prices };
};
