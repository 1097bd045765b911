/*
 * Runs the start-up steps when the home mounts, and follows links for as long as it stays mounted.
 * The steps run one after another, because each awaited one must succeed before the next begins; a
 * rejection ends the sequence and is reported. Without a usable place the sequence stops at once,
 * but links are followed all the same. The push permission and the treatments run on the side and
 * can neither delay nor stop the rest.
 */
import { useEffect, useEffectEvent } from 'react';
import { getItem, removeItem } from '../../platform/keyValueStore';
import { hasPushPermission, requestPushPermission } from '../../platform/pushMessaging';
import { followLaunchLink, followLinks } from '../../services/actionLink';
import { reportError } from '../../services/errorReport';
import { SaluSocket, tracker } from '../../services/tracking';
import { loadTreatments } from '../../services/treatments';
import { setFirebaseToken, welcomeUser } from '../../services/userData';
import { store, useAppDispatch } from '../../store';
import { Creators as LocationActions } from '../../store/location';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import type { DeliveryChoice } from '../../types/delivery';
import type { FeedAction } from '../../types/feedAction';
import { useNavigation } from '../../utils/useNavigation';

/**
 * A place needs a latitude and one of the two ids: `{ lat: -23.5, id: 7 }` passes, while null or a
 * place with only coordinates fails.
 */
const isUsable = (place: DeliveryChoice | null) => Boolean(place?.lat && (place.address_id || place.id));

/**
 * A check that fails is reported and counts as "no", so the permission is then requested. If that
 * fails too, no token is set.
 */
async function askForPushMessages() {
  const mayNotify =
    (await hasPushPermission().catch(report('Erro de permissão do firebase - Home'))) ||
    (await requestPushPermission().catch(report('request firebase permission')));
  if (mayNotify) await setFirebaseToken();
}

/**
 * `void` makes the handler return undefined, which `askForPushMessages` relies on as a falsy
 * answer.
 */
const report = (name: string) => (cause: unknown) => void reportError(name, cause);

/** What happens once when a signed-in user reaches the home, in parallel with its build. */
export function useHomeStart(
  navigateFeed: (action: FeedAction, isLaunch: unknown, source: string) => unknown,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  const start = useEffectEvent(async () => {
    const { delivery } = store.getState().persistedCart;
    if (!isUsable(delivery)) {
      // Without a place, the user is asked to choose one.
      dispatch(PersistedCartActions.setDelivery(null));
      return;
    }
    await SaluSocket.reset();
    tracker('init_session', {}, { lat: delivery?.lat, lng: delivery?.lng });
    dispatch(LocationActions.getUserLocation());
    await followLaunchLink(navigateFeed);
    if (await getItem('@Saluvia: go_to_health_info')) {
      navigation.navigate('HealthInfoB2B', { create_account: true });
      await removeItem('@Saluvia: go_to_health_info');
    }
    await removeItem('@Saluvia: current_treatment');
    await removeItem('@Saluvia: on_benefit');
    // Not awaited, since the user may take long to answer a permission request.
    askForPushMessages().catch(() => undefined);
    // Loading the treatments updates their reminders, since the list may have been changed on another phone.
    loadTreatments().catch(() => undefined);
    await welcomeUser();
  });
  // The listener is registered only on mount; through this effect event it still calls the
  // `navigateFeed` of the latest render.
  const route = useEffectEvent(navigateFeed);

  useEffect(() => {
    start().catch(cause => reportError(cause.name, cause));
    return followLinks((...action) => route(...action));
  }, []);
}
