/*
 * Asks who will be reimbursed, keeps the chosen person in the refund context for the later steps,
 * and only then opens the RefundReadRecept screen.
 */
import type { ScreenProps } from '../../../types/navigation';
import { ManageDependents } from '../people/ManageDependents';
import { useRefundContext } from './RefundContext';

export function SelectRefundUser({ navigation }: ScreenProps<'SelectRefundUser'>) {
  const { setEmployee } = useRefundContext();
  return (
    <ManageDependents
      title="Selecione quem será reembolsado"
      onPressNext={person => {
        setEmployee(person);
        navigation.navigate('RefundReadRecept');
      }}
    />
  );
}
