import { useRef, useState } from 'react';
import { getPixInfo } from '../../../services/benefits';
import { emptyPayout, savedPayout } from './payoutRules';

/** Where the reimbursement is paid to. */
export function usePayout() {
  const [userData, setUserData] = useState(emptyPayout);
  const [loadingPixInfo, setLoadingPixInfo] = useState(false);
  const isAsked = useRef(false);

  /** Once in a request: what was typed since must not give way to an older key. */
  const getUserPixInfo = async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    setLoadingPixInfo(true);
    try {
      setUserData(savedPayout(await getPixInfo()) ?? emptyPayout);
    } catch {
      // The form can be filled in by hand.
    } finally {
      setLoadingPixInfo(false);
    }
  };

  return { userData, setUserData, loadingPixInfo, getUserPixInfo };
}
