import { Platform } from 'react-native';

/** Lets a closing dialog go before the next one opens: an iPhone shows none in that half second. */
export const afterDialog = () => new Promise(done => setTimeout(done, Platform.OS === 'ios' ? 600 : 100));
