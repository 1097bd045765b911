import type { AppNavigation } from '../../types/navigation';

/**
 * Ends a flow in the wallet, freshly loaded, from where Back leads to the home. Who has left the flow meanwhile stays
 * where they are.
 */
export function endInWallet(navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>) {
  if (!navigation.isFocused()) return;
  navigation.navigate('Home');
  navigation.navigate('SubsidyMain');
}
