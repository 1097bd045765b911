import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no protected storage: the access token is an entry like the others. */
export const getItem = (key: string) => AsyncStorage.getItem(key);
export const setItem = (key: string, value: string) => AsyncStorage.setItem(key, value);
export const removeItem = (key: string) => AsyncStorage.removeItem(key);
export const multiRemove = (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]);
export const getAllKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();

// After a sign-in or sign-out in another tab, this one would go on as the former user with the new user's token.
window.addEventListener('storage', ({ key }) => {
  if (key === '@Saluvia: access_token' || key === null) window.location.reload();
});

/** Calls `listener` for each value that another tab stores. */
export const onStoredElsewhere = (listener: () => void) => window.addEventListener('storage', listener);
