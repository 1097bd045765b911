import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import type { ProductDetail } from '../../../types/catalogue';
import type { Numeric } from '../../../types/values';
import { useNavigation } from '../../../utils/useNavigation';
import { getId } from './openProduct';

/** Counts the products requested on all screens: if several are loading, only the latest one opens. */
let latest = 0;

/** Loads a product and passes it to `show`, unless the user has left the screen meanwhile. */
export function useOpenProduct(failure = 'Ocorreu um erro ao carregar produto') {
  const navigation = useNavigation();
  const [lookUp, setLookUp] = useState(0);

  const open = async (
    id: Numeric,
    partnerId: Numeric | null | undefined,
    show: (medicine: ProductDetail[]) => void,
  ) => {
    const turn = ++latest;
    setLookUp(turn);
    const medicine = (await getId(id, 'HistoricSearch', partnerId)).data?.dd;
    setLookUp(now => (now === turn ? 0 : now));
    if (turn !== latest || !navigation.isFocused()) return;
    if (Array.isArray(medicine) && medicine.length > 0) return show(medicine);
    showAlert('Saluvia', failure);
  };
  const cancel = () => {
    latest++;
    setLookUp(0);
  };
  return { isLoading: lookUp > 0, open, cancel };
}
