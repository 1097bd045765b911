import type { AxiosError } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getUserCompany, validateCompanyUser } from '../../../services/companies';
import type { CompanyIntegrationConfig, UserCompany } from '../../../types/company';
import { type AccountForm, canCheckPerson, companyUser } from './accountRules';

type Outcome = {
  /** The company that the person belongs to, or null. */
  company: UserCompany | null;
  /** Why the person can't sign up; empty when they can. */
  error: string;
  /** Whether a service refused with its own reason; otherwise the check itself failed. */
  isRefusal?: boolean;
};

type Check = {
  about: string;
  answer: Promise<Outcome>;
  /** Set once the button is pressed: its handler then shows the outcome, and `onAnswer` isn't called. */
  isConfirmed?: boolean;
};

const unknown: Outcome = { company: null, error: '' };
const failed =
  'Ocorreu um erro ao realizar validação das suas informações. Por favor, entre em contato com o suporte da Saluvia';

/**
 * Delay before the check, since an e-mail is valid several times while it is typed. Also, if the user leaves a field by
 * tapping the button, an immediate spinner would move the button away from the finger.
 */
const PAUSE_MS = 400;

async function ask(user: AccountForm, config: CompanyIntegrationConfig | null): Promise<Outcome> {
  try {
    if (config) await validateCompanyUser(companyUser(user, config));
    return { company: await getUserCompany(user.cp), error: '' };
  } catch (failure) {
    const reason = (failure as AxiosError<{ message?: { description?: string } }>).response?.data?.message
      ?.description;
    return { company: null, error: reason || failed, isRefusal: Boolean(reason) };
  }
}

/**
 * Looks up the company of the person in the form. Only the answer for the current data counts: a late one would link
 * the account to another person's company.
 */
export function useCompanyCheck(
  user: AccountForm,
  config: CompanyIntegrationConfig | null,
  onAnswer: (outcome: Outcome) => void,
) {
  const [company, setCompany] = useState<UserCompany | null>(null);
  const [loadingCPF, setLoadingCPF] = useState(false);
  const [cpfVerified, setCpfVerified] = useState(false);
  const latest = useRef<Check>(undefined);
  const about = JSON.stringify(config ? companyUser(user, config) : [user.cp, user.em]);

  const verifyB2BUser = (pauseMs = PAUSE_MS) => {
    const check = { about } as Check;
    const isLatest = () => latest.current === check;
    const run = async () => {
      await new Promise(done => setTimeout(done, pauseMs));
      if (!isLatest()) return unknown;
      setLoadingCPF(true);
      const outcome = await ask(user, config);
      if (isLatest()) {
        setLoadingCPF(false);
        setCompany(outcome.company);
        if (!outcome.error) setCpfVerified(true);
        if (!check.isConfirmed) onAnswer(outcome);
      }
      return outcome;
    };
    latest.current = check;
    check.answer = run();
    return check;
  };

  const startAfresh = useEffectEvent(() => {
    setCompany(null);
    setLoadingCPF(false);
    if (canCheckPerson(user, config)) verifyB2BUser();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another CPF or e-mail is another person
  useEffect(() => {
    startAfresh();
    return () => {
      latest.current = undefined;
    };
  }, [user.cp, user.em]);

  /** The answer for the current data; `undefined` if the data changed while it was awaited. */
  const confirmCompany = async (): Promise<Outcome | undefined> => {
    const confirm = (check: Check) => Object.assign(check, { isConfirmed: true });
    let check = confirm(latest.current?.about === about ? latest.current : verifyB2BUser(0));
    let outcome = await check.answer;
    if (latest.current === check && outcome.error && !outcome.isRefusal) {
      check = confirm(verifyB2BUser(0));
      outcome = await check.answer;
    }
    return latest.current === check ? outcome : undefined;
  };

  return {
    company,
    loadingCPF,
    cpfVerified,
    verifyOnBlur: () => canCheckPerson(user, config) && verifyB2BUser(),
    confirmCompany,
  };
}
