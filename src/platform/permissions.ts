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
  // iOS offers "always" only to an application that already has the position while in use. Nobody waits for the answer.
  if (answer.granted && Platform.OS === 'ios') requestBackgroundPermissionsAsync().catch(() => undefined);
  return answer;
}

const permissions = {
  location: { read: getForegroundPermissionsAsync, ask: askLocation },
  camera: { read: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync },
  microphone: { read: Camera.getMicrophonePermissionsAsync, ask: Camera.requestMicrophonePermissionsAsync },
  storage: { read: getMediaLibraryPermissionsAsync, ask: requestMediaLibraryPermissionsAsync },
};

/** Whether the application may, without asking. What runs at each return to the application only reads. */
export const hasPermission = async (group: PermissionGroup) => (await permissions[group].read()).granted;

/**
 * Asks the user, unless they have allowed it, and tells whether the application may. Android puts the application
 * behind for each question, also for one whose answer it knows: then it returns at once.
 */
export const askPermission = async (group: PermissionGroup): Promise<boolean> =>
  (await hasPermission(group)) || (await permissions[group].ask()).granted;

/** Opens the application's page in the system settings, where a refusal can be taken back. */
export const openSettings = () => void Linking.openSettings();
