import { registerRootComponent } from 'expo';
import { Platform } from 'react-native';
// Runs at once: the page's address may hold a link that signs in, and whoever follows links may come much later.
import './src/platform/links';
import { completeOpenIdReturn } from './src/platform/openId';

// Only required when it is to run: the store would otherwise start in the sign-in provider's window, too.
const start = () => registerRootComponent(require('./src/App').App);

if (!completeOpenIdReturn()) {
  // On a second visit Chromium stores the compiled form of what has run by the end of the script, and lets the page
  // wait for it. With the whole application in it, that took longer than any later start gains by it.
  if (Platform.OS === 'web') setTimeout(start);
  else start();
}
