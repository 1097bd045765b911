/*
 * Loads the user's signatures and works out from them which pets have no plan, so both lists a
 * screen gets belong to the same load. A finished plan change triggers a reload, and a failed load
 * leaves its cause for the alert.
 */
import { useAfterChange } from '../../../services/changes';
import { fetchSignatures } from '../../../services/club';
import { useAppSelector } from '../../../store';
import type { ClubSignature } from '../../../types/club';
import { useFocusLoad } from '../../../utils/useLoad';
import { findPetsWithoutPlan, forgetPet } from '../petsWithoutPlan';
import { useTellFailure } from '../useTellFailure';

const withPets = async (signed: ClubSignature[]) => ({
  signed,
  petsWithoutPlan: await findPetsWithoutPlan(signed),
});

/** The user's signed plans, loaded each time the tab is shown; undefined until that has succeeded once. */
export function useSignedPlans() {
  const userId = useAppSelector(state => state.user.id);
  const { value, isLoading, reload, take, cause } = useFocusLoad(async () =>
    withPets(await fetchSignatures(userId)),
  );
  useAfterChange('plan', reload);
  useTellFailure(cause, 'Houve um erro ao listar suas assinaturas.');
  const closeNotice = async (petName: string) => {
    await forgetPet(petName);
    // Starts from the signatures already loaded, so closing a notice doesn't fetch them again.
    // Before the first successful load there is no list to update.
    if (value) take(await withPets(value.signed));
  };
  return {
    clientSignature: value?.signed,
    petsWithoutPlan: value?.petsWithoutPlan ?? [],
    closeNotice,
    loading: isLoading,
    getClientSignatures: reload,
  };
}
