/*
 * Checks the rules for the home's notices and banners, and how `getBanners` asks for banners and
 * falls back. The notice and banner rules are called directly with small objects. For the loading
 * tests, `answer` replaces the adapter of `ApiV2`, so requests end in the list `asked` instead of
 * the network, and the user's data is put in the key-value store first.
 */
import { setItem } from '../../../platform/keyValueStore';
import { getBanners } from '../../../services/banners';
import { ApiV2 } from '../../../services/clients';
import type { Banner, HomeConfig } from '../../../types/home';
import { bannersToShow } from './bannerRules';
import { listNotices, type NoticeSources } from './notices';

const notices = (config?: HomeConfig, sources: Partial<NoticeSources> = {}) =>
  listNotices({ homeInfo: { header: {}, config }, ...sources });

test('notices are sorted: coupon, payment, prescription, scheduled purchase; each opens its screen', () => {
  const config = {
    qt_open_payments: 1,
    reqid_open_payment: 11,
    qt_problem_prescription: 3,
    reqid_problem_prescription: 12,
    qt_schedule_purchase: 1,
  };
  // `toMatchObject` ignores extra fields such as `Picture` and `description`, but the array's
  // length and order must fit.
  expect(notices(config, { coupons_qtd: 3 })).toMatchObject([
    { title: 'Você tem 3 cupons disponíveis!', route: 'Coupons' },
    {
      title: 'Voce tem um pagamento em aberto',
      route: 'UserDrugstorsStatus',
      params: { purchaseId: 11 },
    },
    {
      title: 'Voce tem 3 pedidos com problema na receita',
      route: 'Orders',
      params: { screen: 'UserMyPurchases', params: { purchaseId: 12 }, initial: false },
    },
    { title: 'Sua compra programada será efetuada amanhã!', route: 'ScheduledPurchases' },
  ]);
});

test('several open payments open the list of orders', () => {
  expect(notices({ qt_open_payments: 2, reqid_open_payment: 11 })).toMatchObject([
    {
      title: 'Voce tem 2 pagamentos em aberto',
      route: 'Orders',
      params: { screen: 'UserMyPurchases', params: { purchaseId: 11 } },
    },
  ]);
});

test('newer notices replace those of the menu', () => {
  expect(notices({ qt_open_payments: 1 }, { newer: { qt_open_payments: 0 } })).toEqual([]);
});

const coupon = { id: 1 };
// The title of each case goes into the "%s" of the test's name. An expected empty array demands
// that there be no notice at all, as the lengths are compared.
test.each<[string, Partial<NoticeSources>, object[]]>([
  ['one active coupon', { coupons_qtd: 1 }, [{ title: 'Você tem 1 cupom disponível!' }]],
  [
    'the first of the chosen coupons',
    { coupons_qtd: 0, showCoupons: true, vaccine_coupon: coupon, exam_coupon: coupon },
    [{ coupon: 'E' }],
  ],
  ['not to be shown', { showCoupons: false, coupon }, []],
  ['none', { coupons_qtd: null, showCoupons: true }, []],
])('coupon notice: %s', (_, sources, expected) => {
  expect(notices(undefined, sources)).toMatchObject(expected);
});

const banner = (action: string): Banner => ({ action, banner_url: `${action}.svg` });

test('a standing coupon hides the banner about coupons', () => {
  const banners = [banner('purchase'), banner('coupons')];
  expect(bannersToShow(banners, 'A')).toEqual(banners);
  expect(bannersToShow(banners, 'B')).toEqual([banners[0]]);
});

describe('loading banners', () => {
  const fallback = [banner('purchase')];
  // What was sent, in order: the parameters of ordinary requests, and for "/error" just the
  // reported name.
  let asked: object[];
  // Must be called before `getBanners`. The adapter stays in place until the next call of
  // `answer`, which is how one test can go through several responses.
  const answer = (data: unknown) => {
    ApiV2.defaults.adapter = async config => {
      if (config.url === '/error') asked.push({ error: JSON.parse(config.data).errorName });
      else asked.push(config.params);
      return { data, status: 200, statusText: '', headers: {}, config };
    };
  };
  beforeEach(() => {
    asked = [];
  });

  // No test above stores a user's id, so this one has to run before the next, which does. The
  // response prepared here would give an empty list, so getting `fallback` back shows that it
  // wasn't used.
  test('without a signed-in user, the fallback is used and no request sent', async () => {
    answer({ success: true, data: { banners: [] } });
    expect(await getBanners([1], fallback)).toBe(fallback);
    expect(asked).toEqual([]);
  });

  // `toBe` checks that the very same fallback array is returned, while the empty list from the
  // server has to be respected and not taken for a failure.
  test('an empty list is used as it is; a refusal or an unreadable response gives the fallback', async () => {
    await setItem('@Saluvia: user_id', '5');
    await setItem('@Saluvia: user_ic', '0');
    answer({ success: true, data: { banners: [] } });
    expect(await getBanners([1, 2], fallback)).toEqual([]);
    // Changing this value between the calls changes the `version` that is sent: 0 for the stored
    // "0", "410" for "12".
    await setItem('@Saluvia: user_ic', '12');
    answer({ success: false });
    expect(await getBanners([], fallback)).toBe(fallback);
    answer({ success: true });
    expect(await getBanners([], fallback)).toBe(fallback);
    // The report to "/error" may still be under way when `getBanners` returns, so it gets 20 ms to
    // arrive before `asked` is compared.
    await new Promise(resolve => setTimeout(resolve, 20));
    const question = { user_id: '5', st_dependent: 'null' };
    // Three questions but a single report are expected, although two of the calls ended in the
    // fallback. The ids [1, 2] are sent joined as "1,2", and an empty list as an empty text.
    expect(asked).toEqual([
      { ...question, partner_id: '1,2', version: 0 },
      { ...question, partner_id: '', version: '410' },
      { ...question, partner_id: '', version: '410' },
      { error: 'Error no get dos banners' },
    ]);
  });
});
