import { useRef, useState } from 'react';
import { showToast } from '../../../platform/toast';
import { reportError } from '../../../services/errorReport';
import { saveFavorite } from '../../../services/savedProducts';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import type { Numeric } from '../../../types/values';
import { isOn } from '../../../utils/amounts';

/** The star of a product. It changes at once, and stays changed even if saving fails; a message then tells the user. */
export function useFavorite(medicine: ProductDetail, partnerId: Numeric) {
  const place = useAppSelector(state => state.persistedCart.delivery);
  const [isFavorite, setFavorite] = useState(isOn(medicine.st_favorito));
  /** Saves quick presses one after the other, so that the last one counts. */
  const saving = useRef(Promise.resolve());

  const save = async (wanted: boolean) => {
    try {
      await saveFavorite(medicine.id, wanted, place ?? {}, partnerId);
    } catch (cause) {
      showToast(`Ocorreu um erro ao tentar ${wanted ? 'adicionar aos' : 'remover dos'} favoritos`);
      reportError('Erro adicionar favorito', cause);
    }
  };
  const setOrClear = () => {
    const wanted = !isFavorite;
    setFavorite(wanted);
    if (wanted) showToast('Produto adicionado aos favoritos');
    saving.current = saving.current.then(() => save(wanted));
  };
  return [isFavorite, setOrClear] as const;
}
