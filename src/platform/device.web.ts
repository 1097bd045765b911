import Constants from 'expo-constants';

// The device library isn't used here: its table of browser names would slow every start.
export const platformName: 'android' | 'ios' = 'android';
export const systemVersion = '';
export const deviceModel = '';
export const appVersion = Constants.expoConfig?.version ?? '';
