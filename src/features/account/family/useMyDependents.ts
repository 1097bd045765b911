/*
 * Loads the family list and the card data whenever useFocusLoad asks for them, and removes a
 * member after a confirmation. A removal goes through makeChange under a name made from the
 * member's id. Loading and removing share one loading flag for the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../../platform/alert';
import { makeChange, tellUnknown, useAfterChange } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { type Dependent, deleteDependent, getCardInfo, getDependents } from '../../../services/family';
import { tellFailure } from '../../../services/replies';
import { useAppDispatch } from '../../../store';
import { Creators as RefundActions } from '../../../store/refund';
import { useFocusLoad } from '../../../utils/useLoad';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/**
 * Rethrows after reporting, so that the caller still sees the failure. The await inside the try is
 * needed: a bare return would let a rejection pass the catch.
 */
const reported = async <Value>(request: Promise<Value>) => {
  try {
    return await request;
  } catch (cause) {
    reportError('Erro em dependentes', cause);
    throw cause;
  }
};
const load = () => reported(getDependents());
const loadCard = () => reported(getCardInfo());

export function useMyDependents() {
  const dispatch = useAppDispatch();
  const { value: dependents, isLoading, hasFailed, cause, reload } = useFocusLoad(load);
  // Without card data the screen gets an empty object, and the list is still usable.
  const cardInfo = useFocusLoad(loadCard).value ?? {};
  const [isRemoving, run] = useOneAtATime();
  useAfterChange('family', reload);

  // Reads the latest list and cause without making them dependencies of the effect. The alert
  // appears only when an older list is still on show.
  const tellOldList = useEffectEvent(() => {
    if (dependents) tellFailure(cause);
  });
  useEffect(() => {
    if (hasFailed) tellOldList();
  }, [hasFailed]);

  const remove = async ({ id }: Dependent) => {
    try {
      const outcome = await makeChange({
        about: `family ${id}`,
        contents: 'removed',
        isFinal: true,
        // Once the id is gone from the list, the trace equals the contents above; while it is
        // listed there is none.
        traces: async () => ((await getDependents()).some(each => each.id === id) ? [] : ['removed']),
        send: () => deleteDependent(id),
      });
      if (outcome === 'unknown') tellUnknown();
    } catch (failure) {
      reportError('Erro em dependentes', failure);
      tellFailure(failure);
    }
    // Runs after a failure too.
    dispatch(RefundActions.fetchRefundPeople());
  };

  const showAlertToDelete = (dependent: Dependent) =>
    showAlert('Atenção', 'Tem certeza de que deseja excluir este familiar?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Excluir', onPress: () => run(() => remove(dependent)) },
    ]);

  return { dependents, cardInfo, loading: isLoading || isRemoving, load: reload, showAlertToDelete };
}
