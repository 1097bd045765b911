import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { fetchSignatures } from '../../../services/club';
import { tellReason } from '../../../services/replies';
import { useAppSelector } from '../../../store';
import type { ClubSignature } from '../../../types/club';

/** The user's signed plans, read anew whenever the tab shows. They are missing until they could be read once. */
export function useSignedPlans() {
  const userId = useAppSelector(state => state.user.id);
  const [clientSignature, setClientSignature] = useState<ClubSignature[]>();
  const [loading, setLoading] = useState(true);
  const getClientSignatures = useCallback(async () => {
    setLoading(true);
    try {
      setClientSignature(await fetchSignatures(userId));
    } catch (cause) {
      tellReason(cause, 'Houve um erro ao listar suas assinaturas.');
    }
    setLoading(false);
  }, [userId]);
  useFocusEffect(
    useCallback(() => {
      getClientSignatures();
    }, [getClientSignatures]),
  );
  return { clientSignature, loading, getClientSignatures };
}
