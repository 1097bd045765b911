/*
 * Explains the medicine subsidy to the current user. The topics are derived from the user's record
 * in the store, so they follow it when the offered services change.
 */
import { useAppSelector } from '../../../store';
import type { ScreenProps } from '../../../types/navigation';
import { HowItWorksTemplate } from './HowItWorksTemplate';
import { subsidyTopics } from './subsidyTopics';

export function SubsidyHowItWorks({ navigation }: ScreenProps<'SubsidyHowItWorks'>) {
  const user = useAppSelector(state => state.user);
  return (
    <HowItWorksTemplate
      title="Como funciona o subsídio de medicamentos?"
      howItWorksInfo={subsidyTopics(user)}
      onPressConfirm={() => navigation.goBack()}
    />
  );
}
