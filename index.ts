import { registerRootComponent } from 'expo';
import { completeOpenIdReturn } from './src/platform/openId';

// Only required when it is to run: the store would otherwise start in the sign-in provider's window, too.
if (!completeOpenIdReturn()) registerRootComponent(require('./src/App').App);
