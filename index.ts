// Runs at once: it fetches the modules that are loaded lazily, also in the sign-in provider's window.
import 'expo';
import { registerRootComponent } from 'expo';
// Runs at once: the page's address may hold a link that signs in, and whoever follows links may come much later.
import './src/platform/links';
import { completeOpenIdReturn } from './src/platform/openId';

// Only required when it is to run: the store would otherwise start in the sign-in provider's window, too.
if (!completeOpenIdReturn()) registerRootComponent(require('./src/App').App);
