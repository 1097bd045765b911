/*
 * Manages the family members who share an employee's benefit, and shows the card of a member. A
 * dependent belongs to an employee through employee_id, and is tied to an account of their own
 * only by having the same cpf. Adding one therefore creates no account, while deleting one has to
 * look for an account and take it out of the company too.
 */
import { done, failure, type Handler, Reply, refused, success } from './routes';
import { findAccount, nextId, type State } from './state';

/** A family member on a company's list. Only some have an account of their own. */
export type Dependent = {
  id: number;
  /** The employee who shares the benefit. */
  employee_id: number;
  cpf: string;
  email: string;
  up: string;
  st_benefit: 0 | 1;
};

/**
 * The number is also written out in the message of addDependent and in an answer of the FAQ, which
 * have to change with it.
 */
const most = 5;

const dependent = (id: number, employee_id: number, cpf: string, name: string, st_benefit: 0 | 1 = 1) => ({
  id,
  employee_id,
  cpf,
  email: `${name}@saluvia.test`,
  up: '',
  st_benefit,
});

export const seedDependents = (): Dependent[] => [
  dependent(103, 7001, '64917285364', 'dependente'),
  dependent(7901, 7009, '27491836500', 'paula'),
  dependent(7902, 7009, '61928374573', 'davi'),
  dependent(7903, 7009, '75391826446', 'ines', 0),
  dependent(7904, 7009, '48261739546', 'rui'),
  dependent(7905, 7010, '93517482609', 'clara'),
  dependent(7906, 7010, '16849352709', 'tomas'),
  dependent(7907, 7010, '54738291637', 'bia', 0),
  dependent(7908, 7010, '29183746528', 'nina'),
  dependent(7909, 7010, '83649271591', 'leo'),
  dependent(7911, 7012, '58291463719', 'filho'),
  dependent(7912, 7012, '29481736555', 'olivia'),
];

export const familyOf = (state: State, userId: unknown) => {
  const employeeId = findAccount(state, userId)?.record.employee_id;
  // The first test keeps an account without an employee_id, or with 0 after leaving the company,
  // from matching anyone.
  return state.dependents.filter(({ employee_id }) => employeeId && employee_id === employeeId);
};

export const listDependents: Handler = (state, { params }) =>
  success({ dependents: familyOf(state, params.user) });

export const addDependent: Handler = (state, { body }) => {
  // Stored as digits only, so that the comparison below also finds a cpf typed with dots and a
  // hyphen.
  const cpf = String(body.cpf).replace(/\D/g, '');
  const employee = findAccount(state, body.user_id)?.record;
  if (!employee?.employee_id) return failure('O seu benefício não inclui familiares.');
  if (familyOf(state, body.user_id).length >= most) return failure('Você já cadastrou 5 familiares.');
  // Looks through the dependents of all employees, not just this family, so nobody can be on two
  // lists. The employee can't add themselves either.
  const isKnown = [employee.cp, ...state.dependents.map(each => each.cpf)].includes(cpf);
  if (isKnown) return failure('Este CPF já usa o benefício.', 'CPF já cadastrado');
  const id = nextId(state);
  // The order matters: the request's email and a st_benefit of 0 replace what the helper fills in,
  // which would be an address without a name and a 1.
  state.dependents.push({
    ...dependent(id, Number(employee.employee_id), cpf, ''),
    email: body.e_mail,
    st_benefit: 0,
  });
  return success();
};

/** Removes a dependent from the benefit. An account of theirs stays, but leaves the company. */
export const deleteDependent: Handler = (state, { params }) => {
  const removed = state.dependents.find(({ id }) => id === Number(params.id));
  if (!removed) return new Reply(404, failure('Familiar não encontrado.'));
  state.dependents = state.dependents.filter(each => each !== removed);
  const account = state.accounts.find(({ record }) => record.cp === removed.cpf);
  // With ic at 0, memberCard refuses the account and the wallet treats it as one without a
  // company. An employee_id of 0 leaves it with an empty family.
  if (account) Object.assign(account.record, { ic: 0, employee_id: 0, st_dependent: 0, st_family_member: 0 });
  return success();
};

export const memberCard: Handler = (state, { query }) => {
  const record = findAccount(state, query.idUsuario)?.record;
  if (!record?.ic) return refused('Cartão não encontrado.');
  const { nm, cp, up } = record;
  return done([{ logo: '/files/logos/vale-sereno.svg', dts: '05/03/2021', cartao: [{ nm, cp, up }] }]);
};
