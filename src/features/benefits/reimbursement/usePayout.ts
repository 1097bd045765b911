import { useState } from 'react';
import { getPixInfo } from '../../../services/benefits';
import { useLoad } from '../../../utils/useLoad';
import { emptyPayout, type Payout, savedPayout } from './payoutRules';

/** Where the reimbursement is paid to: as typed, or as the last one was. */
export function usePayout() {
  const { value: saved, isLoading } = useLoad(getPixInfo);
  const [typed, setUserData] = useState<Payout>();
  return {
    userData: typed ?? (saved && savedPayout(saved)) ?? emptyPayout,
    setUserData,
    loadingPixInfo: isLoading,
  };
}
