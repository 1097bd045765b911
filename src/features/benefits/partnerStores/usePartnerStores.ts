import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { openAddress } from '../../../platform/openAddress';
import { fetchPartnerStores } from '../../../services/membership';
import {
  geoLocation,
  openSettings,
  request,
  requestPosition,
  unlockPosition,
} from '../../../services/position';
import type { PartnerStore } from '../../../types/membership';

/** The content of the page: the stores, or why there are none. "noPosition" also until the first response. */
type Page = PartnerStore[] | 'noPosition' | 'failed';

export function usePartnerStores() {
  const known = useRef({ nextPage: 1, stores: [] as PartnerStore[] });
  const [page, setPage] = useState<Page>('noPosition');
  const [clientId, setClientId] = useState(0);

  const load = useCallback(async () => {
    // Loads may overlap: each continues from the stores known when it began, so that no page is appended twice.
    const { nextPage, stores } = known.current;
    let fault: Page = 'noPosition';
    try {
      const position = await geoLocation();
      fault = 'failed';
      const more = await fetchPartnerStores(nextPage, position);
      known.current = { nextPage: nextPage + 1, stores: [...stores, ...more] };
      setPage(known.current.stores.filter(({ distmt }) => distmt));
    } catch {
      // Stores that are already loaded stay visible.
      setPage(shown => (Array.isArray(shown) ? shown : fault));
    }
  }, []);

  useEffect(() => {
    getItem('@Saluvia: user_ic').then(id => setClientId(Number.parseInt(id ?? '', 10) || 0));
    requestPosition().then(load);
    // When the user returns from the system's settings, the position may be allowed.
    const subscription = AppState.addEventListener('change', state => state === 'active' && load());
    return () => subscription.remove();
  }, [load]);

  return {
    page,
    /** Employees of a company pick up their orders at its collection points. */
    title: clientId ? 'Pontos de Coleta' : 'Farmácias',
    load,
    authorize: async () => {
      if (Platform.OS === 'android') return unlockPosition();
      if ((await request('location')) === 'authorized') return load();
      showAlert(
        'Saluvia',
        'Saluvia solicita sua permissão para localização. Assim poderemos te mostrar os preços ao seu redor.',
        [
          { text: 'Configurações', onPress: openSettings },
          { text: 'Cancel', style: 'cancel' },
        ],
      );
    },
    goToPharmacy: ({ nm, end = '' }: PartnerStore) =>
      openAddress(`https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(`${nm}, ${end}`)}`),
  };
}
