import { useEffect, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem, removeItem, setItem } from '../../../platform/keyValueStore';
import { changeAccount, getIndication } from '../../../services/account';
import { isRefused, Refusal } from '../../../services/replies';
import { getDeviceID, getUserData, getUserDataFromServer, welcomeUser } from '../../../services/userData';
import { useAppDispatch } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import type { CompanyOffer } from '../../../types/company';
import type { AccountRequest } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** Builds the request from the stored copy of the user's record. */
async function activationRequest({ company_id }: CompanyOffer, code_user: string): Promise<AccountRequest> {
  const stored = (key: string) => getItem(`@Saluvia: user_${key}`);
  return {
    company_id,
    nt: await stored('nt'),
    id: (await getUserData())?.id,
    iv: await getDeviceID(),
    tl: 1,
    nm: await stored('name'),
    em: await stored('email'),
    dn: await stored('dn'),
    ge: await stored('ge'),
    cp: await stored('cp'),
    up: await stored('photo'),
    code_user,
  };
}

const tellLoss = () => showAlert('Saluvia', 'ocorreu algum erro, verifique sua conexão');

export function useActivation(preB2B: CompanyOffer) {
  const dispatch = useAppDispatch();
  const [acceptTerms, setAcceptTerms] = useState(false);
  const [isLoading, run] = useOneAtATime();
  const [code_user, setCodeUser] = useState('');
  const [invitationPerson, setInvitationPerson] = useState('');

  useEffect(() => {
    const takeFromLink = async () => {
      const stored = await getItem('@Saluvia: MGM');
      if (stored) setCodeUser(stored);
    };
    takeFromLink().catch(() => undefined);
  }, []);

  /** Returns the invitation code as the server writes it, or an empty text; undefined after an alert about the code. */
  const confirmCode = async () => {
    if (!code_user) return '';
    try {
      const person = await getIndication(code_user);
      if (person) {
        setInvitationPerson(person.nm_user);
        return person.code_user;
      }
      showAlert('Saluvia', 'Este código é inválido');
      // The code is optional: the next press activates without it.
      setCodeUser('');
    } catch {
      showAlert('Saluvia', 'Erro de conexão');
    }
  };

  const activate = async (code: string) => {
    await changeAccount(await activationRequest(preB2B, code)).catch(async cause => {
      // The activation may have succeeded although its answer was lost: then the user now has a company.
      const user = isRefused(cause) ? undefined : (await getUserDataFromServer())?.dd?.[0];
      if (!isOn(user?.ic)) throw cause;
    });
    welcomeUser().catch(() => undefined);
    // Loading a user who has a company ends the onboarding.
    const reply = await getUserDataFromServer();
    await setItem('@Saluvia: go_to_health_info', 'true');
    await removeItem('@Saluvia: on_benefit');
    dispatch(AppActions.setPostActivation(true));
    // The user is activated but couldn't be loaded, so the offer is still open: the next press tries again.
    if (reply && !reply.dd) tellLoss();
  };

  const handleRegister = () => {
    if (!acceptTerms) return showAlert('Saluvia', 'Você precisa aceitar os termos de uso.');
    return run(async () => {
      try {
        const code = await confirmCode();
        if (code !== undefined) await activate(code);
      } catch (cause) {
        if (cause instanceof Refusal) showAlert('Saluvia', cause.message);
        else tellLoss();
      }
    });
  };

  return {
    acceptTerms,
    toggleTerms: () => setAcceptTerms(accepted => !accepted),
    isLoading,
    setCodeUser,
    invitationPerson,
    setInvitationPerson,
    handleRegister,
  };
}
