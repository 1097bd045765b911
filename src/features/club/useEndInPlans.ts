import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { useNavigation } from '../../utils/useNavigation';
import { openClubPlans } from '../home/shared/openers';

/**
 * Ends a flow at the signed plans. Who is elsewhere by then stays there, and is told what was `done` where nobody has
 * told them yet: their page leads on once they come back to it.
 */
export function useEndInPlans() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (isOver && isFocused) openClubPlans(navigation);
  }, [isOver, isFocused, navigation]);
  return (done?: string) => {
    if (done && !navigation.isFocused()) showAlert('Saluvia', done);
    setOver(true);
  };
}
