import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { useNavigation } from '../../utils/useNavigation';
import { openClubPlans } from '../home/shared/openers';

/**
 * Returns a function that ends a flow by opening the signed plans. A user who has left this screen stays where they are
 * and sees the text `done`, if given, in an alert; the signed plans open once they return to this screen.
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
