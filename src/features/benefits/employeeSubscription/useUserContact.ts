/*
 * Keeps the state of the employee subscription form and sends the subscription. The user's CPF is
 * looked up first, and the reply supplies the employee, the suggested name and the payment
 * methods; what the user types or picks takes precedence over these. A press on the button checks
 * the form, builds the request and runs it through `changeSubscription`, whose outcome decides
 * whether the flow ends or the user stays on the form.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { findEmployee, subscribeEmployee } from '../../../services/membership';
import { Refusal } from '../../../services/replies';
import { getUserDataFromServer } from '../../../services/userData';
import type { EmployeeLookup, EmployeeSubscriptionRequest } from '../../../types/membership';
import type { UserRecord } from '../../../types/user';
import { useEndFlow } from '../../../utils/useEndFlow';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { emptyCard } from '../../payment/shared/cardForm';
import { changeSubscription, SUBSCRIPTION } from '../subscription';
import { chosenPayment, isWrittenCpf, problemOf, subscriptionRequest, writtenCpf } from './subscriptionRules';

/** Looks for the CPF among the employees of partner companies, and shows the service's message, if any. */
async function lookUp(cpf: string): Promise<EmployeeLookup> {
  // Without a complete CPF nothing is requested. The empty lookup still counts as loaded, so the
  // form shows no spinner and no employee.
  if (!isWrittenCpf(cpf)) return {};
  const lookup = await findEmployee(cpf);
  // For a found employee the notice is that employee's alert, in which a written backslash and n
  // become a real line break; otherwise it is the message of the reply.
  const notice = lookup.dd ? lookup.dd.alert?.replaceAll('\\n', '\n') : lookup.ms;
  if (notice) showAlert('Saluvia', notice);
  return lookup;
}

export function useUserContact(user: UserRecord) {
  const navigation = useNavigation();
  const endAtHome = useEndFlow();
  const cpf = writtenCpf(user.cp);
  const lookup = useLoad(() => lookUp(cpf));
  const [typedName, setName] = useState<string>();
  // A position in `payments`; undefined until the user picks, so that the service's default
  // applies.
  const [chosen, selectPayment] = useState<number>();
  const [isAccepted, setAccepted] = useState(false);
  const [card, setCard] = useState(emptyCard);

  const employee = lookup.value?.dd;
  const payments = lookup.value?.paytype ?? [];
  const payment = chosenPayment(payments, chosen);
  // `??` lets an emptied field stay empty: a typed '' counts, and the employee's name doesn't come
  // back.
  const name = typedName ?? employee?.employee_name ?? '';

  const subscribe = async (request: EmployeeSubscriptionRequest) => {
    let message = 'Sua assinatura está ativa.';
    // Only the last digits of the card, because `contents` is stored while the request has no response.
    const contents = [request.paytype, request.cardNumber?.slice(-4)];
    const outcome = await changeSubscription(true, contents, async () => {
      message = await subscribeEmployee(request);
    });
    // With 'running' or 'unknown' the user stays on the form. Just the outcomes after these two
    // lines refresh the user's record and leave the flow.
    if (outcome === 'running') return;
    if (outcome === 'unknown') return tellUnknown();
    if (outcome === 'earlier') tellEarlier();
    else showAlert('Saluvia', message);
    // The wallet offers the plan until the user's record contains the subscription.
    getUserDataFromServer();
    endAtHome();
  };

  const onPress = async () => {
    const form = { cpf, name, employee, payment, isAccepted, card };
    const problem = problemOf(form);
    // `problemOf` already reports a missing employee; testing it again narrows the type for
    // `subscriptionRequest`.
    if (problem || !employee) return showAlert('Saluvia', problem);
    try {
      await subscribe(subscriptionRequest({ ...form, employee }));
    } catch (cause) {
      // A `Refusal` has the service's own reason, which is shown if it isn't empty. Other errors
      // are reported as a connection problem.
      if (cause instanceof Refusal) {
        showAlert('Saluvia', cause.message || 'Não foi possível criar a sua assinatura.');
      } else showAlert('Não foi possível criar a Conta, verifique sua conexão');
    }
    // Clears the card, so that another try charges only a card that was typed for it.
    setCard(emptyCard);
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
    phase: useUnderWay(SUBSCRIPTION),
    onPress,
    // Does nothing if the employee has no `contract_url`.
    openTerms: () =>
      employee?.contract_url &&
      navigation.navigate('MedicineBottle', {
        medicine: { nm: employee.company_name, bl: employee.contract_url },
        term: true,
      }),
  };
}
