import Constants from 'expo-constants';

// Without the device library: to read the browser's name it brings a table that slows every start.
export const platformName: 'android' | 'ios' = 'android';
export const systemVersion = '';
export const deviceModel = '';
export const appVersion = Constants.expoConfig?.version ?? '';
