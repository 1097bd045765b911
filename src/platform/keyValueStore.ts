import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

const TOKEN_KEY = '@Saluvia: access_token';

/** Larger values may be refused by the protected storage of older iPhones. */
const PART_LENGTH = 2000;

/**
 * The persistent key-value store. The access token lies in the system's protected storage, cut into parts; its
 * ordinary entry holds only the number of parts. So the token is listed with the other keys, and a token that
 * an iPhone kept after the application was removed isn't found again.
 */
const partName = (part: number) => `saluvia.access_token.${part}`;
const partNames = (count: string | null) =>
  Array.from({ length: Number(count) }, (_, part) => partName(part));

export async function getItem(key: string): Promise<string | null> {
  const value = await AsyncStorage.getItem(key);
  if (key !== TOKEN_KEY || value === null) return value;
  const parts = await Promise.all(partNames(value).map(name => SecureStore.getItemAsync(name)));
  return parts.includes(null) ? null : parts.join('');
}

export async function setItem(key: string, value: string): Promise<void> {
  if (key !== TOKEN_KEY) return AsyncStorage.setItem(key, value);
  await removeToken();
  const count = Math.ceil(value.length / PART_LENGTH);
  for (let part = 0; part < count; part++) {
    await SecureStore.setItemAsync(partName(part), value.slice(part * PART_LENGTH, (part + 1) * PART_LENGTH));
  }
  await AsyncStorage.setItem(key, String(count));
}

export async function removeItem(key: string): Promise<void> {
  return key === TOKEN_KEY ? removeToken() : AsyncStorage.removeItem(key);
}

export async function multiRemove(keys: readonly string[]): Promise<void> {
  if (keys.includes(TOKEN_KEY)) await removeToken();
  await AsyncStorage.multiRemove(keys.filter(key => key !== TOKEN_KEY));
}

export async function getAllKeys(): Promise<readonly string[]> {
  return AsyncStorage.getAllKeys();
}

/** Only a browser has other tabs that store values; a phone has none. */
export const onStoredElsewhere = (_listener: () => void): void => undefined;

async function removeToken() {
  const count = await AsyncStorage.getItem(TOKEN_KEY);
  await AsyncStorage.removeItem(TOKEN_KEY);
  await Promise.all(partNames(count).map(name => SecureStore.deleteItemAsync(name)));
}
