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

/** One that was cut off has taken the token, and left a place, a cart and a home that never loads. */
async function finishSignOut() {
  const { user, persistedCart } = store.getState();
  if ((user.id || persistedCart.delivery) && !(await getAccessToken())) await logout();
}

/** The loads that every start needs, side by side; none waits for another. */
export function useStartUp() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const [remoteAlert, setRemoteAlert] = useState<RemoteAlert>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the delivery place that the last run left
  useEffect(() => {
    getRemoteAlert().then(setRemoteAlert);
    // A stored token that can't be read has no user to refresh.
    getUserDataFromServer().catch(() => undefined);
    finishSignOut().catch(() => undefined);
    dispatch(CartActions.verifyCartTime());
    // The same place again makes its pharmacy sections load.
    if (delivery) dispatch(PersistedCartActions.setDelivery(delivery));
  }, []);

  useEffect(() => onAlarm(() => dispatch(AppActions.setAlarmId(true))), [dispatch]);

  useEffect(() => {
    const alarm = getLaunchAlarm();
    if (alarm) dispatch(AppActions.setAlarmId(alarm));
  }, [dispatch]);

  const isInFront = useInFront();
  useEffect(() => {
    // After an alarm the application closes, but runs on: its user may open it next.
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
