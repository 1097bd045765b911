import { useAfterChange } from '../../../services/changes';
import { fetchSignatures } from '../../../services/club';
import { useAppSelector } from '../../../store';
import { useFocusLoad } from '../../../utils/useLoad';
import { findPetsWithoutPlan } from '../petsWithoutPlan';
import { useTellFailure } from '../useTellFailure';

/** The user's signed plans, loaded each time the tab is shown; undefined until that has succeeded once. */
export function useSignedPlans() {
  const userId = useAppSelector(state => state.user.id);
  const { value, isLoading, reload, cause } = useFocusLoad(async () => {
    const signed = await fetchSignatures(userId);
    return { signed, petsWithoutPlan: await findPetsWithoutPlan(signed) };
  });
  useAfterChange('plan', reload);
  useTellFailure(cause, 'Houve um erro ao listar suas assinaturas.');
  return {
    clientSignature: value?.signed,
    petsWithoutPlan: value?.petsWithoutPlan ?? [],
    loading: isLoading,
    getClientSignatures: reload,
  };
}
