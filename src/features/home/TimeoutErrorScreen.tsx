/*
 * Shows the failure page for technical problems and, on retry, starts loading again and goes back
 * to the home.
 */
import { getUserDataFromServer } from '../../services/userData';
import { store } from '../../store';
import { Creators as PlaceActions } from '../../store/persistedCart';
import type { ScreenProps } from '../../types/navigation';
import { NoInternet } from './NoInternet';

export function TimeoutErrorScreen({ navigation }: ScreenProps<'TimeoutErrorScreen'>) {
  const tryAgain = () => {
    // Choosing the place again loads its sections, after which the home is built.
    store.dispatch(PlaceActions.setDelivery(store.getState().persistedCart.delivery));
    // Not awaited, so the home opens at once; the empty catch keeps a failed request from becoming
    // an unhandled rejection.
    getUserDataFromServer().catch(() => undefined);
    // Replaces the whole history, so going back can't return to this error.
    navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
  };
  return (
    <NoInternet
      title="Desculpe, estamos enfrentando alguns problemas técnicos no momento. Nossos engenheiros estão trabalhando para resolver isso o mais rápido possível."
      subtitle="Por favor, tente novamente mais tarde."
      onPress={tryAgain}
    />
  );
}
