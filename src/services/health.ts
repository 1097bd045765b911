import type { ChronicDisease, HealthForm } from '../types/health';
import type { Flag, Numeric } from '../types/values';
import { isOn } from '../utils/amounts';
import { formatMoney } from '../utils/formatMoney';
import { ApiV2, MainApi, reading } from './clients';
import { checkDone, Refusal, readList, readReply, requireList } from './replies';
import { getUserId } from './userData';

type HealthInfo = Omit<Partial<HealthForm>, 'user_weight' | 'user_height'> & {
  user_weight?: Numeric;
  user_height?: Numeric;
};

const answer = (flag?: Flag | null) => (flag === undefined || flag === null ? undefined : isOn(flag));

/** The user's answers; `undefined` if they have given none. */
export async function fetchHealth(): Promise<HealthForm | undefined> {
  const { data } = await ApiV2.get(`users/health/?user_id=${await getUserId()}`);
  try {
    const { health } = readReply<{ health?: HealthInfo }>(data);
    if (!health) throw new Error('The reply has no answers');
    return {
      user_gender: health.user_gender || undefined,
      user_weight: formatMoney(health.user_weight, 2, ''),
      user_height: formatMoney(health.user_height, 2, ''),
      user_smoker: answer(health.user_smoker),
      user_continuous: answer(health.user_continuous),
      user_chronic: answer(health.user_chronic),
      user_health_chronic: readList(health.user_health_chronic),
      anotherDiseases: health.anotherDiseases ?? '',
    };
  } catch (cause) {
    if (cause instanceof Refusal) return undefined;
    throw cause;
  }
}

const decimal = (typed: string) => typed.replaceAll(',', '.');
const flag = (value?: boolean) => (value ? '1' : '0');

export async function saveHealth(form: HealthForm): Promise<void> {
  const others = form.anotherDiseases ? [{ key: 0, value: form.anotherDiseases }] : [];
  const body = {
    user_id: await getUserId(),
    user_weight: decimal(form.user_weight),
    user_height: decimal(form.user_height),
    user_smoker: flag(form.user_smoker),
    user_continuous: flag(form.user_continuous),
    // The request has no field for `user_chronic`: an empty list means "no".
    user_health_chronic: form.user_chronic
      ? [...form.user_health_chronic.map(({ id }) => ({ key: id })), ...others]
      : [],
    user_gender: form.user_gender,
  };
  checkDone((await ApiV2.post('users/health', body, reading)).data);
}

export async function fetchDiseases(): Promise<ChronicDisease[]> {
  const { data } = await MainApi.get('/usuario/getdoencascronicas');
  return requireList(readReply(data));
}

/** The description of the user's benefit, in marked-up lines. */
export async function fetchWelcome(): Promise<string[]> {
  const { data } = await ApiV2.get(`users/wallet/?user_id=${await getUserId()}`);
  const { wallet } = readReply<{ wallet?: { wallet_info?: string[] } }>(data);
  const lines = wallet?.wallet_info;
  return Array.isArray(lines) ? lines : [];
}
