import { useEffect, useEffectEvent, useState } from 'react';
import { TextField } from '../../components/inputs/TextField';
import { showAlert } from '../../platform/alert';
import { getItem } from '../../platform/keyValueStore';
import { getIndication } from '../../services/account';
import type { UserCompany } from '../../types/company';
import { isOn } from '../../utils/amounts';

type Props = {
  /** Employees are asked for a code, dependents and the public aren't; a code from a link counts for all. */
  userCompany?: UserCompany | null;
  /** Shows the field to all users. */
  isOpen?: boolean;
  /** The form is being sent: it then checks the code itself, and tells the user if something is wrong with it. */
  isSending: boolean;
  /**
   * Receives the text in the field and, after the check, the code as the server writes it, or an empty text if the server
   * doesn't know it.
   */
  setCode: (code: string) => void;
  setLoading: (isLoading: boolean) => void;
  setInvitationPerson: (name: string) => void;
};

const CODE_LENGTH = 6;

/** Asks for the code of the user who recommended the application, and checks it as soon as it is complete. */
export function IndicationCodeField({ userCompany, isOpen = false, ...owner }: Props) {
  const [code, setCode] = useState('');

  const change = (text: string) => {
    if (text === code) return;
    setCode(text);
    owner.setCode(text);
    // An accepted code counts only as long as it stands in the field.
    owner.setInvitationPerson('');
  };

  const takeFromLink = useEffectEvent(async () => {
    const stored = await getItem('@Saluvia: MGM');
    if (stored) change(stored.trim());
  });
  useEffect(() => {
    takeFromLink().catch(() => undefined);
  }, []);

  const { setLoading } = owner;
  const refuse = useEffectEvent((text: string, isUnknown: boolean) => {
    if (owner.isSending) return;
    if (isUnknown) owner.setCode('');
    showAlert('Saluvia', text);
  });
  const check = useEffectEvent(async (typed: string, isCurrent: () => boolean) => {
    try {
      const person = await getIndication(typed, { anonymous: true });
      if (!isCurrent()) return;
      if (!person) return refuse('Este código é inválido', true);
      owner.setCode(person.code_user);
      owner.setInvitationPerson(person.nm_user);
      // Keeps the spinner visible long enough to be noticed.
      await new Promise(done => setTimeout(done, 500));
    } catch {
      if (isCurrent()) refuse('Erro de conexão', false);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a changed code is checked
  useEffect(() => {
    const typed = code.trim();
    if (typed.length !== CODE_LENGTH) return;
    let isCurrent = true;
    setLoading(true);
    check(typed, () => isCurrent).finally(() => isCurrent && setLoading(false));
    return () => {
      isCurrent = false;
      setLoading(false);
    };
  }, [code]);

  if (!isOpen && (!userCompany?.url_terms || isOn(userCompany.st_dependent))) return null;
  return (
    <TextField
      label="Informe seu código de ativação: (opcional)"
      placeholder="Código de ativação"
      value={code}
      // `maxLength` would also count the spaces around a pasted code, and cut off its end.
      onChangeText={text => change(text.trim().slice(0, CODE_LENGTH))}
      autoCapitalize="characters"
      autoCorrect={false}
    />
  );
}
