import { Camera } from 'expo-camera';
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import {
  getForegroundPermissionsAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Linking, Platform } from 'react-native';

export type PermissionGroup = 'location' | 'camera' | 'microphone' | 'storage';

async function askLocation() {
  const answer = await requestForegroundPermissionsAsync();
  // iOS offers "always" only to an application that already has the position while in use. That answer isn't awaited.
  if (answer.granted && Platform.OS === 'ios') requestBackgroundPermissionsAsync().catch(() => undefined);
  return answer;
}

const permissions = {
  location: { read: getForegroundPermissionsAsync, ask: askLocation },
  camera: { read: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync },
  microphone: { read: Camera.getMicrophonePermissionsAsync, ask: Camera.requestMicrophonePermissionsAsync },
  storage: { read: getMediaLibraryPermissionsAsync, ask: requestMediaLibraryPermissionsAsync },
};

/** Whether a permission is given; never asks the user. Use this in code that runs at each return to the application. */
export const hasPermission = async (group: PermissionGroup) => (await permissions[group].read()).granted;

/**
 * Asks the user for a permission that isn't given yet, and returns whether it is given. The check first matters on
 * Android: each request briefly puts the application in the background, even if the answer is already known.
 */
export const askPermission = async (group: PermissionGroup): Promise<boolean> =>
  (await hasPermission(group)) || (await permissions[group].ask()).granted;

/** Opens the application's page in the system settings, where a refusal can be taken back. */
export const openSettings = () => void Linking.openSettings();
