// Comes first, since it makes lazily loaded modules work, which the sign-in provider's window needs, too.
import 'expo';
import { registerRootComponent } from 'expo';
// Reads the page's address at once: it may hold a link that signs in, and the screens that follow links load later.
import './src/platform/links';
import { completeOpenIdReturn } from './src/platform/openId';

// Required only here: an import would start the store in the sign-in provider's window, too.
if (!completeOpenIdReturn()) registerRootComponent(require('./src/App').App);
