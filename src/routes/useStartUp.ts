import { useEffect, useState } from 'react';
import { getLaunchAlarm, onAlarm } from '../platform/alarmLauncher';
import { onNoticeOpened } from '../platform/localNotifications';
import { openNotice, topUpReminders } from '../services/reminders';
import { getRemoteAlert, type RemoteAlert } from '../services/remoteAlert';
import { getAccessToken, getUserDataFromServer, logout } from '../services/userData';
import { store, useAppDispatch, useAppSelector } from '../store';
import { Creators as AppActions } from '../store/app';
import { Creators as CartActions } from '../store/cart';
import { Creators as PersistedCartActions } from '../store/persistedCart';
import { openInTab } from '../utils/openInTab';
import { useInFront } from '../utils/useInFront';
import { useNavigation } from '../utils/useNavigation';

/**
 * Finishes a sign-out that was cut off after it removed the token. Otherwise the home would never load, and the old
 * place and cart would stay.
 */
async function finishSignOut() {
  const { user, persistedCart } = store.getState();
  if ((user.id || persistedCart.delivery) && !(await getAccessToken())) await logout();
}

/** Starts everything that each start of the application needs, in parallel. */
export function useStartUp() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const [remoteAlert, setRemoteAlert] = useState<RemoteAlert>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the delivery place that the last run left
  useEffect(() => {
    getRemoteAlert().then(setRemoteAlert);
    // Fails if the stored token can't be read: then there is no user to refresh.
    getUserDataFromServer().catch(() => undefined);
    finishSignOut().catch(() => undefined);
    dispatch(CartActions.verifyCartTime());
    // Setting the same place again loads its pharmacies.
    if (delivery) dispatch(PersistedCartActions.setDelivery(delivery));
  }, []);

  useEffect(() => onAlarm(() => dispatch(AppActions.setAlarmId(true))), [dispatch]);

  useEffect(() => {
    const alarm = getLaunchAlarm();
    if (alarm) dispatch(AppActions.setAlarmId(alarm));
  }, [dispatch]);

  const isInFront = useInFront();
  useEffect(() => {
    // An alarm doesn't count as opening the application. It closes after the alarm but keeps running, so the user may
    // open it next.
    if (isInFront && !store.getState().app.alarmId) dispatch(AppActions.setAppOpened(true));
  }, [isInFront, dispatch]);

  useEffect(
    () => onNoticeOpened(notice => openNotice(notice, name => openInTab(navigation, 'Main', name))),
    [navigation],
  );

  const userId = useAppSelector(state => state.user.id);
  useEffect(() => {
    if (isInFront && userId) topUpReminders();
  }, [isInFront, userId]);

  return remoteAlert;
}
