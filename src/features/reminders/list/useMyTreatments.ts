import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { removeItem } from '../../../platform/keyValueStore';
import { stopReminders } from '../../../services/doseSchedule';
import { reportError } from '../../../services/errorReport';
import { tellFailure } from '../../../services/replies';
import { deleteTreatment, loadTreatments } from '../../../services/treatments';
import type { TreatmentRecord } from '../../../types/treatments';

type Loaded = { treatments?: TreatmentRecord[] };

const medicineIds = ({ medicines }: TreatmentRecord) =>
  medicines.flatMap(({ user_medicine_id }) => user_medicine_id ?? []);

export function useMyTreatments() {
  /** Nothing until the service answered once; then without a list for whoever never had a treatment. */
  const [loaded, setLoaded] = useState<Loaded>();
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const sheet = useRef<SheetHandle>(null);
  const chosen = useRef<TreatmentRecord>(undefined);
  const isDeleting = useRef(false);

  /** Answers what was found; a list shown before stays when nothing was. */
  const load = async (): Promise<Loaded | undefined> => {
    try {
      const found = { treatments: await loadTreatments() };
      setLoaded(found);
      return found;
    } catch (cause) {
      if (loaded) tellFailure(cause);
    } finally {
      setLoading(false);
      setRefreshing(false);
    }
  };
  const reload = () => {
    setLoading(true);
    return load();
  };
  const refresh = () => {
    setRefreshing(true);
    return load();
  };

  const onFocus = useEffectEvent(() => {
    // Whoever comes back here has left the treatment that they were putting together.
    removeItem('@Saluvia: current_treatment').catch(() => undefined);
    reload();
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  const askToDelete = (treatment: TreatmentRecord) => {
    chosen.current = treatment;
    sheet.current?.open();
  };

  const remove = async () => {
    const treatment = chosen.current;
    if (!treatment || isDeleting.current) return;
    isDeleting.current = true;
    sheet.current?.close();
    setLoading(true);
    const ids = medicineIds(treatment);
    try {
      await deleteTreatment(treatment);
      await stopReminders(ids);
      await load();
    } catch (cause) {
      reportError('Erro apagar tratamento', cause);
      // An answer may be lost: only the list tells whether it is gone, and silences what is no longer in it.
      const now = await load();
      const isGone = now && !(now.treatments ?? []).flatMap(medicineIds).some(id => ids.includes(id));
      if (!isGone) showAlert('Saluvia', 'Não foi possivel apagar o tratamento, verifique sua conexão');
    } finally {
      isDeleting.current = false;
    }
  };

  return { loaded, isLoading, isRefreshing, reload, refresh, sheet, askToDelete, remove };
}
