import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { type Dependent, deleteDependent, getCardInfo, getDependents } from '../../../services/family';
import type { CardHolder } from '../../../services/memberCard';
import { tellFailure } from '../../../services/replies';
import { useAppDispatch } from '../../../store';
import { Creators as RefundActions } from '../../../store/refund';

const report = (cause: Error) => reportError('Erro em dependentes', cause);

export function useMyDependents() {
  const dispatch = useAppDispatch();
  /** Nothing until the list could be loaded once. */
  const [dependents, setDependents] = useState<Dependent[]>();
  const [cardInfo, setCardInfo] = useState<CardHolder>({});
  const [loading, setLoading] = useState(true);

  /** Answers the list; nothing when it couldn't be loaded, and the one shown before stays. */
  const load = async () => {
    setLoading(true);
    try {
      const found = await getDependents();
      setDependents(found);
      return found;
    } catch (cause) {
      report(cause as Error);
      if (dependents) tellFailure(cause);
    } finally {
      setLoading(false);
    }
  };
  const onFocus = useEffectEvent(() => {
    load();
    getCardInfo().then(card => card && setCardInfo(card), report);
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  const remove = async ({ id }: Dependent) => {
    setLoading(true);
    const failure = await deleteDependent(id).then(
      () => undefined,
      (cause: Error) => cause,
    );
    if (failure) report(failure);
    // Only the list tells whether the member is gone: an answer may be lost.
    const left = await load();
    if (left?.some(each => each.id === id)) tellFailure(failure);
    dispatch(RefundActions.fetchRefundPeople());
  };

  const showAlertToDelete = (dependent: Dependent) =>
    showAlert('Atenção', 'Tem certeza de que deseja excluir este familiar?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Excluir', onPress: () => remove(dependent) },
    ]);

  return { dependents, cardInfo, loading, load, showAlertToDelete };
}
