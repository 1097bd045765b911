/*
 * Checks that a token stored in parts still behaves like one ordinary entry when it is read,
 * replaced, listed and removed.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getAllKeys, getItem, multiRemove, removeItem, setItem } from './keyValueStore';

/**
 * 5010 characters, which are cut into parts of 2000, 2000 and 1010.
 */
const token = `head.${'x'.repeat(5000)}.tail`;

beforeEach(() => AsyncStorage.clear());

test('the access token is read back whole, but never lies in the ordinary storage', async () => {
  await setItem('@Saluvia: access_token', token);
  await setItem('@Saluvia: user_name', 'Ana');

  expect(await getItem('@Saluvia: access_token')).toBe(token);
  expect(await getItem('@Saluvia: user_name')).toBe('Ana');
  // The ordinary entry holds only the number of parts, here "3".
  expect((await AsyncStorage.getItem('@Saluvia: access_token'))?.length).toBeLessThan(5);
  expect(await getAllKeys()).toEqual(
    expect.arrayContaining(['@Saluvia: access_token', '@Saluvia: user_name']),
  );
});

test('a shorter token replaces a longer one, and a removed one is gone', async () => {
  await setItem('@Saluvia: access_token', token);
  // Storing removes the three old parts first, so nothing of the long token follows the single new
  // part.
  await setItem('@Saluvia: access_token', 'short');
  expect(await getItem('@Saluvia: access_token')).toBe('short');

  await multiRemove(['@Saluvia: access_token']);
  expect(await getItem('@Saluvia: access_token')).toBeNull();
  await setItem('@Saluvia: access_token', 'again');
  await removeItem('@Saluvia: access_token');
  expect(await getItem('@Saluvia: access_token')).toBeNull();
  expect(await getAllKeys()).not.toContain('@Saluvia: access_token');
});
