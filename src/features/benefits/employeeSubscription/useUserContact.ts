import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { findEmployee, subscribeEmployee } from '../../../services/membership';
import { lookUntilKnown } from '../../../services/onceOnly';
import { Refusal } from '../../../services/replies';
import { getUserDataFromServer } from '../../../services/userData';
import type { EmployeeLookup } from '../../../types/membership';
import type { UserRecord } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { emptyCard } from '../../payment/shared/cardForm';
import { chosenPayment, isWrittenCpf, problemOf, subscriptionRequest, writtenCpf } from './subscriptionRules';

export async function readUser(): Promise<UserRecord> {
  const user = (await getUserDataFromServer())?.dd?.[0];
  if (!user) throw new Error('The user can’t be read');
  return user;
}

const isSubscribed = async () => isOn((await readUser()).isub);

/** Whether a partner company knows the CPF; what it has to say is told. */
async function lookUp(cpf: string): Promise<EmployeeLookup> {
  if (!isWrittenCpf(cpf)) return {};
  const lookup = await findEmployee(cpf);
  const notice = lookup.dd ? lookup.dd.alert?.replaceAll('\\n', '\n') : lookup.ms;
  if (notice) showAlert('Saluvia', notice);
  return lookup;
}

export function useUserContact(user: UserRecord) {
  const navigation = useNavigation();
  const cpf = writtenCpf(user.cp);
  const lookup = useLoad(() => lookUp(cpf));
  const [typedName, setName] = useState<string>();
  const [chosen, selectPayment] = useState<number>();
  const [isAccepted, setAccepted] = useState(false);
  const [card, setCard] = useState(emptyCard);
  const [isSending, setSending] = useState(false);

  const employee = lookup.value?.dd;
  const payments = lookup.value?.paytype ?? [];
  const payment = chosenPayment(payments, chosen);
  const name = typedName ?? employee?.employee_name ?? '';

  const finish = (message: string) => {
    showAlert('Saluvia', message);
    // The wallet offers the plan until it knows of the subscription.
    getUserDataFromServer();
    navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
  };

  const subscribe = async (send: () => Promise<string>) => {
    // An earlier try whose answer was lost may have been made: nobody pays twice.
    if (await isSubscribed()) return finish('Sua assinatura já está ativa.');
    try {
      finish(await send());
    } catch (cause) {
      if (cause instanceof Refusal) throw cause;
      const outcome = await lookUntilKnown(isSubscribed);
      if (outcome === 'notDone') throw cause;
      if (outcome === 'done') finish('Sua assinatura foi criada.');
      else navigation.reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Wallet' }] });
    }
  };

  const onPress = async () => {
    const form = { cpf, name, employee, payment, isAccepted, card };
    const problem = problemOf(form);
    if (problem || !employee) return showAlert('Saluvia', problem);
    setSending(true);
    try {
      await subscribe(() => subscribeEmployee(subscriptionRequest({ ...form, employee })));
    } catch (cause) {
      if (cause instanceof Refusal) {
        showAlert('Saluvia', cause.message || 'Não foi possível criar a sua assinatura.');
      } else showAlert('Não foi possível criar a Conta, verifique sua conexão');
      // The card is asked for again: none is charged that nobody sees.
      setCard(emptyCard);
      setSending(false);
    }
  };

  return {
    cpf,
    name,
    setName,
    employee,
    payments,
    payment,
    selectPayment,
    isAccepted,
    flipAccepted: () => setAccepted(!isAccepted),
    card,
    setCard,
    isLookingUp: !lookup.value && !lookup.hasFailed,
    hasFailed: lookup.hasFailed,
    reload: lookup.reload,
    isSending,
    onPress,
    openTerms: () =>
      employee?.contract_url &&
      navigation.navigate('MedicineBottle', {
        medicine: { nm: employee.company_name, bl: employee.contract_url },
        term: true,
      }),
  };
}
