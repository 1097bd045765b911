import { useEffect, useEffectEvent, useState } from 'react';
import { openAddress } from '../../../platform/openAddress';
import { reportError } from '../../../services/errorReport';
import { Refusal, tellReason } from '../../../services/replies';
import { postTelemedicine } from '../../../services/telemedicine';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';

/**
 * Whether the address is encrypted, which a consultation by video requires. The local services in development are
 * allowed without encryption.
 */
export const isConfidential = (address: string) =>
  /^https:\/\//i.test(address) || address.startsWith(`${new URL(settings.APIV2).origin}/`);

/** Loads the address of the user's consultations. Returns it only if it is to be shown within the application. */
export function useTelemedicine() {
  const navigation = useNavigation();
  const [url, setUrl] = useState<string>();

  const onPressTelemedicine = useEffectEvent(async (isLeft: () => boolean) => {
    try {
      const { access_type, access } = await postTelemedicine();
      if (isLeft()) return;
      const address = access?.access_url ?? '';
      if (!isConfidential(address)) throw new Error('The reply holds no address to open');
      if (access_type !== 'op_url_link') return setUrl(address);
      if (!(await openAddress(address))) throw new Error('Nothing could open the address');
    } catch (cause) {
      if (isLeft()) return;
      if (!(cause instanceof Refusal)) reportError('Erro de acesso a telemedicina', cause);
      tellReason(cause, 'Falha ao acessar a telemedicina, tente novamente mais tarde');
    }
    navigation.goBack();
  });
  useEffect(() => {
    let isLeft = false;
    onPressTelemedicine(() => isLeft);
    return () => {
      isLeft = true;
    };
  }, []);
  return url;
}
