// What the bench measures: each entry is a line of its table. Texts name what is tapped and seen, as in inPage.mjs.
import { setTimeout as wait } from 'node:timers/promises';

const home = 'Pagar com Pix';
const place = 'Receber pedido em Rua Augusta, 1508';

/** An account with 200 orders within 12 months, the latest with 60 products. */
const BUYS_MUCH = 115;

/** Opens the home as a returning user, waits until it rests, and then taps each text of `way`. */
async function enterHome(phone, { url, tokenOf }, way = [], userId = 101) {
  // Storage can be filled from any page of this address, and here the application doesn't run yet.
  await phone.open(`${url}/_sandbox/events`, '[]');
  const delivery = {
    address_id: 3001,
    address: 'Rua Augusta, 1508',
    lat: -23.5535,
    lng: -46.6546,
    uf: 'SP',
    pid: 1,
  };
  await phone.store({
    '@Saluvia: access_token': tokenOf(userId),
    '@Saluvia: user_id': String(userId),
    saluvia: JSON.stringify({ persistedCart: JSON.stringify({ delivery }) }),
  });
  await phone.open(url, home);
  await phone.rest();
  for (const text of way) {
    await phone.tap(text);
    await phone.rest();
  }
}

/** Times until a text is seen, as ratios to the time until the first text of a bare application. */
const starts = [
  { name: 'First text of the first page', goal: 1.2, measure: (phone, { url }) => phone.open(url, 'Entrar') },
  {
    name: 'A tap on "Entrar" at its first sight is answered',
    goal: 2.5,
    measure: async (phone, { url }) => {
      await phone.open(url, 'Entrar');
      await phone.tap('Entrar');
      return phone.see('E-mail');
    },
  },
  {
    name: 'Signed in, second visit: the usable home',
    goal: 2.5,
    prepare: (phone, services) => enterHome(phone, services),
    measure: (phone, { url }) => phone.open(url, home),
  },
  {
    // The browser stores the compiled scripts on the second visit, which slows that visit.
    name: 'Signed in, any later visit: the usable home',
    goal: 2.5,
    prepare: async (phone, services) => {
      await enterHome(phone, services);
      await phone.open(services.url, home);
      await phone.rest();
    },
    measure: (phone, { url }) => phone.open(url, home),
  },
].map(line => ({ ...line, unit: '× bare' }));

/** Runs in the page. Returns the KB of script loaded by `time`, and of the page's HTML, which may hold scripts. */
function scriptSize(time) {
  const files = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
  const scripts = files.filter(({ name, responseEnd }) => responseEnd < time && /\/$|\.js$/.test(name));
  return scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1000;
}

const script = {
  name: 'Script before the first page',
  goal: 700,
  unit: 'KB',
  measure: async (phone, { url }) => {
    const time = await phone.open(url, 'Entrar');
    return phone.run(scriptSize, time);
  },
};

/**
 * Each row holds its name, the taps that lead there from the home, the text to tap, and what must be seen then: of a
 * new screen the title, arrow or logo in its header. A second text stands for the screen's content, which may follow
 * later; the table tells when.
 */
const taps = [
  ['Tab "Busca"', [], 'Busca', 'Voltar', 'Adicionar'],
  ['Tab "Pedidos"', [], 'Pedidos', 'Pedidos', 'Em andamento'],
  ['Tab "Ajuda"', [], 'Ajuda', 'Saluvia', 'FAQ'],
  ['Back to "Início"', ['Busca'], 'Início', home],
  ['The delivery place: its chooser', [], place, 'Receber pedido', 'Casa'],
  ['The user menu', [], 'Menu', 'Editar conta', 'Cupons'],
  ['Menu entry "Cupons"', ['Menu'], 'Cupons', 'Voltar', 'Ativos'],
  ['Menu entry "Configurações"', ['Menu'], 'Configurações', 'Voltar', 'Desconto de Laboratório'],
  ['The wallet', [], 'Subsídio: abrir a carteira', 'Minha Carteira', 'Histórico'],
  ['"+" on a product of the home', [], 'Adicionar Paracetamol ao carrinho', 'Ver carrinho: 1…'],
  ['"Adicionar" on a product found', ['Busca'], 'Adicionar', 'Ver carrinho: 1…'],
  ['A product', ['Busca'], 'Paracetamol, 750 mg, 20 comprimidos', 'Voltar', 'Favorito'],
  ['The cart', ['Busca', 'Adicionar'], 'Ver carrinho: 1…', 'Carrinho', 'Próximo'],
  ['The search field', ['Busca'], 'Pesquise seu produto', 'Pesquise o produto...', 'Mais comprados'],
].map(([name, way, target, ...answers]) => ({
  name,
  goal: 100,
  unit: 'ms',
  prepare: (phone, services) => enterHome(phone, services, way),
  measure: phone => phone.answers(() => phone.tap(target), 'pointerup', ...answers),
}));

/** Scrolls like a user who looks for something: a flick, then half a second to look. */
const scroll = phone =>
  phone.framesWhile(async () => {
    for (let turn = 0; turn < 6; turn++) {
      await phone.flick();
      await wait(500);
    }
  });

/** Every list in its longest form. */
const lists = [
  {
    name: '100 products and 20 related',
    way: ['Busca', 'Pesquise seu produto'],
    more: async phone => {
      await phone.type('o');
      await phone.tap('Pesquisar por "o"');
      await phone.see('Adicionar');
    },
    tap: ['"Adicionar"', 'Adicionar', 'Ver carrinho: 1…'],
  },
  { name: '200 orders', way: ['Pedidos', 'Finalizados'] },
  {
    name: 'A cart of 60 lines',
    way: ['Pedir de novo…'],
    tap: ['"+"', 'Aumentar a quantidade', 'Quantidade: 2'],
  },
  {
    name: '12 months of extract',
    way: ['Subsídio: abrir a carteira'],
    tap: ['the choice of a month', 'Filtro…', 'Pesquisar...'],
  },
].flatMap(({ name, way, more, tap }) => {
  const prepare = async (phone, services) => {
    await enterHome(phone, services, way, BUYS_MUCH);
    await more?.(phone);
  };
  return [
    { name: `${name}: scrolling`, goal: 60, unit: 'frames/s', prepare, measure: scroll },
    tap && {
      name: `${name}: ${tap[0]}`,
      goal: 100,
      unit: 'ms',
      prepare,
      measure: phone => phone.answers(() => phone.tap(tap[1]), 'pointerup', tap[2]),
    },
  ].filter(Boolean);
});

const typing = {
  name: 'A letter typed over a full search list',
  goal: 100,
  unit: 'ms',
  prepare: async (phone, services) => {
    await enterHome(phone, services, ['Busca', 'Pesquise seu produto'], BUYS_MUCH);
    await phone.type('dipiron');
  },
  measure: phone => phone.answers(() => phone.type('a'), 'keydown', 'Pesquisar por "dipirona"'),
};

export const groups = { start: [...starts, script], taps, lists: [...lists, typing] };
