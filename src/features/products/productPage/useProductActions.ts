import { share as openShareSheet } from '../../../platform/share';
import { showToast } from '../../../platform/toast';
import { reportError } from '../../../services/errorReport';
import { tracker } from '../../../services/tracking';
import { useAppDispatch } from '../../../store';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { ProductDetail } from '../../../types/catalogue';
import type { AppNavigation } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { callNotFound } from '../shared/callNotFound';
import { shareText } from './shareText';

/** The actions of the product page, except for buying. */
export function useProductActions(medicine: ProductDetail, navigation: AppNavigation, requestType?: Numeric) {
  const dispatch = useAppDispatch();
  const [loadingRemember, run] = useOneAtATime();
  const { id, nm, ean, pa = '' } = medicine;

  const onPressSeeMore = () => {
    dispatch(SearchActions.setSearchTerm(pa));
    navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
    tracker('product_discontinued_alternatives', { ean });
  };
  const onPressRememberMe = () =>
    run(async () => {
      const text = `AVISE-ME - ${nm} - ${ean} - ${id}`;
      if (await callNotFound(text, 'product_unavailable_remember')) showToast('Produto salvo com sucesso');
    });
  const share = () =>
    openShareSheet({ title: 'Compartilhar via...', message: shareText(medicine, requestType) }).catch(cause =>
      reportError('Erro compartilhar - Description', cause),
    );
  return { loadingRemember, onPressSeeMore, onPressRememberMe, share };
}
