import { useEffect, useEffectEvent, useState } from 'react';
import { openAddress } from '../../../platform/openAddress';
import { reportError } from '../../../services/errorReport';
import { Refusal, tellReason } from '../../../services/replies';
import { postTelemedicine } from '../../../services/telemedicine';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';

/**
 * Whoever sees and hears a patient does so over an encrypted connection. Only the local services of development have
 * none.
 */
export const isConfidential = (address: string) =>
  /^https:\/\//i.test(address) || address.startsWith(`${new URL(settings.APIV2).origin}/`);

/** The page of the user's consultations: its address once it is known, when it is to be shown here. */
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
