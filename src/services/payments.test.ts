/*
 * Saves, lists and deletes cards against local services that record their requests and can be made
 * to fail. The tests follow a card from the gateway's token to the saved entry and check what each
 * service gets to see. They also settle which failures mean a wrong card, how the list of cards
 * replaces a lost answer, and that error reports hold no card data.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { cardNumbers } from '../../sandbox/payments';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import type { SavedCard } from '../types/payment';
import { deleteSavedCard, fetchSavedCards, isInvalidCard, reportCardFailure, saveCard } from './payments';

const services = localServices();
/**
 * The doubled space and the one at the end are deliberate: the name must still split into 'José'
 * and 'Quintela', without empty parts.
 */
const card = {
  number: cardNumbers.good,
  expiry: '07/31',
  cvc: '937',
  type: 'visa',
  name: 'José  Antônio Quintela ',
};

// The tests rely on this id: it returns in 'account-102' and in the path of a deletion. The access
// token is stored so that a test can look for it in what the gateway gets.
beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '102');
  await setItem('@Saluvia: access_token', 'user-token');
});

const savedCard = async (...input: Parameters<typeof saveCard>) => (await saveCard(...input)) as SavedCard;
const numbers = async () => (await fetchSavedCards()).map(({ data }) => data.display_number);
/**
 * Recorded services have a leading slash, unlike those given to `addFault`. A misspelt name gives
 * an empty list, with which the `not.toContain` checks would pass unnoticed.
 */
const requestsTo = (service: string) =>
  services.current.requests.filter(request => request.service === service);

test('a new card gets an account, a token and a zero check before the payment service saves it', async () => {
  const saved = await savedCard(card, true);
  expect(saved.data).toMatchObject({ display_number: 'XXXX-XXXX-XXXX-4448', month: 7, year: 2031 });
  expect(await numbers()).toEqual(['XXXX-XXXX-XXXX-4448']);

  // The order matters: the token is requested first, then the zero check.
  const [token, check] = requestsTo('/iugu');
  expect(token.body).toEqual({
    account_id: 'account-102',
    method: 'credit_card',
    test: false,
    data: {
      number: '4111 2222 3333 4448',
      verification_value: '937',
      first_name: 'José',
      last_name: 'Quintela',
      month: '07',
      year: '2031',
    },
  });
  expect(check.path).toBe('/v1/zero_auth');
  // The gateway is an outside service.
  expect(JSON.stringify(requestsTo('/iugu'))).not.toContain('user-token');
  // '2222' is from the middle of the number, so it would betray the full number. The last group
  // may appear, since the masked number shows it.
  expect(JSON.stringify(requestsTo('/gateways'))).not.toContain('2222');
});

// The columns are the number, whether the card must be proven, and how many cards are listed
// afterwards. The third row is saved although proof is demanded, because its brand has no such
// check.
test.each([
  ['a card that fails the zero check', cardNumbers.unproven, true, 0],
  ['the same card, from a user who needs no check', cardNumbers.unproven, false, 1],
  ['a brand without a zero check', '3782 822463 10005', true, 1],
])('%s', async (_, number, mustBeProven, listed) => {
  // A failure becomes the result, so each row can be checked in the same way; a saved card isn't
  // an invalid one.
  const result = await saveCard({ ...card, number }, mustBeProven).catch(cause => cause);
  expect(isInvalidCard(result)).toBe(!listed);
  expect(await numbers()).toHaveLength(listed);
});

test('only the gateway’s 422 says that the card is wrong', async () => {
  const invalid = await saveCard({ ...card, number: cardNumbers.invalid }, true).catch(failure => failure);
  expect(isInvalidCard(invalid)).toBe(true);
  services.current.addFault({ service: 'iugu', path: 'v1/payment_token', drop: true });
  expect(isInvalidCard(await saveCard(card, true).catch(failure => failure))).toBe(false);
  // The sign-in page of a hotel's network isn't read as an empty account or token, nor does it make the card invalid.
  services.current.clearFaults();
  for (const [service, path] of [
    ['gateways', 'marketplace/customer'],
    ['iugu', 'v1/payment_token'],
  ]) {
    // The fault is spent after one request, so the second round gets past the account and reaches
    // the token.
    services.current.addFault({ service, path, body: '<html></html>', times: 1 });
    const failure = await saveCard(card, true).catch(cause => cause);
    expect([failure instanceof Error, isInvalidCard(failure)]).toEqual([true, false]);
  }
  expect(await numbers()).toEqual([]);
});

test('after a saving or deletion without an answer, the list of cards tells whether it was done', async () => {
  const old = await savedCard(card, false);
  // Limited to a single POST, the fault doesn't hit the reading of the list that follows.
  const path = { service: 'gateways', path: 'marketplace/customer/payments', method: 'POST', times: 1 };
  // With `late` the service does its work and still answers 504, so the card exists although the
  // saving seems to have failed.
  services.current.addFault({ ...path, status: 504, late: true });
  // The same card is saved again: the old, replaced entry must not count as the new one.
  const saved = await savedCard(card, false, old.id);
  // Both entries show the same masked number; only the id tells the new one from the old.
  expect([saved.id === old.id, await numbers()]).toEqual([false, Array(2).fill(saved.data.display_number)]);
  // Without `late` nothing is saved: the list shows no new card, and the original error comes out.
  services.current.addFault({ ...path, status: 500 });
  await expect(saveCard(card, false)).rejects.toMatchObject({ response: { status: 500 } });

  const erased = { service: 'gateways', path: `marketplace/customer/payments/102/${saved.id}`, times: 1 };
  // After either fault the card is still there, so the deletion must fail. Only the late 504 below
  // has erased it, and then the deletion counts as done.
  for (const fault of [{ drop: true }, { body: '<html></html>' }]) {
    services.current.addFault({ ...erased, ...fault });
    await expect(deleteSavedCard(saved.id)).rejects.toThrow();
  }
  services.current.addFault({ ...erased, status: 504, late: true });
  await deleteSavedCard(saved.id);
});

test('an error report holds nothing of the card, also when the gateway sends it back', async () => {
  // The gateway returns the card in other forms than it was typed: digits without spaces, the code
  // as a number, the name in capitals, the date as 2031-07. Searching for the typed text alone
  // would miss them.
  const echo = {
    errors: { number: 'não é válido' },
    data: { number: '4111222233334448', cvv: 937, holder: 'JOSE QUINTELA', valid_until: '2031-07' },
  };
  services.current.addFault({ service: 'iugu', path: 'v1/payment_token', status: 422, body: echo });
  const failure = await saveCard(card, false).catch(cause => cause);
  reportCardFailure(failure, card);
  // `reportCardFailure` isn't awaited, so the test waits until the report has arrived.
  await waitFor(() => expect(requestsTo('/apiv2')).toHaveLength(1));

  const report = requestsTo('/apiv2')[0].body as { errorName: string; stack: string };
  expect(report.errorName).toBe('Erro criar novo cartão');
  const { reply, ...details } = JSON.parse(report.stack);
  // 19 is the length as typed: 16 digits and three spaces.
  expect(details).toMatchObject({ valid: true, numberLength: 19, stack: expect.any(String) });
  // The gateway's explanation stays readable, but without its accents: 'não é válido' arrives as
  // 'nao e valido'.
  expect(reply).toContain('nao e valido');
  // Covers the typed and the returned forms, with the date in either order and the names with or
  // without accents. It is matched against the whole report, stack included.
  const typed = /4111|2222|4448|937|2031|31.07|07.31|jos[eé]|ant[oô]nio|quintela/i;
  expect(JSON.stringify(report)).not.toMatch(typed);
});
