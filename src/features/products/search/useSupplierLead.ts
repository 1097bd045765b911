import { useEffect, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { type SupplierLead, sendSupplierLead } from '../../../services/productReports';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { validateEmail } from '../../../utils/validators';

const empty: SupplierLead = { name: '', email: '', phone: '', state: '', city: '' };

/** Why the form can't be sent; undefined if it can. */
export function leadError({ name, email, phone, state, city }: SupplierLead): string | undefined {
  if (email && !validateEmail(email)) return 'E-mail inválido';
  // 14 characters or more: a number with area code and mask has at least that many.
  return email && name && state && city && phone.length > 13 ? undefined : 'Preencha todos os campos.';
}

/** State of the form for pharmacies that want to sell through the application, filled in with the user's data. */
export function useSupplierLead(onClose: () => void) {
  const [lead, setLead] = useState(empty);
  const [isSending, run] = useOneAtATime();

  useEffect(() => {
    const keys = ['user_name', 'user_email', 'user_nt', 'ufc'].map(key => getItem(`@Saluvia: ${key}`));
    Promise.all(keys).then(([name, email, phone, state]) =>
      setLead(typed => ({
        ...typed,
        name: typed.name || (name ?? ''),
        email: typed.email || (email ?? ''),
        phone: typed.phone || (phone ?? ''),
        state: typed.state || (state ?? ''),
      })),
    );
  }, []);

  const send = async () => {
    const error = leadError(lead);
    if (error) return showAlert('Saluvia', error);
    try {
      const reply = await sendSupplierLead(lead);
      if (reply?.success !== true) return showAlert('Saluvia', 'Houve um problema ao enviar informações');
      onClose();
      showAlert('Saluvia', 'Recebemos as informações com sucesso!');
    } catch {
      showAlert('Saluvia', 'Verifique sua conexão');
    }
  };
  return {
    lead,
    change: (part: Partial<SupplierLead>) => setLead(now => ({ ...now, ...part })),
    send: () => run(send),
    isSending,
  };
}
