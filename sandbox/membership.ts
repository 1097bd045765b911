/*
 * Serves the membership screens: nearby partner stores, explanatory topics, the employer behind a
 * CPF, and the subscription itself. A subscription is nothing more than the `isub` mark on the
 * account's record, which subscribing sets to 1 and cancelling sets back to 0. Both refuse when
 * the mark already has the value they would give it.
 */
import type { BenefitTopic, PartnerStore } from '../src/types/membership';
import { coordinateDistance } from '../src/utils/distance';
import { company } from './data/accounts';
import { companies } from './data/companies';
import { pickUpPoints, stores } from './data/places';
import { done, type Handler, refused } from './routes';
import { findAccount } from './state';

/** Members of the public see the pharmacies, a company's employees its collection points. */
export const partnerStores: Handler = (_, { query }) => {
  // Whatever its text, a non-empty `free` selects the stores.
  const places: { id: number; nm: string; lat: number; lng: number; end?: string }[] = query.free
    ? stores
    : pickUpPoints;
  const page = Number(query.pg);
  const size = Number(query.tpg);
  const found = places.map((place): PartnerStore => {
    // The distance comes in kilometres and is shown in metres with a decimal comma: 1.2345 becomes
    // `1234,5`.
    const metres = coordinateDistance({ lat: query.lat, lng: query.lng }, place) * 1000;
    return {
      id: place.id,
      nm: place.nm,
      end: place.end ?? 'Loja de rua, com estacionamento',
      fn: '(11) 3000-1000',
      so: 'Aberta das 8h às 22h',
      distmt: metres.toFixed(1).replace('.', ','),
    };
  });
  // Turns the comma back into a point to compare numbers. Compared as text, `950,0` would come
  // after `1234,5`.
  const nearest = (store: PartnerStore) => Number(store.distmt?.replace(',', '.'));
  found.sort((a, b) => nearest(a) - nearest(b));
  // Pages count from 1: page 2 with a size of 10 takes places 10 to 19. The sort has to come
  // first, or each page would be ordered only within itself.
  return { dd: found.slice((page - 1) * size, page * size) };
};

const howItWorks: BenefitTopic[] = [
  {
    mark: 1,
    title: 'Encontre o medicamento',
    info: 'Busque pelo nome, ou leia o código de barras da caixa.',
  },
  { mark: 2, title: 'Compare os preços', info: 'Veja o seu desconto em cada farmácia.', btn: '' },
  { mark: 3, title: 'Compre onde preferir', info: 'Receba em casa, ou retire na farmácia.', btn: 1 },
];
export const listHowItWorks: Handler = () => ({ dd: howItWorks });

const subscription: BenefitTopic[] = [
  { title: 'Plano mensal', info: 'Renovado todos os meses, até você cancelar.' },
  { title: 'Entrega grátis', info: 'Suas compras não têm taxa de entrega.' },
];
export const listSubscriptionTopics: Handler = () => ({ dd: subscription });

export const cancelSubscription: Handler = (state, { query }) => {
  const record = findAccount(state, query.idUsuario)?.record;
  // Covers an unknown account as well as one without a subscription.
  if (!record?.isub) return refused('Você não tem uma assinatura ativa.');
  record.isub = 0;
  return done(null, 'Sua assinatura foi cancelada.');
};

export const findEmployee: Handler = (state, { query }) => {
  // Leaves the digits alone, so `111.222.333-44` is searched as `11122233344`, the form that
  // records and `state.employees` are looked up by.
  const cpf = query.cpf.replace(/\D/g, '');
  const account = state.accounts.find(({ record }) => record.cp === cpf)?.record;
  // The company on the account comes first. Someone without an account, or whose account names no
  // company, is looked for among the known employees.
  const employer = companies.find(({ id }) => id === (account?.ic || state.employees[cpf]));
  // This answer has a message and no `dd`, while a match has `dd` and an empty message.
  if (!employer) return { ms: 'Seu CPF não está cadastrado em uma empresa parceira da Saluvia.' };
  // The name is empty for an employee who has no account yet.
  return {
    dd: {
      employee_name: account?.nm ?? '',
      company_id: employer.id,
      company_name: employer.ds_company_name,
      contract_url: '/files/documents/contrato-vale-sereno.pdf',
      alert: employer.id === company.id ? 'Encontramos o seu cadastro.\\nConfira os seus dados.' : null,
    },
    paytype: [
      { code: 'payroll', desc: 'Desconto em folha', default: true },
      { code: 'credit_card', desc: 'Cartão de crédito', default: false },
    ],
    ms: '',
  };
};

/** Subscribes a user, without storing the card. */
export const subscribe: Handler = (state, { body }) => {
  const record = findAccount(state, body.iu)?.record;
  if (!record || !body.nm || !body.paytype) return refused('Confira os dados da assinatura.');
  // A card number is required for that one payment type, and is only checked for being there.
  if (body.paytype === 'credit_card' && !body.cardNumber) return refused('Confira os dados do cartão.');
  if (record.isub) return refused('Você já tem uma assinatura.');
  record.isub = 1;
  return done(null, 'Assinatura realizada com sucesso!');
};
