/*
 * Loads the treatments for the list screen and deletes one after the user confirms. A deletion
 * takes two calls joined by a ref: `askToDelete` stores the record and opens the sheet, `remove`
 * reads it back and does the work. Success is judged by loading the list again, with the service's
 * reply as the fallback. Reminders stop only once the treatment counts as gone.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { removeItem } from '../../../platform/keyValueStore';
import { stopReminders } from '../../../services/doseSchedule';
import { reportError } from '../../../services/errorReport';
import { tellFailure } from '../../../services/replies';
import { deleteTreatment, loadTreatments } from '../../../services/treatments';
import type { TreatmentRecord } from '../../../types/treatments';
import { useFocusLoad } from '../../../utils/useLoad';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/**
 * Records are compared by medicine ids, because one may lack a `treatment_id`. Missing ids drop
 * out: 4, undefined and 7 give [4, 7].
 */
const medicineIds = (treatments: TreatmentRecord[] = []) =>
  treatments.flatMap(({ medicines }) => medicines.flatMap(({ user_medicine_id }) => user_medicine_id ?? []));

export function useMyTreatments() {
  /** `treatments` is undefined for a user who never had one. */
  const { value, isLoading, hasFailed, cause, reload, take } = useFocusLoad(async () => {
    // A user who returns to the list has given up the treatment that they were composing.
    removeItem('@Saluvia: current_treatment').catch(() => undefined);
    return { treatments: await loadTreatments() };
  });
  const sheet = useRef<SheetHandle>(null);
  // Being a ref, the choice is visible to `remove` at once, even to one created in an earlier
  // render.
  const chosen = useRef<TreatmentRecord>(undefined);
  const [isDeleting, run] = useOneAtATime();

  // Speaks up only when an earlier list is still there, and stays quiet during a deletion, where
  // `remove` shows its own alert.
  const tell = useEffectEvent(() => {
    if (value && !isDeleting) tellFailure(cause);
  });
  // Depends on `hasFailed` alone, so a new `value` or the end of a deletion doesn't repeat the
  // message.
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);

  const askToDelete = (treatment: TreatmentRecord) => {
    chosen.current = treatment;
    sheet.current?.open();
  };

  const remove = () =>
    run(async () => {
      // Read once, so choosing another record during the waits below can't change what is being
      // deleted.
      const treatment = chosen.current;
      if (!treatment) return;
      sheet.current?.close();
      // Turns a rejection into a value, so that the list is still checked after a failed request.
      const failure = await deleteTreatment(treatment).then(
        () => undefined,
        refusal => refusal,
      );
      if (failure) reportError('Erro apagar tratamento', failure);
      // The response to the deletion may be lost or unclear: check the list, and rely on the response only if that fails.
      const now = await reload();
      const ids = medicineIds([treatment]);
      // For a treatment with ids [4, 7], a new list that still holds 7 means it is not gone; a
      // list with neither means it is, even after a failure.
      const isGone = now ? !medicineIds(now.treatments).some(id => ids.includes(id)) : !failure;
      if (!isGone) {
        return showAlert('Saluvia', 'Não foi possivel apagar o tratamento, verifique sua conexão');
      }
      // Comes after the check, so a treatment that could not be deleted keeps its reminders.
      await stopReminders(ids);
      // Without a fresh list the record is taken out of the one on screen. It is matched by
      // identity, so it must be the very object from that list.
      if (!now) take({ treatments: value?.treatments?.filter(each => each !== treatment) });
    });

  return { loaded: value, isLoading, isDeleting, reload, sheet, askToDelete, remove };
}
