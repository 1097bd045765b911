/*
 * Tests the overrides of stackRouter as plain state changes, without drawing anything. They are
 * laid over the library's StackRouter, actions are applied to a fresh state, and the open routes
 * are compared.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { stackRouter } from './stackRouter';

const library = StackRouter({});
/**
 * The overrides win because they are spread last. They hold the separate `library` object, so
 * handing an action on reaches the library's own method and doesn't call the override again.
 */
const router = { ...library, ...stackRouter(library) };
const options = { routeNames: ['Home', 'Description', 'Coupons'], routeParamList: {}, routeGetIdList: {} };

type State = ReturnType<typeof router.getInitialState>;
/**
 * Applies the actions from left to right to a state that has only 'Home' open, the first of
 * routeNames. The router may return null for an action it can't handle; the cast assumes that this
 * doesn't happen here.
 */
const after = (...actions: Parameters<typeof router.getStateForAction>[1][]) =>
  actions.reduce(
    (state, action) => router.getStateForAction(state, action, options) as State,
    router.getInitialState(options),
  );
const open = ({ routes }: State) => routes.map(({ name, params }) => [name, params]);

const product = CommonActions.navigate('Description', { medicine: 1 });
const coupons = CommonActions.navigate('Coupons');

test.each([
  [
    'with other parameters takes them',
    CommonActions.navigate('Description', { medicine: 2 }),
    { medicine: 2 },
  ],
  ['without parameters keeps its own', CommonActions.navigate('Description'), { medicine: 1 }],
])('navigating to an open route %s', (_, again, params) => {
  // Coupons lay on top of Description. Going back to the open route removes it, so three routes
  // become two.
  expect(open(after(product, coupons, again))).toEqual([
    ['Home', undefined],
    ['Description', params],
  ]);
});

test('push opens a route a second time', () => {
  // Home, the first Description and the pushed one make three; a `navigate` here would have left
  // two.
  expect(open(after(product, StackActions.push('Description', { medicine: 2 })))).toHaveLength(3);
});

test('a flow begins at its first screen, even if the flow before it had a route of the same name open', () => {
  const left = after(product, coupons);
  const next = { ...options, routeNames: ['B2C', 'Coupons'], routeKeyChanges: [] };
  // Coupons is open and also exists in the new flow. The library alone would keep that route,
  // whereas the override starts again at B2C.
  expect(open(router.getStateForRouteNamesChange(left, next))).toEqual([['B2C', undefined]]);
});
