import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { reportError } from '../../services/errorReport';
import { getQtdOrder } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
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
    getQtdOrder(user.id).catch(cause => reportError('AllFunctions', cause));
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  // What the home shows belongs to the first pharmacy, and goes into the cart from there.
  const dispatch = useAppDispatch();
  const sections = useAppSelector(state => state.cart.sections);
  useFocusEffect(
    useCallback(() => {
      if (sections.length > 0) dispatch(CartActions.setSection(0));
    }, [dispatch, sections]),
  );
}
