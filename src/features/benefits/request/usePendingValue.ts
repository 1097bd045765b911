import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { getPendingValueCode, getSubsidyRequest } from '../../../services/benefits';
import { lookFor } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { RequestRow } from '../../../types/benefits';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { useReturn } from '../../../utils/useReturn';
import { RefundRequestStatus, requestToExtractDTO } from '../requestRows';
import { readUser } from '../subscription';

const isOwed = ({ statusId }: RequestRow) => Number(statusId) === RefundRequestStatus.toPayBack;

/**
 * Updates the request's page when the user comes back to it and, through the returned function, when the Pix code closes:
 * they may have paid it. The services learn of a Pix some time after it was paid, so this goes on looking while the page is
 * in front.
 */
function useRefresh({ id }: RequestRow) {
  const navigation = useNavigation();
  /**
   * Counts refreshes and departures from the page: each ends the refresh before it. Still 0 when the page opens, with data
   * that were just loaded.
   */
  const turn = useRef(0);

  const refresh = async () => {
    const own = ++turn.current;
    const found = await lookFor(Date.now(), async () => {
      if (own !== turn.current || AppState.currentState === 'background') return 'ended';
      const [row] = requestToExtractDTO(await getSubsidyRequest(id));
      if (!row || own !== turn.current) return 'ended';
      navigation.replaceParams(row);
      if (isOwed(row)) return undefined;
      // The cart reads from the user's record whether something has to be paid back.
      await readUser();
      return 'ended';
    });
    if (found !== 'ended' && own === turn.current) refresh();
  };
  useReturn(refresh);
  const onFocus = useEffectEvent(() => {
    if (turn.current) refresh();
  });
  useFocusEffect(
    useCallback(() => {
      onFocus();
      return () => {
        turn.current++;
      };
    }, []),
  );
  return refresh;
}

/** What the user has to pay back because the subsidy didn't cover it, with its Pix code, or the reason why there is none. */
export function usePendingValue(row: RequestRow) {
  const sheet = useRef<SheetHandle>(null);
  const [answer, setAnswer] = useState<{ code?: string; failure?: string }>({});
  const [isLoading, run] = useOneAtATime();
  const refresh = useRefresh(row);
  const isPayable = isOwed(row) && !row.isBeingPaid;
  useEffect(() => {
    if (!isPayable) sheet.current?.close();
  }, [isPayable]);

  const open = () => {
    sheet.current?.open();
    run(async () => {
      try {
        setAnswer({ code: await getPendingValueCode(row.id) });
      } catch (cause) {
        const reason = cause instanceof Refusal && cause.message;
        setAnswer({ failure: reason || 'Não foi possível gerar o código.' });
      }
    });
  };
  return { sheet, ...answer, isLoading, open, refresh, isOwed: isOwed(row), isPayable };
}
