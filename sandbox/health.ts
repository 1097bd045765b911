/*
 * Serves the health form and the text of the wallet. The form is kept per user in state.health and
 * replaced as a whole on each save, so a field left out of a request isn't carried over from
 * before. The wallet stores nothing: it is put together from the user's account and benefit limits
 * each time it is read.
 */
import { formatMoney } from '../src/utils/formatMoney';
import { benefitOf } from './benefits';
import { type Handler, success } from './routes';
import { findAccount } from './state';

/**
 * The id is the place in the list plus one, and saved forms refer to it. The seed's diseases[8] is
 * "Hipertensão arterial" with id 9, so a new disease should go at the end to keep these in step.
 */
const diseases = [
  'Asma',
  'Artrite',
  'Colesterol alto',
  'Depressão',
  'Diabetes tipo 1',
  'Diabetes tipo 2',
  'Doença pulmonar obstrutiva crônica',
  'Enxaqueca',
  'Hipertensão arterial',
  'Hipotireoidismo',
  'Insuficiência cardíaca',
  'Osteoporose',
].map((nm, index) => ({ id: index + 1, nm }));

type HealthRecord = {
  user_gender: string;
  user_weight: string;
  user_height: string;
  user_smoker: boolean;
  user_continuous: boolean;
  user_chronic: boolean;
  user_health_chronic: typeof diseases;
  anotherDiseases?: string;
};

export const seedHealth = (): Record<number, HealthRecord> => ({
  101: {
    user_gender: 'F',
    user_weight: '75.5',
    user_height: '1.75',
    user_smoker: false,
    user_continuous: true,
    user_chronic: true,
    user_health_chronic: [diseases[8]],
  },
});

export const listDiseases = () => diseases;

/** Finds no record for a user who never filled in the form. */
export const readHealth: Handler = (state, { query }) => {
  const health = state.health[Number(query.user_id)];
  return health
    ? success({ health: { user_id: Number(query.user_id), ...health } })
    : { success: false, data: null };
};

/** Key 0 stands for diseases that the list doesn't have. */
export const saveHealth: Handler = (state, { body }) => {
  // The list has to be in the request even when nothing is chosen, because its length is read
  // below.
  const chosen: { key: number; value?: string }[] = body.user_health_chronic;
  state.health[Number(body.user_id)] = {
    user_gender: body.user_gender,
    user_weight: body.user_weight,
    user_height: body.user_height,
    user_smoker: body.user_smoker === '1',
    user_continuous: body.user_continuous === '1',
    user_chronic: chosen.length > 0,
    user_health_chronic: diseases.filter(({ id }) => chosen.some(({ key }) => key === id)),
    anotherDiseases: chosen.find(({ key }) => key === 0)?.value,
  };
  return success();
};

/** What the benefit of the user's company gives them. */
export const readWallet: Handler = (state, { query }) => {
  const hasCompany = findAccount(state, query.user_id)?.record.ic;
  const { subsidyLimit, payrollLimit } = benefitOf(state, query.user_id);
  // A limit of 0 leaves its line out, so nobody is told of a benefit worth nothing. A company with
  // neither limit still shows the line about delivery.
  const wallet_info = hasCompany
    ? [
        ...(subsidyLimit
          ? [`Subsídio de [b]${formatMoney(subsidyLimit)}[b] por mês para medicamentos com receita.`]
          : []),
        ...(payrollLimit ? [`Desconto em folha de até [b]${formatMoney(payrollLimit)}[b].`] : []),
        'Entrega em casa ou no trabalho.',
      ]
    : ['Compare os preços das farmácias perto de você.'];
  return success({
    wallet: {
      title: 'O que você tem na Saluvia',
      wallet_info,
      detail_text: hasCompany ? 'Detalhes da minha assinatura' : '',
      button_info: 'Entregas sem taxa todos os meses.',
      button_text: 'Conheça o Saluvia Onyx',
      subscribe_value: 'R$ 19,90',
      subscribe_info: ['Entrega grátis ilimitada', 'Atendimento prioritário', 'Cancele quando quiser'],
    },
  });
};
