import { useEffect, useRef, useState } from 'react';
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
 * Updates the request's page when the user comes back and, through the returned function, when the Pix code closes:
 * they may have paid it. The services learn of a Pix some time after it was paid, so this goes on looking for a while, and as
 * long as the page is in front.
 */
function useRefresh({ id }: RequestRow) {
  const navigation = useNavigation();
  /** Counts refreshes: a new one ends the one before, and so does leaving the page. */
  const turn = useRef(0);
  useEffect(
    () => () => {
      turn.current++;
    },
    [],
  );

  const refresh = async () => {
    const own = ++turn.current;
    const found = await lookFor(Date.now(), async () => {
      const [row] = requestToExtractDTO(await getSubsidyRequest(id));
      if (!row || own !== turn.current) return 'ended';
      navigation.replaceParams(row);
      // The cart reads from the user's record whether something has to be paid back.
      await readUser();
      return isOwed(row) ? undefined : 'ended';
    });
    if (found === 'ended' || own !== turn.current) return;
    if (navigation.isFocused() && AppState.currentState !== 'background') refresh();
  };
  useReturn(refresh);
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
