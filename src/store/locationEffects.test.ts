/*
 * Sends a position request through a newly created store and compares the whole slice afterwards.
 * Only the platform modules are mocked, so the saga and the reducer really run.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { createStore } from './createStore';
import { Creators } from './location';

/**
 * Jest lifts `jest.mock` above the imports, and its factories may use outer variables only if
 * their names begin with `mock`.
 */
const mockRead = jest.fn();
jest.mock('../platform/permissions', () => ({ askPermission: async () => false }));
jest.mock('../platform/position', () => ({
  switchPositionOn: async () => {},
  readPosition: () => mockRead(),
}));

test.each([
  ['a place', async () => ({ lat: -23.5, lng: -46.6 }), { location: { lat: -23.5, lng: -46.6 }, error: '' }],
  [
    'no latitude',
    async () => ({ lat: 0, lng: 0 }),
    { location: null, error: 'Ocorreu um erro ao pegar localização' },
  ],
  [
    'a refusal',
    async () => Promise.reject(new Error('Sem permissão')),
    { location: null, error: 'Sem permissão' },
  ],
])('a position request ends with %s', async (_, read, expected) => {
  mockRead.mockImplementation(read);
  const { store } = createStore(AsyncStorage);
  store.dispatch(Creators.getUserLocation());
  // None of the expected states equals the initial one, so the wait can't succeed before the saga
  // has answered.
  await waitFor(() => expect(store.getState().location).toEqual({ loading: false, ...expected }));
});
