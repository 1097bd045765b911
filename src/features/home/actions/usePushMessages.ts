import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../../platform/alert';
import {
  getLaunchMessage,
  onMessage,
  onMessageOpened,
  type PushMessage,
} from '../../../platform/pushMessaging';
import { pause } from '../../../services/session';
import { store } from '../../../store';
import type { FeedAction } from '../../../types/feedAction';

/** Pauses in which the home can load after a start, and an order's page can load before an alert about the order. */
const LAUNCH_WAIT_MS = 2200;
const ORDER_WAIT_MS = 3000;

/** Carries out the actions of push messages. If one arrives while the application is in front, asks the user first. */
export function usePushMessages(navigateFeed: (data: FeedAction, isLaunch?: boolean) => unknown) {
  const route = useEffectEvent(navigateFeed);

  const announce = useEffectEvent(({ notification: { title, body }, data }: PushMessage) => {
    const action = String(data.action ?? '');
    const open = () => void navigateFeed(data);
    if (action.includes('op_chat_request=')) {
      if (store.getState().chat.onChat) return;
      const buttons = [
        { text: 'Ver depois', style: 'cancel' as const },
        { text: 'Ir para o chat', onPress: open },
      ];
      return showAlert(title, body, buttons, { cancelable: false });
    }
    const show = () => showAlert(title, body, [{ text: 'OK', onPress: open }], { cancelable: false });
    if (action.includes('op_request')) pause(ORDER_WAIT_MS).then(show);
    else show();
  });

  useEffect(() => {
    const stops = [onMessage(message => announce(message)), onMessageOpened(({ data }) => route(data))];
    getLaunchMessage()
      .then(message => message && pause(LAUNCH_WAIT_MS).then(() => route(message.data, true)))
      .catch(() => undefined);
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
