import { useAfterChange } from '../../../services/changes';
import { fetchSignatures } from '../../../services/club';
import { useAppSelector } from '../../../store';
import { useFocusLoad } from '../../../utils/useLoad';
import { useTellFailure } from '../useTellFailure';

/** The user's signed plans, read anew whenever the tab shows. They are missing until they could be read once. */
export function useSignedPlans() {
  const userId = useAppSelector(state => state.user.id);
  const { value, isLoading, reload, cause } = useFocusLoad(() => fetchSignatures(userId));
  useAfterChange('plan', reload);
  useTellFailure(cause, 'Houve um erro ao listar suas assinaturas.');
  return { clientSignature: value, loading: isLoading, getClientSignatures: reload };
}
