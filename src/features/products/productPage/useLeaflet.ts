import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { ErrorHandling } from '../../../services/errorReport';
import { getBula } from '../../../services/leaflets';
import type { ProductDetail } from '../../../types/catalogue';
import type { InformationItem } from '../../../types/information';
import { BulaError, ErrorAlert } from '../../../utils/alertTexts';

/** The sections of the product's leaflet; undefined if it has none. */
export function useLeaflet(medicine: ProductDetail) {
  const [leaflet, setLeaflet] = useState<InformationItem[]>();
  const [loading, setLoading] = useState(true);

  const load = useEffectEvent(async () => {
    const { id, nm, ean, st_medicamento } = medicine;
    try {
      const sections = await getBula(id);
      if (sections?.length) {
        setLeaflet(
          sections.map(({ secao_id, no_secao, tx_informacao_bula }) => ({
            id: secao_id,
            title: no_secao,
            description: tx_informacao_bula,
          })),
        );
      } else if (st_medicamento === 'S') {
        ErrorHandling(
          'MEDICAMENTO SEM BULA',
          `O medicamento ${nm} com ean ${ean} encontra-se sem a bula digital`,
        );
      }
    } catch (cause) {
      showAlert(ErrorAlert.title, BulaError.loadBulaError);
      ErrorHandling('Erro no get de BULA', (cause as Error).message);
    }
    setLoading(false);
  });
  useEffect(() => {
    load();
  }, []);
  return { leaflet, loading };
}
