import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { ErrorHandling } from '../../services/errorReport';
import { getQtdOrder } from '../../services/home';
import { useAppSelector } from '../../store';
import { useNavigation } from '../../utils/useNavigation';

/** What each return to the home looks after. */
export function useHomeFocus(loadCoupons: () => Promise<void>) {
  const navigation = useNavigation();
  const user = useAppSelector(state => state.user);
  const isReturn = useRef(false);

  const onFocus = useEffectEvent(() => {
    // A password that somebody else set has to be changed before anything else.
    if (Number(user.as) === 1) navigation.navigate('ChangePassword', { currentPass: true });
    // The build loads the coupons of the first visit.
    if (isReturn.current) loadCoupons();
    isReturn.current = true;
    getQtdOrder(user.id).catch(cause => ErrorHandling('AllFunctions', cause.message, cause.stack));
  });
  useFocusEffect(useCallback(() => onFocus(), []));
}
