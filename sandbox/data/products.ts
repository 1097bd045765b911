/**
 * Builds the product catalogue from short rows. `medicines` and `healthProducts` turn the rows of
 * one aisle into `Product` objects: they fill in the usual values, then let the row's last item
 * override them. The result, `ownProducts`, passes through `sameFromOthers`, which derives two
 * more products from each plain generic, and `products` joins both lists. All of it runs once,
 * when the module loads, so importers share the same objects. `pictures` and `fabs` have to stand
 * above the rows, which read them while they are being built.
 */
export type PictureKind = 'box' | 'bottle' | 'tube' | 'spray' | 'pen' | 'pot' | 'device' | 'pack';

/**
 * The optional fields are set just where a row differs from the usual case, so a missing flag
 * means no. Whoever adds a field should also decide whether `sameFromOthers` has to pass it on,
 * since that function copies by name and leaves out what it does not list.
 */
export type Product = {
  /**
   * Rows written by hand use 1001 to 1999, derived ones 2001 to 3999. As 1000 is a multiple of 4,
   * a product and its derived versions take the same factor in `priceAt`: 1002, 2002 and 3002 all
   * leave 2.
   */
  id: number;
  name: string;
  /** Strength and pack. */
  presentation: string;
  /**
   * Links a brand to its generics, so the text must be the same on both sides: Dorvanil (1008) has
   * 'Dipirona monoidratada', as 1002 and 1003 do. In `medicines` it is the product's name unless
   * the row says otherwise.
   */
  ingredient: string;
  /**
   * For plain generics this must be one of the texts in `fabs`, because `sameFromOthers` compares
   * it with them to leave out the product's own laboratory.
   */
  maker: string;
  /**
   * In `medicines` it also selects the picture, so it has to be a key of `pictures`; in
   * `healthProducts` it is free text.
   */
  form: string;
  /**
   * An id from `aisles`. It comes from the first argument of `medicines` or `healthProducts`, and
   * one aisle can be filled by both, as 3 and 9 are.
   */
  aisle: number;
  /** Price at the first partner, in reais; the others derive theirs from it. */
  price: number;
  /** The purpose, worded to follow "é indicado para" on the product page. */
  use: string;
  /**
   * Looked up by form for medicines, and 'pack' for health products unless the row names another
   * kind.
   */
  picture: PictureKind;
  /** Sold by this partner only. */
  only?: number;
  /**
   * Set by `medicines` and left out by `healthProducts`. Rows 1047 and 1063 sit among the
   * medicines but turn it off, which also keeps `sameFromOthers` from deriving versions of them.
   */
  isMedicine?: boolean;
  /**
   * Belongs to this one product: the versions from other laboratories do not inherit it, nor
   * `promotion`, `express`, `subsidy` or `tiers`.
   */
  bestSeller?: boolean;
  /** Saving over the former price, in percent. */
  promotion?: number;
  express?: boolean;
  /** Share that the company pays, in percent. */
  subsidy?: number;
  /** Share of the price left after the company's refund, in percent. */
  refundPrice?: number;
  /** Laboratory discount: from `units` on, a unit costs this much less, in percent. */
  tiers?: { units: number; discount: number }[];
  /**
   * A row that sets it gets no versions from other laboratories. Since the values start at 1, a
   * plain truth test is enough to tell whether it is set.
   */
  status?: 1 | 2 | 3 | 4 | 5;
  /**
   * 0 differs from a missing value: product 1047 has a stock of 0, while most rows state none.
   * Compare with undefined, as a truth test would treat the two alike.
   */
  stock?: number;
  /**
   * Appears in the rows together with `stock`, as in 1034 with 2 and 4. Its values lie in the
   * range of `status`, but the type is a plain number, so the compiler would accept others.
   */
  nextStatus?: number;
  /**
   * Passed on to the versions from other laboratories, like `isRefrigerated` and `lock`, so 2050
   * and 3050 are controlled because 1050 is.
   */
  isControlled?: boolean;
  isRefrigerated?: boolean;
  /**
   * The text that explains why the sale is barred. As it is passed on, 2062 and 3062 show the same
   * one as 1062.
   */
  lock?: string;
  alert?: { text: string; confirm: string; cancel: string };
  /**
   * Usual for health products. A row in `medicines` that is no medicine has to set it by hand next
   * to `isMedicine: false`, as 1047 and 1063 do.
   */
  hasNoLeaflet?: boolean;
  /** Sold under a brand name: generics of the same ingredient can replace it. */
  isBrand?: boolean;
  /** Set if no partner prices the product: the one reference price that is known. */
  knownPrice?: 'average' | 'highest' | 'lowest';
  /** Shown, but not for sale. */
  isNotSold?: boolean;
};

// biome-ignore format: one row per aisle
export const aisles = [
  { id: 1, name: 'Dor e febre', icon: 'pill' },
  { id: 2, name: 'Coração e pressão', icon: 'heart' },
  { id: 3, name: 'Diabetes', icon: 'drop' },
  { id: 4, name: 'Estômago e intestino', icon: 'leaf' },
  { id: 5, name: 'Alergia e respiração', icon: 'wind' },
  { id: 6, name: 'Antibióticos', icon: 'shield' },
  { id: 7, name: 'Sono e saúde mental', icon: 'moon' },
  { id: 8, name: 'Hormônios e saúde íntima', icon: 'person' },
  { id: 9, name: 'Vitaminas e suplementos', icon: 'sun' },
  { id: 10, name: 'Primeiros socorros', icon: 'cross' },
  { id: 11, name: 'Pele e higiene', icon: 'drop' },
];

/**
 * Keys must equal the `form` of the rows to the letter, accents included. With string keys the
 * compiler accepts any form, so one that is missing here would leave a medicine with an undefined
 * picture; add the form here before using it in `medicines`.
 */
const pictures: Record<string, PictureKind> = {
  Comprimido: 'box',
  Cápsula: 'box',
  Xarope: 'bottle',
  Gotas: 'bottle',
  Solução: 'bottle',
  Creme: 'tube',
  Gel: 'tube',
  Pomada: 'tube',
  Aerossol: 'spray',
  'Spray nasal': 'spray',
  Injetável: 'pen',
};

/**
 * Order is what gives the items their meaning. Five of them are text, so swapping, say, maker and
 * form still compiles. `more` can replace any field of the product, not just add the optional
 * ones.
 */
type Row = [
  id: number,
  name: string,
  presentation: string,
  maker: string,
  form: string,
  price: number,
  use: string,
  more?: Partial<Product>,
];

/**
 * `more` is spread last so that it wins over the values above it. Row 1008 first gets its own
 * name, 'Dorvanil', as ingredient, and then 'Dipirona monoidratada' from `more`; spread earlier,
 * the brand would lose its link to the generics.
 */
const medicines = (aisle: number, rows: Row[]): Product[] =>
  rows.map(([id, name, presentation, maker, form, price, use, more]) => ({
    id,
    name,
    presentation,
    ingredient: name,
    maker,
    form,
    aisle,
    price,
    use,
    picture: pictures[form],
    isMedicine: true,
    ...more,
  }));

/**
 * Does not look the form up in `pictures`, so a new form needs no entry there; a row that wants
 * something other than 'pack' says so, as 1026 does with 'device'. Without `isMedicine`, these
 * products stop at the first test in `sameFromOthers`.
 */
const healthProducts = (aisle: number, rows: Row[]): Product[] =>
  rows.map(([id, name, presentation, maker, form, price, use, more]) => ({
    id,
    name,
    presentation,
    ingredient: '',
    maker,
    form,
    aisle,
    price,
    use,
    picture: 'pack',
    hasNoLeaflet: true,
    ...more,
  }));

/**
 * The order of the entries counts: `sameFromOthers` numbers and prices its versions by it, so
 * reordering would give existing ids to other laboratories. A fourth entry would need a third
 * price factor there, or the price becomes NaN, and its ids would pass 4000.
 */
const fabs = { a: 'Laboratório Serrano', b: 'Farmoquímica Ipiranga do Sul', c: 'Laboratório Vila Clara' };

/** Ids stay between 1001 and 1999: `sameFromOthers` adds 1000 and 2000 to them. */
// biome-ignore format: one row per product
const ownProducts: Product[] = [
  ...medicines(1, [
    [1001, 'Paracetamol', '750 mg, 20 comprimidos', fabs.a, 'Comprimido', 12.9, 'aliviar dores e baixar a febre', { express: true, bestSeller: true }],
    [1002, 'Dipirona monoidratada', '500 mg, 30 comprimidos', fabs.b, 'Comprimido', 15.49, 'aliviar dores e baixar a febre', { express: true, bestSeller: true, promotion: 15 }],
    [1003, 'Dipirona monoidratada', '500 mg/ml, gotas, 20 ml', fabs.b, 'Gotas', 8.99, 'aliviar dores e baixar a febre', { express: true }],
    [1004, 'Ibuprofeno', '600 mg, 20 comprimidos', fabs.c, 'Comprimido', 19.9, 'aliviar dores e inflamações', { bestSeller: true, promotion: 20, express: true }],
    [1005, 'Nimesulida', '100 mg, 12 comprimidos', fabs.a, 'Comprimido', 11.5, 'aliviar dores e inflamações', { express: true }],
    [1006, 'Diclofenaco sódico', '50 mg, 20 comprimidos', fabs.c, 'Comprimido', 13.2, 'tratar dores e inflamações das articulações'],
    [1007, 'Cloridrato de ciclobenzaprina', '10 mg, 15 comprimidos', fabs.b, 'Comprimido', 17.8, 'relaxar a musculatura'],
    [1008, 'Dorvanil', '1 g, 10 comprimidos', 'Laboratório Almenara', 'Comprimido', 32.9, 'aliviar dores e baixar a febre', { isBrand: true, ingredient: 'Dipirona monoidratada', express: true }],
    [1009, 'Flexamir', '600 mg, 10 comprimidos', 'Laboratório Almenara', 'Comprimido', 27.4, 'aliviar dores e inflamações', { isBrand: true, ingredient: 'Ibuprofeno', status: 3 }],
  ]),
  ...medicines(2, [
    [1010, 'Losartana potássica', '50 mg, 30 comprimidos', fabs.a, 'Comprimido', 18.0, 'controlar a pressão alta', { subsidy: 50, bestSeller: true, express: true }],
    [1011, 'Maleato de enalapril', '10 mg, 30 comprimidos', fabs.b, 'Comprimido', 14.4, 'controlar a pressão alta', { subsidy: 50 }],
    [1012, 'Besilato de anlodipino', '5 mg, 30 comprimidos', fabs.c, 'Comprimido', 16.9, 'controlar a pressão alta', { subsidy: 30 }],
    [1013, 'Atenolol', '50 mg, 30 comprimidos', fabs.a, 'Comprimido', 13.75, 'controlar a pressão e o ritmo do coração'],
    [1014, 'Hidroclorotiazida', '25 mg, 30 comprimidos', fabs.b, 'Comprimido', 7.9, 'eliminar líquidos e baixar a pressão'],
    [1015, 'Furosemida', '40 mg, 20 comprimidos', fabs.c, 'Comprimido', 9.6, 'eliminar líquidos retidos'],
    [1016, 'Sinvastatina', '20 mg, 30 comprimidos', fabs.a, 'Comprimido', 24.9, 'baixar o colesterol', { promotion: 25 }],
    [1017, 'Rosuvastatina cálcica', '10 mg, 30 comprimidos', fabs.b, 'Comprimido', 62.0, 'baixar o colesterol', { bestSeller: true, tiers: [{ units: 1, discount: 20 }, { units: 2, discount: 30 }, { units: 3, discount: 40 }] }],
    [1018, 'Atorvastatina cálcica', '20 mg, 30 comprimidos', fabs.c, 'Comprimido', 48.5, 'baixar o colesterol', { tiers: [{ units: 2, discount: 15 }, { units: 4, discount: 25 }] }],
    [1019, 'Vilosarta', '50 mg, 30 comprimidos', 'Laboratório Almenara', 'Comprimido', 64.9, 'controlar a pressão alta', { isBrand: true, ingredient: 'Losartana potássica', tiers: [{ units: 1, discount: 10 }, { units: 3, discount: 25 }] }],
  ]),
  ...medicines(3, [
    [1020, 'Cloridrato de metformina', '850 mg, 30 comprimidos', fabs.a, 'Comprimido', 12.3, 'controlar a glicose no sangue', { subsidy: 60, bestSeller: true }],
    [1021, 'Glibenclamida', '5 mg, 30 comprimidos', fabs.b, 'Comprimido', 10.9, 'controlar a glicose no sangue'],
    [1022, 'Gliclazida', '30 mg, 30 comprimidos', fabs.c, 'Comprimido', 27.6, 'controlar a glicose no sangue', { refundPrice: 60 }],
    [1023, 'Insulina glargina', '100 UI/ml, caneta de 3 ml', fabs.a, 'Injetável', 118.9, 'controlar a glicose no sangue', { isRefrigerated: true }],
    [1024, 'Insulina humana NPH', '100 UI/ml, frasco de 10 ml', fabs.b, 'Injetável', 46.2, 'controlar a glicose no sangue', { isRefrigerated: true, subsidy: 50 }],
  ]),
  ...healthProducts(3, [
    [1025, 'Tiras para teste de glicemia', '50 tiras', 'Medicare Sul', 'Teste', 89.9, 'medir a glicose com o seu medidor', { promotion: 10 }],
    [1026, 'Medidor de glicemia', 'aparelho com 10 tiras e lancetador', 'Medicare Sul', 'Aparelho', 79.0, 'medir a glicose em casa', { picture: 'device' }],
  ]),
  ...medicines(4, [
    [1030, 'Omeprazol', '20 mg, 28 cápsulas', fabs.c, 'Cápsula', 21.9, 'tratar azia, gastrite e refluxo', { bestSeller: true, express: true, promotion: 30 }],
    [1031, 'Pantoprazol sódico', '40 mg, 28 comprimidos', fabs.a, 'Comprimido', 33.4, 'tratar azia, gastrite e refluxo'],
    [1032, 'Simeticona', '75 mg/ml, gotas, 15 ml', fabs.b, 'Gotas', 12.8, 'aliviar gases', { express: true }],
    [1033, 'Domperidona', '10 mg, 30 comprimidos', fabs.c, 'Comprimido', 19.2, 'aliviar enjoo e má digestão'],
    [1034, 'Cloridrato de ondansetrona', '8 mg, 10 comprimidos', fabs.a, 'Comprimido', 38.7, 'evitar enjoo e vômito', { stock: 2, nextStatus: 4, express: true }],
    [1035, 'Lactulose', '667 mg/ml, xarope, 120 ml', fabs.b, 'Xarope', 29.9, 'regular o intestino', { status: 5 }],
    // Cheaper than its generics.
    [1036, 'Gastrivel', '20 mg, 28 cápsulas', 'Laboratório Almenara', 'Cápsula', 16.9, 'tratar azia, gastrite e refluxo', { isBrand: true, ingredient: 'Omeprazol' }],
    [1037, 'Bromoprida', '10 mg, 20 comprimidos', fabs.c, 'Comprimido', 12.6, 'aliviar enjoo e má digestão', { knownPrice: 'average' }],
    [1038, 'Sulfato de magnésio', 'pó, 30 g', fabs.a, 'Solução', 9.5, 'aliviar a prisão de ventre', { knownPrice: 'highest' }],
    [1039, 'Hidróxido de alumínio', '60 mg/ml, 150 ml', fabs.b, 'Solução', 11.2, 'aliviar a azia', { knownPrice: 'lowest' }],
  ]),
  ...medicines(5, [
    [1040, 'Loratadina', '10 mg, 12 comprimidos', fabs.a, 'Comprimido', 14.6, 'aliviar os sintomas da alergia', { express: true, bestSeller: true }],
    [1041, 'Desloratadina', '0,5 mg/ml, xarope, 60 ml', fabs.b, 'Xarope', 31.5, 'aliviar os sintomas da alergia'],
    [1042, 'Budesonida', '50 mcg, spray nasal, 120 doses', fabs.c, 'Spray nasal', 44.9, 'tratar a rinite', { stock: 2, nextStatus: 2 }],
    [1043, 'Sulfato de salbutamol', '100 mcg, aerossol, 200 doses', fabs.a, 'Aerossol', 22.4, 'abrir as vias respiratórias na crise de asma', { express: true, subsidy: 40 }],
    [1044, 'Acetilcisteína', '40 mg/ml, xarope, 120 ml', fabs.b, 'Xarope', 26.9, 'soltar o catarro'],
    [1045, 'Prednisolona', '3 mg/ml, solução, 60 ml', fabs.c, 'Solução', 18.3, 'tratar alergias e inflamações'],
    [1046, 'Cloridrato de fexofenadina', '180 mg, 10 comprimidos', fabs.a, 'Comprimido', 39.9, 'aliviar os sintomas da alergia', { isNotSold: true }],
    [1047, 'Cloreto de sódio', '0,9%, spray nasal, 50 ml', fabs.b, 'Spray nasal', 16.8, 'limpar o nariz', { stock: 0, nextStatus: 4, isMedicine: false, hasNoLeaflet: true }],
  ]),
  ...medicines(6, [
    [1050, 'Amoxicilina', '500 mg, 21 cápsulas', fabs.a, 'Cápsula', 28.9, 'tratar infecções por bactérias', { isControlled: true }],
    [1051, 'Amoxicilina com clavulanato de potássio', '875 mg + 125 mg, 14 comprimidos', fabs.b, 'Comprimido', 69.9, 'tratar infecções por bactérias', { isControlled: true }],
    [1052, 'Azitromicina di-hidratada', '500 mg, 5 comprimidos', fabs.c, 'Comprimido', 24.5, 'tratar infecções por bactérias', { isControlled: true, express: true }],
    [1053, 'Cefalexina', '500 mg, 8 comprimidos', fabs.a, 'Comprimido', 19.7, 'tratar infecções por bactérias', { isControlled: true, status: 4 }],
  ]),
  ...medicines(7, [
    [1060, 'Cloridrato de sertralina', '50 mg, 30 comprimidos', fabs.b, 'Comprimido', 42.9, 'tratar a depressão e a ansiedade', { isControlled: true, subsidy: 50 }],
    [1061, 'Oxalato de escitalopram', '10 mg, 30 comprimidos', fabs.c, 'Comprimido', 54.9, 'tratar a depressão e a ansiedade', { isControlled: true }],
    [1062, 'Clonazepam', '2 mg, 30 comprimidos', fabs.a, 'Comprimido', 16.2, 'tratar crises de ansiedade e epilepsia', { isControlled: true, lock: 'A Anvisa não permite a venda deste medicamento pela internet.' }],
    [1063, 'Melatonina', '0,21 mg, 60 comprimidos', fabs.b, 'Comprimido', 34.9, 'ajudar a pegar no sono', { isMedicine: false, hasNoLeaflet: true }],
  ]),
  ...medicines(8, [
    [1070, 'Levotiroxina sódica', '50 mcg, 30 comprimidos', fabs.a, 'Comprimido', 15.9, 'repor o hormônio da tireoide', { subsidy: 50, bestSeller: true }],
    [1071, 'Levonorgestrel com etinilestradiol', '0,15 mg + 0,03 mg, 21 comprimidos', fabs.b, 'Comprimido', 9.9, 'evitar a gravidez', { express: true }],
    [1072, 'Citrato de sildenafila', '50 mg, 4 comprimidos', fabs.c, 'Comprimido', 18.6, 'tratar a disfunção erétil', { express: true }],
    [1073, 'Finasterida', '5 mg, 30 comprimidos', fabs.a, 'Comprimido', 58.2, 'tratar o aumento da próstata'],
    [1074, 'Isotretinoína', '20 mg, 30 cápsulas', fabs.b, 'Cápsula', 129.0, 'tratar a acne grave', { isControlled: true, alert: { text: 'Este medicamento causa [b]graves defeitos no bebê[b] quando usado na gravidez. Só continue se você tem acompanhamento médico.', confirm: 'Tenho acompanhamento médico', cancel: 'Cancelar' } }],
    [1075, 'Nistatina', '25.000 UI/g, creme, 60 g', fabs.c, 'Creme', 17.1, 'tratar a candidíase', { status: 3 }],
  ]),
  ...medicines(9, [
    [1080, 'Colecalciferol (vitamina D)', '7.000 UI, 8 cápsulas', fabs.a, 'Cápsula', 36.9, 'repor a vitamina D', { promotion: 20, bestSeller: true }],
    [1081, 'Sulfato ferroso', '40 mg, 50 comprimidos', fabs.b, 'Comprimido', 8.4, 'tratar a anemia por falta de ferro'],
    [1082, 'Ácido fólico', '5 mg, 30 comprimidos', fabs.c, 'Comprimido', 9.2, 'repor o ácido fólico'],
  ]),
  ...healthProducts(9, [
    [1083, 'Vitamina C com zinco', '30 comprimidos efervescentes', 'Nutrivida', 'Suplemento', 27.9, 'complementar a alimentação', { picture: 'pot', express: true, promotion: 15 }],
    [1084, 'Ômega 3', '1.000 mg, 60 cápsulas', 'Nutrivida', 'Suplemento', 49.9, 'complementar a alimentação', { picture: 'pot', only: 2 }],
  ]),
  ...healthProducts(10, [
    [1090, 'Soro fisiológico 0,9%', 'frasco de 500 ml', fabs.a, 'Solução', 8.9, 'limpar feridas e fazer inalação', { picture: 'bottle', express: true }],
    [1091, 'Álcool 70%', 'frasco de 1 litro', 'Clara Limpa', 'Solução', 11.9, 'limpar a pele e superfícies', { picture: 'bottle' }],
    [1092, 'Curativos adesivos', 'caixa com 40 unidades', 'Cuidar Bem', 'Curativo', 12.5, 'proteger pequenos cortes', { picture: 'box', express: true }],
    [1093, 'Gaze estéril', '10 pacotes com 10 unidades', 'Cuidar Bem', 'Curativo', 14.9, 'cobrir e limpar feridas'],
    [1094, 'Termômetro digital', '1 unidade', 'Medicare Sul', 'Aparelho', 24.9, 'medir a temperatura do corpo', { picture: 'device', express: true, promotion: 10 }],
    [1095, 'Medidor de pressão de braço', 'aparelho automático', 'Medicare Sul', 'Aparelho', 159.9, 'medir a pressão em casa', { picture: 'device', status: 2 }],
  ]),
  ...healthProducts(11, [
    [1100, 'Protetor solar FPS 50', 'loção, 200 ml', 'Pele Clara', 'Loção', 54.9, 'proteger a pele do sol', { picture: 'tube', promotion: 25, bestSeller: true }],
    [1101, 'Hidratante corporal sem perfume', 'loção, 400 ml', 'Pele Clara', 'Loção', 39.9, 'hidratar a pele seca', { picture: 'bottle' }],
    [1102, 'Creme para assaduras', 'bisnaga de 60 g', 'Pele Clara', 'Creme', 21.9, 'proteger a pele do bebê', { picture: 'tube' }],
    [1103, 'Fralda geriátrica', 'tamanho G, 16 unidades', 'Cuidar Bem', 'Fralda', 47.9, 'proteger de dia e de noite', { subsidy: 30 }],
    [1104, 'Creme dental com flúor', 'bisnaga de 90 g', 'Sorriso Vivo', 'Creme dental', 6.9, 'proteger os dentes contra cáries', { picture: 'tube', only: 2 }],
  ]),
];

/** The same medicine from the other two laboratories: plain generics, at prices of their own. */
function sameFromOthers(product: Product): Product[] {
  // Lets through plain generics alone. A brand has one maker, and a product with a `status` or a
  // `knownPrice` stands for a special case that its versions would not carry, as neither field is
  // copied. So 1053, with status 4, yields nothing.
  if (!product.isMedicine || product.isBrand || product.status || product.knownPrice) return [];
  // Fields are picked by name instead of spreading the product, so that its offers, stock and
  // alert stay with it.
  const { id, name, presentation, ingredient, form, aisle, price, use, picture, isMedicine } = product;
  // These go along to both versions. Where the product lacks one, the version has the key with the
  // value undefined, which reads the same as a missing field but shows up in a list of keys.
  const { isControlled, isRefrigerated, lock } = product;
  // Two laboratories remain after the filter, and `place` is 0 or 1 among those, not a fixed
  // number for each laboratory. Ibuprofeno (1004, 19.90) is made by `fabs.c`, so `fabs.a` gets id
  // 2004 at 19.9 * 0.92 = 18.308, rounded to 18.31, and `fabs.b` gets 3004 at 19.9 * 1.14 =
  // 22.686, rounded to 22.69. A maker from outside `fabs` would leave three, and the third would
  // have no factor.
  return Object.values(fabs)
    .filter(maker => maker !== product.maker)
    .map((maker, place) => ({
      ...{ name, presentation, ingredient, maker, form, aisle, use, picture, isMedicine },
      ...{ isControlled, isRefrigerated, lock },
      id: id + 1000 * (place + 1),
      price: Math.round(price * [0.92, 1.14][place] * 100) / 100,
    }));
}

/**
 * The written products come first, in their own order, then the derived ones in pairs: 2001, 3001,
 * 2002, 3002. The list is therefore not sorted by id, and a search by id has to look through it.
 */
export const products: Product[] = [...ownProducts, ...ownProducts.flatMap(sameFromOthers)];
