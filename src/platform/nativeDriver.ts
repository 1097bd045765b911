import { Platform } from 'react-native';

/** Whether animations may run beside the script thread: for `useNativeDriver`. A browser has no such driver. */
export const nativeDriver = Platform.OS !== 'web';
