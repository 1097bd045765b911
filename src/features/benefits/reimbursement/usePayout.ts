import { useState } from 'react';
import { getPixInfo } from '../../../services/benefits';
import { emptyPayout, type Payout, savedPayout } from './payoutRules';

/** Where the reimbursement is paid to: as typed, or as the last one was, which the form reads each time it opens. */
export function usePayout() {
  const [saved, setSaved] = useState<Payout>();
  const [typed, setUserData] = useState<Payout>();
  return {
    userData: typed ?? saved ?? emptyPayout,
    setUserData,
    getUserPixInfo: async () => {
      if (!typed) setSaved(savedPayout(await getPixInfo()));
    },
  };
}
