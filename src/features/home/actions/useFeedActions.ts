/*
 * Turns one action, whatever its origin, into a screen, a question or another effect.
 * `navigateFeed` waits for open windows, closes two sheets and then picks a branch: chat, other
 * action text, appointment, exam or medicine, in that order. Errors in these branches are reported
 * and not passed on to the caller. The same callback goes to the push listeners and back to the
 * component.
 */
import { useCallback } from 'react';
import { withoutWindows } from '../../../platform/windows';
import { reportError } from '../../../services/errorReport';
import { askAboutDose } from '../../../services/reminders';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import type { FeedAction } from '../../../types/feedAction';
import type { ReminderInfo } from '../../../types/treatments';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { type FeedContext, runOperation } from './feedOperations';
import { trackerNotificationHandle } from './trackAction';
import { usePlaceActions } from './usePlaceActions';
import { usePushMessages } from './usePushMessages';

/**
 * Tested before the text is split, because JSON after the sign may itself contain semicolons.
 */
const CHAT = 'op_chat_request=';

/** Carries out the actions of links, push messages, banners and the home's popup. */
export function useFeedActions(setLoading: FeedContext['setLoading']) {
  const navigation = useNavigation();
  const { openProduct, repeatOrder } = usePlaceActions();

  const navigateFeed = useCallback(
    async (asked: FeedAction, _isLaunch: unknown = false, source = 'push') => {
      const { action, appointment, exam, medicine_name } = asked;
      // `withoutWindows` receives the promise's `resolve`, so nothing below runs until it calls
      // back.
      await new Promise<void>(withoutWindows);
      // Closes these sheets, which would cover the new screen.
      store.dispatch(CartActions.setOpenMessage(false));
      store.dispatch(CartActions.setHasOpenExpressModal(false));
      try {
        if (action?.includes(CHAT)) {
          // Cuts at the first equals sign: 'op_chat_request={"pedidoId":7001}' leaves the JSON,
          // and its id is 7001.
          const { pedidoId } = JSON.parse(action.slice(action.indexOf('=') + 1));
          if (pedidoId) openInTab(navigation, 'Orders', 'Chat', { pedidoId });
        } else if (action) {
          const tokens = action.split(';');
          trackerNotificationHandle(tokens, source);
          // Makes `op_url` and `op_url_link` open web pages in the browser and leave user data out
          // of the address.
          const isFromLink = source === 'salu_link';
          await runOperation({ navigation, isFromLink, setLoading, openProduct, repeatOrder }, tokens);
        } else if (appointment) navigation.navigate('MySettings');
        else if (exam) navigation.navigate('ExamAppointments');
        else if (medicine_name) {
          const look = { title: 'Hora de tomar remédio noticação home ios!', hasAlarm: true };
          await askAboutDose(asked as ReminderInfo, look);
        }
      } catch (cause) {
        reportError('Erro no handling de notificacao', cause);
      }
    },
    [navigation, setLoading, openProduct, repeatOrder],
  );

  usePushMessages(navigateFeed);
  return { navigateFeed };
}
