/*
 * Opens real screens against local services and a simulated phone, and counts in `user.questions`
 * how often the user is asked for a permission. Each test sets how the user and the phone behave,
 * lets things settle, and then checks the count. The danger is a loop: a question sends the
 * application to the background, and a screen that asks at each return would ask for ever.
 */
import { act, screen } from '@testing-library/react-native';
// biome-ignore lint/style/noRestrictedImports: the person in front of the phone presses its buttons
import { Alert } from 'react-native';
import { SubsDrgustore } from '../features/benefits/partnerStores/SubsDrgustore';
import { BuyOnStoreReadPixQRCode } from '../features/benefits/pharmacy/BuyOnStoreReadPixQRCode';
import { PlaceChooser } from '../features/places/chooser/PlaceChooser';
import { Scanner } from '../features/products/scanner/Scanner';
import { offerPosition } from '../services/position';
import { localServices } from '../testing/localServices';
import { openScreen } from '../testing/openScreen';
import { user } from '../testing/phonePermissions';
import { pickProfilePhoto } from './pickFiles';

// The native component asks the phone for its place on the screen.
jest.mock('../components/inputs/KeyboardAwareScrollView', () =>
  require('../components/inputs/KeyboardAwareScrollView.web'),
);

const services = localServices();

beforeEach(() => {
  Object.assign(user, { questions: [], isWilling: true, hasPositionOff: false });
  user.allowed.clear();
  // Presses the first button of an alert at once. When a photo's source is chosen, that is "Tirar
  // foto", which leads the last test to the camera.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.[0].onPress?.());
});

/**
 * Expected with and without the permission, so for the choice of a place only the counts below
 * tell a right run from a wrong one.
 */
const here = 'Usar localização atual';
/** Name, component, permission, and the texts that show without and with the permission. */
const screens = [
  ['the partner stores', SubsDrgustore, 'Foreground', 'Autorizar', 'Farmácias'],
  ['the choice of a place', PlaceChooser, 'Foreground', here, here],
  ['the scanner', Scanner, 'Camera', 'Autorizar', /CÓDIGO DE BARRAS/],
  [
    'the reader of Pix codes',
    BuyOnStoreReadPixQRCode,
    'Camera',
    'Cole o código Pix',
    'Leia o QR Code do PIX',
  ],
] as const;

/** Waits for repeated questions: each sends the application to the background, and its return may cause the next. */
const rest = () => act(() => new Promise(resolve => setTimeout(resolve, 600)));

describe.each(screens)('%s', (_, component, permission, refused, allowed) => {
  test.each([true, false])('asks only once when the permission is given: %s', async isWilling => {
    user.isWilling = isWilling;
    openScreen(component, { params: { id: 1 } });
    await rest();
    await screen.findByText(isWilling ? allowed : refused);
    expect(user.questions.filter(question => question === permission)).toHaveLength(1);
    // Returning to the application may also load data again: this bound catches a screen that
    // keeps doing so even if it asks only once.
    expect(services.current.requests.length).toBeLessThan(4);
  });
});

test.each(screens.slice(0, 2))(
  '%s: with the position left off, the user is asked once',
  async (_, component) => {
    // The permission itself is given here; what is missing is the phone's position, which the user
    // also declines to turn on.
    user.allowed.add('Foreground');
    Object.assign(user, { isWilling: false, hasPositionOff: true });
    services.current.addFault({ service: 'api', path: 'beneficio/get-stores-from-request-v2', times: 9 });
    openScreen(component);
    await rest();
    expect(user.questions.length).toBeLessThan(2);
  },
);

test('screens that also work without the position ask for it only once a run', async () => {
  user.isWilling = false;
  // `questions` is emptied before each test, but modules last for the whole file: an earlier call
  // of `offerPosition` here could already have used up the one question.
  for (const _ of ['the home', 'a product', 'the cart']) await offerPosition().catch(() => undefined);
  expect(user.questions).toHaveLength(1);
});

test('the camera is asked for before it takes a photo', async () => {
  await pickProfilePhoto();
  expect(user.questions).toEqual(['Camera']);
});
