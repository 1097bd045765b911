/*
 * Shows the club as two tabs, one with the partners on offer and one with the plans already
 * signed.
 */
import { SaluviaTabs } from '../../components/headers/SaluviaTabs';
import { SaluClubBenefits } from './catalogue/SaluClubBenefits';
import { SaluClubSignedPlans } from './signedPlans/SaluClubSignedPlans';

const tabs = [
  { key: 'SaluClubBenefits', title: 'Disponíveis', Page: SaluClubBenefits },
  { key: 'SaluClubSignedPlans', title: 'Ativos', Page: SaluClubSignedPlans },
];

export const SaluClubMain = () => <SaluviaTabs routes={tabs} />;
