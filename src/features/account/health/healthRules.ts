import type { HealthForm } from '../../../types/health';

export const emptyForm: HealthForm = {
  user_weight: '',
  user_height: '',
  user_health_chronic: [],
  anotherDiseases: '',
};

/** Digits fill the two decimals first: 7, 5, 5, 0 gives "75,50". */
export function typeDecimal(text: string): string {
  const hundredths = Number(text.replace(/\D/g, ''));
  return hundredths ? (hundredths / 100).toFixed(2).replace('.', ',') : '';
}

const isBetween = (typed: string, least: number, most: number) => {
  // Two separators, as in "1.234,00", give NaN, so that the result is false.
  const value = Number(typed.replaceAll(',', '.'));
  return value > least && value < most;
};

const hasTwoSeparators = (typed: string) => typed.split(/[.,]/).length > 2;

/** The message about the first missing or wrong answer; undefined if all are valid. */
export function healthError(form: HealthForm): string | undefined {
  const { user_weight, user_height, user_health_chronic, anotherDiseases } = form;
  if (!form.user_gender) return 'O campo gênero é obrigatório.';
  if (!user_weight) return 'O campo peso é obrigatório.';
  if (hasTwoSeparators(user_weight)) return 'O campo peso está incorreto.';
  if (!isBetween(user_weight, 30, 600)) return 'O campo peso está incorreto. Precisa ser entre 30kg e 600kg';
  if (!user_height) return 'O campo altura é obrigatório.';
  if (!isBetween(user_height, 0.5, 3)) return 'O campo altura está incorreto. Precisa ser entre 0,5m e 3m';
  if (form.user_smoker === undefined) return 'Informa se você fuma';
  if (form.user_continuous === undefined) return 'O campo medicação contínua é obrigatório';
  if (form.user_chronic === undefined) return 'Informe se você possui alguma doença crônica';
  if (form.user_chronic && !user_health_chronic.length && !anotherDiseases)
    return 'Selecione alguma doença crônica na listagem, ou informe no campo "Outras doenças(s) crônicas';
}

/** Whether "Salvar" is enabled. A missing gender is reported only when it is pressed. */
export const isAnswered = (form: HealthForm) =>
  Boolean(form.user_weight && form.user_height) &&
  [form.user_smoker, form.user_continuous, form.user_chronic].every(answer => answer !== undefined);
