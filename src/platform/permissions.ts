import { Camera } from 'expo-camera';
import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { requestBackgroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, Platform } from 'react-native';

export type PermissionGroup = 'location' | 'camera' | 'microphone' | 'storage';

const ask = {
  location: async () => {
    const { granted } = await requestForegroundPermissionsAsync();
    // iOS offers "always" only to an application that already has the position while in use.
    if (granted && Platform.OS === 'ios') await requestBackgroundPermissionsAsync().catch(() => undefined);
    return granted;
  },
  camera: async () => (await Camera.requestCameraPermissionsAsync()).granted,
  microphone: async () => (await Camera.requestMicrophonePermissionsAsync()).granted,
  storage: async () => (await requestMediaLibraryPermissionsAsync()).granted,
};

/** Asks the user, unless they have already answered, and tells whether the application may. */
export const askPermission = (group: PermissionGroup): Promise<boolean> => ask[group]();

/** Opens the application's page in the system settings, where a refusal can be taken back. */
export const openSettings = () => void Linking.openSettings();
