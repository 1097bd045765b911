import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { useAfterChange } from '../../services/changes';
import { reportError } from '../../services/errorReport';
import { getQtdOrder } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as StoreActions } from '../../store/store';
import { useNavigation } from '../../utils/useNavigation';
import { useReturn } from '../../utils/useReturn';
import { ORDERS } from '../orders/shared/changeOrder';
import { refreshNotices } from './refreshNotices';

/** What happens each time the home is shown. */
export function useHomeFocus(loadCoupons: () => Promise<void>) {
  const navigation = useNavigation();
  const user = useAppSelector(state => state.user);
  const isReturn = useRef(false);

  const onFocus = useEffectEvent(() => {
    // The user has to change a password that was set by somebody else.
    if (Number(user.as) === 1) navigation.navigate('ChangePassword', { currentPass: true });
    // On the first visit the home's build loads the coupons and the notices.
    if (isReturn.current) {
      loadCoupons();
      refreshNotices();
    }
    isReturn.current = true;
    getQtdOrder(user.id).catch(cause => reportError('AllFunctions', cause));
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  const dispatch = useAppDispatch();
  const refresh = () => {
    // Updates the balance in "Minha Carteira".
    dispatch(StoreActions.fetchStoreInfo({ isQuiet: true }));
    refreshNotices();
  };
  useReturn(refresh);
  // A cancelled order, for example, gives its subsidy back.
  useAfterChange(ORDERS, refresh);

  // Selects the first pharmacy section, because the home shows and sells its products.
  const sections = useAppSelector(state => state.cart.sections);
  useFocusEffect(
    useCallback(() => {
      if (sections.length > 0) dispatch(CartActions.setSection(0));
    }, [dispatch, sections]),
  );
}
