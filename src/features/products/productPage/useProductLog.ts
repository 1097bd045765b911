import { useEffect, useEffectEvent } from 'react';
import { reportError } from '../../../services/errorReport';
import { offerPosition } from '../../../services/position';
import { saveViewedProduct } from '../../../services/savedProducts';
import { logView } from '../../../services/searchLog';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import type { Numeric } from '../../../types/values';

/** Saves that the user has seen the product, in the user's history and in the marketplace's log. */
export function useProductLog(medicine: ProductDetail, partnerId: Numeric, userId: number | undefined) {
  const place = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);

  const note = useEffectEvent(() => {
    saveViewedProduct(medicine.id, partnerId).catch(cause => reportError('Erro ao salvar historico', cause));
    // The page works without the log.
    logView(userId, medicine.id, section?.partner_id, place).catch(() => undefined);
  });
  useEffect(() => {
    note();
    // Asks for the permission, because later requests send the phone's position.
    offerPosition().catch(cause => reportError('Erro localização - Description', cause));
  }, []);
}
