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
  // More than one sign, as in "1.234,00", is no number.
  const value = Number(typed.replaceAll(',', '.'));
  return value > least && value < most;
};

const hasTwoSigns = (typed: string) => typed.split(/[.,]/).length > 2;

/** The first answer that is missing or wrong, in words; nothing when all are good. */
export function healthError(form: HealthForm): string | undefined {
  const { user_weight, user_height, user_health_chronic, anotherDiseases } = form;
  if (!form.user_gender) return 'O campo gênero é obrigatório.';
  if (!user_weight) return 'O campo peso é obrigatório.';
  if (hasTwoSigns(user_weight)) return 'O campo peso está incorreto.';
  if (!isBetween(user_weight, 30, 600)) return 'O campo peso está incorreto. Precisa ser entre 30kg e 600kg';
  if (!user_height) return 'O campo altura é obrigatório.';
  if (!isBetween(user_height, 0.5, 3)) return 'O campo altura está incorreto. Precisa ser entre 0,5m e 3m';
  if (form.user_smoker === undefined) return 'Informa se você fuma';
  if (form.user_continuous === undefined) return 'O campo medicação contínua é obrigatório';
  if (form.user_chronic === undefined) return 'Informe se você possui alguma doença crônica';
  if (form.user_chronic && !user_health_chronic.length && !anotherDiseases)
    return 'Selecione alguma doença crônica na listagem, ou informe no campo "Outras doenças(s) crônicas';
}

/** Whether "Salvar" can be pressed; the gender is asked for then. */
export const isAnswered = (form: HealthForm) =>
  Boolean(form.user_weight && form.user_height) &&
  [form.user_smoker, form.user_continuous, form.user_chronic].every(answer => answer !== undefined);
