import { useState } from 'react';
import { getPixInfo } from '../../../services/benefits';
import { emptyPayout, type Payout, savedPayout } from './payoutRules';

/** The account that receives the reimbursement: as typed, or else the last one, loaded each time the form opens. */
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
