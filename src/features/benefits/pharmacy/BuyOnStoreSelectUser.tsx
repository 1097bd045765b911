/*
 * Asks who the medicine is for and hands the chosen person to the prescription screen as its
 * `employee` parameter.
 */
import type { ScreenProps } from '../../../types/navigation';
import { ManageDependents } from '../people/ManageDependents';

export const BuyOnStoreSelectUser = ({ navigation }: ScreenProps<'BuyOnStoreSelectUser'>) => (
  <ManageDependents
    title="Selecione para quem será o medicamento"
    buttonLabel="Anexar Receita"
    onPressNext={employee => navigation.navigate('BuyOnStoreSendPrescription', { employee })}
  />
);
