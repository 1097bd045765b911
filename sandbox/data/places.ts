/** City ids are those of the national statistics office. */
export type City = {
  /**
   * Also identifies the city in `citiesByState` and in `city_id` of `pickUpPoints`: 3550308 is São
   * Paulo in all three, so a change of id has to be made in each of them.
   */
  id: number;
  /**
   * Streets refer to their city by name, so the spelling, accents included, has to match `city` in
   * `streets`.
   */
  name: string;
  /**
   * State code, as in the keys of `citiesByState`.
   */
  uf: string;
  /**
   * Ids from `partners`, in the form that `sectionsOf` takes. For each id listed, `stores` has a
   * pharmacy of that partner at the coordinates of a street in the city: Campinas lists 1, and
   * store 502 has the coordinates of Rua Coronel Quirino. Adding a partner here without a store
   * breaks that match.
   */
  partners: number[];
};

// biome-ignore format: one row per city
export const servedCities: City[] = [
  { id: 3550308, name: 'São Paulo', uf: 'SP', partners: [1, 2] },
  { id: 3509502, name: 'Campinas', uf: 'SP', partners: [1] },
  { id: 3304557, name: 'Rio de Janeiro', uf: 'RJ', partners: [2] },
  { id: 4106902, name: 'Curitiba', uf: 'PR', partners: [2] },
];

/** The cities that address forms offer: a few of each state that is served, the capital of the others. */
// biome-ignore format: one row per state
export const citiesByState: Record<string, [id: number, name: string][]> = {
  AC: [[1200401, 'Rio Branco']],
  AL: [[2704302, 'Maceió']],
  AP: [[1600303, 'Macapá']],
  AM: [[1302603, 'Manaus']],
  BA: [[2927408, 'Salvador']],
  CE: [[2304400, 'Fortaleza']],
  DF: [[5300108, 'Brasília']],
  ES: [[3205309, 'Vitória']],
  GO: [[5208707, 'Goiânia']],
  MA: [[2111300, 'São Luís']],
  MT: [[5103403, 'Cuiabá']],
  MS: [[5002704, 'Campo Grande']],
  MG: [[3106200, 'Belo Horizonte']],
  PA: [[1501402, 'Belém']],
  PB: [[2507507, 'João Pessoa']],
  PR: [[4106902, 'Curitiba'], [4113700, 'Londrina']],
  PE: [[2605459, 'Fernando de Noronha'], [2611606, 'Recife']],
  PI: [[2211001, 'Teresina']],
  RJ: [[3303302, 'Niterói'], [3304557, 'Rio de Janeiro']],
  RN: [[2408102, 'Natal']],
  RS: [[4314902, 'Porto Alegre']],
  RO: [[1100205, 'Porto Velho']],
  RR: [[1400100, 'Boa Vista']],
  SC: [[4205407, 'Florianópolis']],
  SP: [[3509502, 'Campinas'], [3518800, 'Guarulhos'], [3534401, 'Osasco'], [3548500, 'Santos'], [3550308, 'São Paulo']],
  SE: [[2800308, 'Aracaju']],
  TO: [[1721000, 'Palmas']],
};

/**
 * A street has one point for its whole length and no house numbers. Its city may be one that is
 * not in `servedCities`, so finding a street does not mean that a partner delivers there.
 */
export type Street = {
  name: string;
  district: string;
  /**
   * The name, not the id that `City` and `pickUpPoints` use; compare it together with `uf`.
   */
  city: string;
  uf: string;
  /**
   * Text with a hyphen: as a number, '01310-100' would lose its leading zero. To compare it with
   * digits alone, take the hyphen out first.
   */
  postcode: string;
  /**
   * Decimal degrees, negative south of the equator. The stores repeat a street's values exactly:
   * 501 has those of Avenida Paulista. If a street's point is moved, its store has to move too.
   */
  lat: number;
  /**
   * Decimal degrees, negative west of Greenwich. Swapping it with `lat` still compiles, as both
   * are numbers.
   */
  lng: number;
};

/**
 * Turns short rows into `Street` objects and repeats the city and state on each, so one call
 * covers one city. A row holds name, district, postcode, latitude and longitude in that order; the
 * first three are all text, so the compiler does not notice if they change places.
 */
const streetsOf = (city: string, uf: string, rows: [string, string, string, number, number][]): Street[] =>
  rows.map(([name, district, postcode, lat, lng]) => ({ name, district, city, uf, postcode, lat, lng }));

// biome-ignore format: one row per street
export const streets: Street[] = [
  ...streetsOf('São Paulo', 'SP', [
    ['Avenida Paulista', 'Bela Vista', '01310-100', -23.5614, -46.6559],
    ['Rua Augusta', 'Consolação', '01305-000', -23.5535, -46.6546],
    ['Rua da Consolação', 'Consolação', '01301-000', -23.5489, -46.6487],
    ['Rua Oscar Freire', 'Cerqueira César', '01426-001', -23.5629, -46.669],
    ['Rua Haddock Lobo', 'Cerqueira César', '01414-001', -23.5598, -46.6655],
    ['Avenida Brigadeiro Faria Lima', 'Itaim Bibi', '04538-132', -23.5868, -46.6823],
    ['Rua dos Pinheiros', 'Pinheiros', '05422-001', -23.5652, -46.6843],
    ['Rua Vergueiro', 'Liberdade', '01504-001', -23.5713, -46.6397],
    ['Avenida Ipiranga', 'República', '01046-010', -23.5446, -46.6428],
    ['Rua 25 de Março', 'Centro', '01021-000', -23.5419, -46.631],
  ]),
  ...streetsOf('Campinas', 'SP', [
    ['Avenida Francisco Glicério', 'Centro', '13012-000', -22.906, -47.0608],
    ['Rua Barão de Jaguara', 'Centro', '13015-001', -22.9047, -47.0585],
    ['Rua Coronel Quirino', 'Cambuí', '13025-001', -22.8986, -47.051],
    ['Avenida José de Souza Campos', 'Cambuí', '13025-320', -22.8937, -47.05],
    ['Avenida Albino José Barbosa de Oliveira', 'Barão Geraldo', '13084-008', -22.8306, -47.079],
  ]),
  ...streetsOf('Rio de Janeiro', 'RJ', [
    ['Avenida Atlântica', 'Copacabana', '22010-000', -22.9663, -43.1757],
    ['Rua Barata Ribeiro', 'Copacabana', '22011-001', -22.9661, -43.1826],
    ['Rua Visconde de Pirajá', 'Ipanema', '22410-000', -22.9844, -43.2055],
    ['Rua Voluntários da Pátria', 'Botafogo', '22270-000', -22.9513, -43.187],
    ['Rua do Catete', 'Catete', '22220-000', -22.9262, -43.1769],
    ['Rua Conde de Bonfim', 'Tijuca', '20520-053', -22.9248, -43.2325],
    ['Avenida Rio Branco', 'Centro', '20040-002', -22.9053, -43.1776],
    ['Avenida das Américas', 'Barra da Tijuca', '22640-100', -23.0003, -43.3486],
  ]),
  ...streetsOf('Curitiba', 'PR', [
    ['Rua XV de Novembro', 'Centro', '80020-310', -25.4299, -49.2697],
    ['Rua Comendador Araújo', 'Centro', '80420-000', -25.4359, -49.2808],
    ['Avenida Sete de Setembro', 'Centro', '80230-010', -25.4401, -49.268],
    ['Avenida do Batel', 'Batel', '80420-090', -25.4423, -49.2876],
    ['Avenida Cândido de Abreu', 'Centro Cívico', '80530-000', -25.4181, -49.2686],
    ['Rua Padre Anchieta', 'Mercês', '80730-000', -25.4296, -49.2954],
  ]),
  // No partner delivers here.
  ...streetsOf('Fernando de Noronha', 'PE', [
    ['Alameda do Boldró', 'Boldró', '53990-000', -3.8469, -32.4235],
  ]),
];

/** Pharmacies that deliver to addresses. At a company's `pickUpPoints`, below, its employees collect orders. */
// biome-ignore format: one row per store
export const stores = [
  { id: 501, partner_id: 1, nm: 'Farmácia Pitangueira Paulista', lat: -23.5614, lng: -46.6559 },
  { id: 502, partner_id: 1, nm: 'Farmácia Pitangueira Cambuí', lat: -22.8986, lng: -47.051 },
  { id: 503, partner_id: 2, nm: 'Drogaria Mirante Azul Copacabana', lat: -22.9661, lng: -43.1826 },
  { id: 504, partner_id: 2, nm: 'Drogaria Mirante Azul Batel', lat: -25.4423, lng: -49.2876 },
  { id: 505, partner_id: 2, nm: 'Drogaria Mirante Azul Pinheiros', lat: -23.5652, lng: -46.6843 },
];

// biome-ignore format: one row per point
export const pickUpPoints = [
  { id: 601, company_id: 10, nm: 'Grupo Vale Sereno - Sede', end: 'Avenida Paulista, 1374, Bela Vista, São Paulo', lat: -23.5622, lng: -46.6548, uf: 'SP', pid: 1, city_id: 3550308, st_open: 1, st_locker: 1 },
  { id: 602, company_id: 10, nm: 'Grupo Vale Sereno - Fábrica', end: 'Avenida José de Souza Campos, 900, Cambuí, Campinas', lat: -22.8937, lng: -47.05, uf: 'SP', pid: 1, city_id: 3509502, st_open: 0, st_locker: 0 },
  { id: 603, company_id: 10, nm: 'Grupo Vale Sereno - Rio', end: 'Avenida Rio Branco, 156, Centro, Rio de Janeiro', lat: -22.9053, lng: -43.1776, uf: 'RJ', pid: 2, city_id: 3304557, st_open: 1, st_locker: 0 },
];
