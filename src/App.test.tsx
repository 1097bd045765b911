/*
 * Walks the app from its home screen through a table of routes, waits for a text on each screen,
 * then searches the requests that the local services recorded for error reports. The walk runs
 * twice, the second time with chosen reply fields turned to null. The two rounds differ only in
 * the `nulls` list, which response interceptors installed beforehand read at each reply. A second
 * table calls functions of the platform folder one by one.
 */
import { act, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
// biome-ignore lint/style/noRestrictedImports: the person in front of the phone presses its buttons
import { Alert } from 'react-native';
import { copyText } from './platform/clipboard';
import { cancelAllNotifications, scheduleNotification } from './platform/localNotifications';
import { openAddress } from './platform/openAddress';
import { askPermission } from './platform/permissions';
import { pickPdfs, pickPhoto } from './platform/pickFiles';
import { readPosition } from './platform/position';
import { share } from './platform/share';
import { installUpdate } from './platform/updates';
import * as clients from './services/clients';
import { localServices } from './testing/localServices';
import { openHome, SLOW_MS } from './testing/openHome';
import type { RouteName } from './types/navigation';

// These tests run as Android and as iOS, with the native files of `src/platform` and of the libraries.
const services = localServices();

const leaflet = { medicine: { nm: 'Bula', bl: 'https://saluvia.test/bula.pdf' } };

/** Each route with a text that shows once its screen has its data, and the route's parameters. */
const screens: [RouteName, string, params?: object][] = [
  ['Search', 'Paracetamol'],
  ['Orders', 'Aqui estarão seus pedidos em andamento'],
  ['FAQ', 'Como acompanho o meu pedido?'],
  ['Cart', 'Seu carrinho está vazio!'],
  ['UserMenus', 'Editar conta'],
  ['MyProfile', 'Informe seu nome:'],
  ['MySettings', 'Notificações por E-mail'],
  ['ScheduledPurchases', 'Próximas Entregas'],
  ['MyCards', 'Adicionar novo cartão de crédito'],
  ['Scanner', 'Aponte para o\nCÓDIGO DE BARRAS\ndo produto.'],
  ['MyTreatments', 'Adicionar Medicamento'],
  ['Exams', 'Buscar Exames'],
  ['EspecialityChoose', 'Buscar consultas'],
  ['Coupons', 'Cupom de R$ 15,00'],
  ['SubsidyMain', 'Histórico'],
  ['Wallet', 'Detalhes da minha assinatura'],
  ['BuyOnStoreReadPixQRCode', 'Leia o QR Code do PIX', { id: 1 }],
  ['RefundStack', 'Selecione quem será reembolsado'],
  ['SaluClubMain', 'Benefícios exclusivos para quem é Salu'],
  ['MedicineBottle', 'Bula', leaflet],
  ['Feeds', 'Página da web', { url: 'https://saluvia.test' }],
  ['CompoundedMedication', 'Anexar receita'],
  ['SpecialProducts', 'Enxaqueca crônica'],
  ['UserDrugstorsStatus', 'Obrigado por comprar com a Saluvia!', { purchaseId: 5001 }],
  ['TrackingCode', 'Objeto saiu para entrega', { trackingCode: 'AA123456789BR' }],
];

/** Fields that are `null` in every reply of the second round. */
const emptyFields = [
  'label',
  'tx_juros',
  'brand',
  'display_number',
  'credit_brand',
  'dt_next_purchase',
  'cp',
  'hora',
  'origem',
  'ds_period',
];
/**
 * Shared by the rounds and the interceptors, which look at it anew for each reply: a round changes
 * what the app receives by assigning this, and no interceptor has to be replaced.
 */
let nulls: string[] = [];

beforeAll(() => {
  for (const client of Object.values(clients)) {
    // The loop takes all exports of the module, and only those with interceptors can be patched.
    if (!('interceptors' in client)) continue;
    client.interceptors.response.use((reply: AxiosResponse) => {
      // The replacer visits fields at every depth, so a listed name becomes null wherever it
      // occurs: with `brand` listed, {"card":{"brand":"x"}} turns into {"card":{"brand":null}}. A
      // field that the reply lacks stays absent.
      const text = JSON.stringify(reply.data, (field, value) => (nulls.includes(field) ? null : value));
      // A reply without data gives no JSON text, and parsing that would throw, so it passes
      // unchanged.
      return text ? { ...reply, data: JSON.parse(text) } : reply;
    });
  }
});

test.each([
  ['with everything', []],
  ['with fields that are null', emptyFields],
])(
  'the main screens open %s',
  async (_, missing) => {
    // Set before the app opens, so that the home screen's own requests are covered too.
    nulls = missing;
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    // Hides the test renderer's errors about native views. Real errors are also reported to the services.
    jest.spyOn(console, 'error').mockImplementation();
    const navigation = await openHome(101);
    const failures: string[] = [];
    for (const [name, text, params] of screens) {
      act(() => navigation.navigate(name, params));
      // A missing text is noted instead of thrown, so one run names all the screens that fail.
      // Several matches are accepted, since a text may stand on a screen more than once.
      await screen.findAllByText(text, {}, { timeout: SLOW_MS }).catch(() => failures.push(name));
      // Finds values that were put into a text without a check, such as "R$ null"; the word
      // boundaries leave longer words alone.
      if (screen.queryAllByText(/\bnull\b/).length) failures.push(`${name} says null`);
      // Each route is thus entered from Home, not from the route before it in the table.
      act(() => navigation.navigate('Home'));
    }
    const errors = services.current.requests.filter(({ path }) => path === '/error');
    // Both lists are compared in one go, so a failure prints the screens together with the
    // messages reported for them.
    expect([failures, errors.map(({ body }) => body.message)]).toEqual([[], []]);
    // Without its provider the keyboard library does nothing but print this warning.
    expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('inside of `KeyboardProvider`'));
  },
  300_000,
);

test.each<[string, () => unknown]>([
  ['copies a text', () => copyText('AA123')],
  ['shares', () => share({ title: 'Convite', message: 'Baixe', url: 'https://saluvia.test' })],
  ['opens an address', () => openAddress('https://saluvia.test')],
  ['tells where it is', () => readPosition(1000, 0)],
  [
    'asks for permissions',
    () => Promise.all((['location', 'camera', 'storage'] as const).map(askPermission)),
  ],
  ['has PDF files picked', pickPdfs],
  ['has a photo picked', pickPhoto],
  [
    'schedules a notice',
    () => scheduleNotification({ id: '1', date: new Date(), title: '', message: '', payload: {} }),
  ],
  ['cancels its notices', cancelAllNotifications],
  ['looks for newer code', installUpdate],
])('the phone %s', async (_, use) => {
  // Answers an alert at once with its second button, so a call that waits for the answer can go
  // on. An alert that brings buttons needs at least two here.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.[1].onPress?.());
  // Results aren't compared: a case passes when its call neither throws nor rejects.
  await use();
});
