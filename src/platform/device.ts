import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** "android" or "ios", as the services know them; a browser counts as Android. */
export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
export const systemVersion = Device.osVersion ?? String(Platform.Version ?? '');
export const deviceModel = Device.modelName ?? '';
/** The version name shown in the store, such as "4.1.0". */
export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
