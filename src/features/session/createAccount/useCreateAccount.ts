import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem, removeItem, setItem } from '../../../platform/keyValueStore';
import { changeAccount, createAccount, getIndication } from '../../../services/account';
import { getCompanyConfig, hasActiveAccount } from '../../../services/companies';
import { reportError } from '../../../services/errorReport';
import { Refusal, tellFailure } from '../../../services/replies';
import { passwordDigest, passwordGrant, requestToken, saveAccessToken } from '../../../services/signIn';
import { getDeviceID, getUserData, getUserDataFromServer, welcomeUser } from '../../../services/userData';
import { useAppDispatch } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import type { CompanyIntegrationConfig, UserCompany } from '../../../types/company';
import type { CreateAccountParams } from '../../../types/navigation';
import { isOn } from '../../../utils/amounts';
import { settings } from '../../../utils/settings';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { ignoreOldAccount } from '../oldAccount';
import {
  type AccountForm,
  accountRequest,
  canPressCreate,
  emptyForm,
  findMissingTerm,
  findMistake,
  sendsIndication,
  trimForm,
} from './accountRules';
import { useCompanyCheck } from './useCompanyCheck';

const termsOf = (company: UserCompany | null) => company?.url_terms || settings.TERMS_OF_USE_URL;

/** The company's sign-up settings; the form works without them, too. */
function useCompanyConfig(name?: string) {
  const [config, setConfig] = useState<CompanyIntegrationConfig | null>(null);
  const [loadingCompany, setLoadingCompany] = useState(Boolean(name));
  useEffect(() => {
    if (!name) return;
    getCompanyConfig(name)
      .then(setConfig, () => undefined)
      .finally(() => setLoadingCompany(false));
  }, [name]);
  return { config, loadingCompany };
}

export function useCreateAccount(
  { company: chosen, nm = '', em = '' }: NonNullable<CreateAccountParams>,
  onEntered?: () => void,
) {
  const dispatch = useAppDispatch();
  const isCompletion = Boolean(em);
  const firstForm = isCompletion ? { ...emptyForm, nm, em } : emptyForm;
  const [typed, setTyped] = useState(firstForm);
  const user = trimForm(typed);
  const { config, loadingCompany } = useCompanyConfig(chosen?.nm_company_config);

  const [isOpenEmailCpf, setIsOpenEmailCpf] = useState(false);
  /** E-mail of the person's other account, once they have chosen to sign up without its benefit. */
  const [ignoredEmail, setIgnoredEmail] = useState('');
  const [invitationCode, setInvitationCode] = useState('');
  const [invitationPerson, setInvitationPerson] = useState('');
  const [isCheckingCode, setIsCheckingCode] = useState(false);
  /** The code that couldn't be checked, once the user has been told so. */
  const uncheckedCode = useRef('');
  /** Addresses of the accepted documents, since another company has other ones to accept. */
  const [accepted, setAccepted] = useState<string[]>([]);
  const [isLoading, run] = useOneAtATime();
  /** Set once the server has the account, so that a second try only loads its user. */
  const saved = useRef<{ company: UserCompany | null }>(undefined);

  const isActiveElsewhere = (company: UserCompany | null) =>
    hasActiveAccount(company) && company?.e_mail !== ignoredEmail;

  const { company, confirmCompany, ...check } = useCompanyCheck(user, config, outcome => {
    if (outcome.isRefusal) showAlert('Saluvia', outcome.error);
    if (isActiveElsewhere(outcome.company)) setIsOpenEmailCpf(true);
  });

  const termsUrl = termsOf(company);
  const policyUrl = company?.url_terms_data_treatment;

  /**
   * Returns the invitation code as the server writes it, or an empty text. Returns undefined after an alert about the code;
   * the next press then creates the account even without it, because the code is optional.
   */
  const confirmCode = async () => {
    if (!invitationCode || invitationPerson) return invitationCode;
    try {
      const person = await getIndication(invitationCode, { anonymous: true });
      if (person) return person.code_user;
      setInvitationCode('');
      showAlert('Saluvia', 'Este código é inválido');
    } catch {
      if (uncheckedCode.current === invitationCode) return '';
      uncheckedCode.current = invitationCode;
      showAlert('Saluvia', 'Erro de conexão');
    }
  };

  const save = async () => {
    const outcome = await confirmCompany();
    if (!outcome) return;
    const found = outcome.company;
    if (isActiveElsewhere(found)) return setIsOpenEmailCpf(true);
    const acceptance = {
      terms: accepted.includes(termsOf(found)),
      policy: accepted.includes(found?.url_terms_data_treatment ?? ''),
    };
    const objection = outcome.error || findMissingTerm(acceptance, found);
    if (objection) return showAlert('Saluvia', objection);
    const indicationCode = sendsIndication(found) ? await confirmCode() : '';
    if (indicationCode === undefined) return;

    const account = accountRequest(user, config, {
      deviceId: await getDeviceID(),
      photo: await getItem('@Saluvia: user_photo'),
      company: found,
      oldEmailIgnored: ignoredEmail !== '',
      indicationCode,
    });
    if (isCompletion) await changeAccount({ ...account, id: (await getUserData())?.id });
    else {
      const ps = passwordDigest(user.ps);
      const token = await createAccount({ ...account, ps, da: Date.now() }).catch(async cause => {
        // The account may exist although the answer was lost: then signing in with its password works.
        const reply = await requestToken(passwordGrant(user.em, ps)).catch(() => undefined);
        if (!reply?.access_token) throw cause;
        return reply.access_token;
      });
      await saveAccessToken(token);
    }
    if (ignoredEmail) await ignoreOldAccount(ignoredEmail);
    saved.current = { company: found };
  };

  /** Loads the user into the store, whereupon the signed-in part of the application replaces this screen. */
  const enter = async (found: UserCompany | null) => {
    welcomeUser().catch(() => undefined);
    const reply = await getUserDataFromServer();
    await removeItem('newEmailWithCpf');
    await removeItem('@Saluvia: MGM');
    dispatch(AppActions.setPostActivation(true));
    if (found && !ignoredEmail) {
      if (isOn(chosen?.st_health_information_on_activation))
        await setItem('@Saluvia: go_to_health_info', 'true');
      await removeItem('@Saluvia: on_benefit');
    }
    if (reply?.dd?.length) onEntered?.();
    else showAlert('Saluvia', 'Erro de conexão');
  };

  const handleRegister = () => {
    const mistake = saved.current ? undefined : findMistake(user, config, { isCompletion });
    if (mistake) return showAlert('Saluvia', mistake);
    return run(async () => {
      try {
        if (!saved.current) await save();
        if (saved.current) await enter(saved.current.company);
      } catch (error) {
        if (!(error instanceof Refusal)) reportError('Erro na criação de conta', error);
        tellFailure(error);
      }
    });
  };

  return {
    typed,
    change: (field: keyof AccountForm) => (text: string) => setTyped(form => ({ ...form, [field]: text })),
    isCompletion,
    config,
    loadingCompany,
    company,
    ...check,
    isOpenEmailCpf,
    setIsOpenEmailCpf,
    /** Continues without the old account, and resets the form, except for a name and e-mail known from another provider. */
    ignoreOldEmail: () => {
      setIsOpenEmailCpf(false);
      setIgnoredEmail(company?.e_mail ?? '');
      setTyped(firstForm);
    },
    indication: {
      userCompany: company,
      isSending: isLoading,
      setCode: setInvitationCode,
      setLoading: setIsCheckingCode,
      setInvitationPerson,
    },
    invitationPerson,
    termsUrl,
    policyUrl,
    isAccepted: (url: string) => accepted.includes(url),
    toggleAccepted: (url: string) =>
      setAccepted(urls => (urls.includes(url) ? urls.filter(each => each !== url) : [...urls, url])),
    isLoading: isLoading || isCheckingCode,
    canPress: canPressCreate(user, { isCompletion }),
    handleRegister,
  };
}
