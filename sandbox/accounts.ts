import { accessToken, digest, readToken, tokenUser } from './credentials';
import { type Account, employeeFields, newRecord } from './data/accounts';
import { companies, indicationCodes } from './data/companies';
import { done, failure, type Handler, Reply, refused, success } from './routes';
import { findAccount, nextId, type State } from './state';

const findByEmail = (state: State, email: unknown) =>
  state.accounts.find(({ record }) => record.em === normalEmail(email));

const normalEmail = (email: unknown) =>
  String(email ?? '')
    .trim()
    .toLowerCase();

const tokenOf = (state: State, { record: { id, nm, em } }: Account, more = {}) =>
  accessToken({ id, iv: state.lastDeviceId, name: nm, email: em, ...more });

/** A refused sign-in comes with status 200: the application reads the reason from successful replies only. */
export const login: Handler = (state, { body }) => {
  if (body.grant_type === 'federated') return federatedLogin(state, body);
  const account = findByEmail(state, body.username);
  return account && account.passwordDigest === body.password
    ? { access_token: tokenOf(state, account) }
    : { errorMessage: 'E-mail ou senha inválidos.' };
};

/** An identity seen for the first time gets an account, which the sign-up form completes. */
function federatedLogin(state: State, { user_id, token }: { user_id?: string; token?: string }) {
  if (!user_id || !token) return { errorMessage: 'Não foi possível confirmar sua identidade.' };
  const known = findByEmail(state, user_id);
  if (known) return { access_token: tokenOf(state, known, { created: false }) };
  const account = { passwordDigest: '', record: newRecord({ id: nextId(state), em: normalEmail(user_id) }) };
  state.accounts.push(account);
  return { access_token: tokenOf(state, account, { created: true, name: readToken(token).name ?? '' }) };
}

const serve = ({ record, passwordDigest }: Account) => ({
  ...record,
  ps: passwordDigest,
  date_time_server: new Date().toISOString(),
});

export const getUser: Handler = (state, { query }) => {
  const account = findAccount(state, query.id);
  return done(account ? [serve(account)] : []);
};

/** Fields of a record that sign-up, activation and profile may change. */
const editable = ['nm', 'dn', 'cp', 'nt', 'ge', 'uf'];

function apply(state: State, { record }: Account, data: Record<string, unknown>) {
  for (const field of editable) {
    if (data[field] !== undefined && data[field] !== null) record[field] = data[field];
  }
  if (data.up) record.up = storePhoto(state, record.id, String(data.up));
  const company = companies.find(({ id }) => id === data.company_id);
  if (company && !record.ic) {
    const employee_id = nextId(state);
    Object.assign(record, employeeFields, {
      ...Object.fromEntries(editable.map(field => [field, record[field]])),
      ic: company.id,
      admcomp: [{ compid: company.id }],
      employee_id,
      preB2B: null,
    });
    state.benefits[employee_id] = { subsidyLimit: 300, subsidyUsed: 0, payrollLimit: 500, payrollUsed: 0 };
  }
}

/** Stores a new photo, which comes as a data URL, as a file. */
function storePhoto(state: State, userId: number, photo: string): string {
  const [, contentType, data] = /^data:([^;]+);base64,(.+)$/s.exec(photo) ?? [];
  if (!data) return photo;
  const path = `/uploads/photos/${userId}-${nextId(state)}.jpg`;
  state.files.set(path, { content: Buffer.from(data, 'base64'), contentType });
  return `/files${path}`;
}

export const createAccount: Handler = (state, { body }) => {
  if (findByEmail(state, body.em)) return refused('Este e-mail já está cadastrado.');
  const record = newRecord({ id: nextId(state), em: normalEmail(body.em) });
  const account = { passwordDigest: String(body.ps), record };
  apply(state, account, body);
  state.accounts.push(account);
  return { ...done([{ id: record.id }]), access_token: tokenOf(state, account) };
};

export const changeAccount: Handler = (state, { body }) => {
  const account = findAccount(state, body.data?.id);
  if (!account) return refused('Usuário não encontrado.');
  apply(state, account, body.data);
  return done([serve(account)], 'Dados atualizados com sucesso!');
};

export const eraseAccount: Handler = (state, { params }) => {
  const account = findAccount(state, params.id);
  if (!account) return { success: false, error: 'Usuário não encontrado.' };
  state.accounts = state.accounts.filter(each => each !== account);
  return success();
};

/** Which messages a user wants: all but WhatsApp's until they say otherwise. */
export const readSettings: Handler = (state, { authorization }) => {
  const id = tokenUser(authorization);
  return done({
    notificacoes: 1,
    notif_transacionais: 1,
    st_whatsapp: 0,
    nu_whatsapp: '',
    nu_telefone: findAccount(state, id)?.record.nt ?? '',
    ...state.settings[id],
  });
};

/** Keeps settings that are missing from the request: the cart and the home send only their own. */
export const changeSettings: Handler = (state, { authorization, body }) => {
  const id = tokenUser(authorization);
  state.settings[id] = { ...state.settings[id], ...body };
  delete state.prompts[id]?.whatsapp;
  return done();
};

export const recoverPassword: Handler = (state, { query }) =>
  findByEmail(state, query.email)
    ? done(null, 'Enviamos as instruções de recuperação para o seu e-mail.')
    : refused('Não encontramos uma conta com este e-mail.');

/** An account made by a provider's sign-in has no password yet; its current one is the empty text. */
export const changePassword: Handler = (state, { body }) => {
  const account = findAccount(state, body.id);
  if (!account || body.sa !== (account.passwordDigest || digest('')))
    return refused('Senha atual incorreta.');
  account.passwordDigest = body.sn;
  account.record.as = 0;
  return done(null, 'Senha alterada com sucesso!');
};

/** Returns the company of a CPF, and the account that already uses its benefit. */
export const findEmployee: Handler = (state, { query }) => {
  const cpf = (query.personal_id ?? '').replace(/\D/g, '');
  const active = state.accounts.find(({ record }) => record.cp === cpf && record.ic);
  const companyId = active?.record.ic ?? state.employees[cpf];
  if (!companyId) return [];
  return [
    {
      company_id: companyId,
      st_dependent: active?.record.st_dependent ?? 0,
      url_terms: '/files/documents/termos-da-empresa.pdf',
      url_terms_data_treatment: '/files/documents/tratamento-de-dados.pdf',
      qtd_subscription: active ? '1' : '0',
      e_mail: active?.record.em ?? '',
    },
  ];
};

/** A user's own code. The sign-up form takes six characters. */
const codeOf = (userId: number) => indicationCodes[userId] ?? `S${String(userId).padStart(5, '0')}`;

/** The campaign in which a user invites colleagues with their own code. */
const campaign = (userId: number) => ({
  coupon_value: 15,
  min_price: 80,
  code_user: codeOf(userId),
  sharing_text: `Use o meu código ${codeOf(userId)} na Saluvia e ganhe R$ 15,00 na primeira compra.`,
  regulation_pdf: '/files/documents/regulamento-indicacao.pdf',
});

/** Returns the owner of a code, or a user's own campaign, which only employees have. */
export const findIndication: Handler = (state, { query }) => {
  const invites = ({ record }: Account) => Number(record.ic) > 0;
  if (query.user_id) {
    const user = findAccount(state, query.user_id);
    return success(user && invites(user) ? { info: campaign(user.record.id) } : {});
  }
  const code_user = (query.code_user ?? '').toUpperCase();
  const owner = state.accounts.find(each => invites(each) && codeOf(each.record.id) === code_user);
  return success(owner ? { info: { code_user, nm_user: owner.record.nm } } : {});
};

/** Every e-mail change is confirmed by the same code, since no mail is sent here. */
export const emailChangeCode = '123456';

export const requestEmailChange: Handler = (state, { body }) =>
  findByEmail(state, body.email_origin) ? success() : new Reply(404, failure('E-mail não encontrado.'));

export const confirmEmailChange: Handler = (state, { body }) => {
  const account = findByEmail(state, body.email_origin);
  if (!account || body.confirmation_code !== emailChangeCode) {
    return failure('O código informado não é válido.', 'Código inválido');
  }
  // Another account that already has the new e-mail is deleted.
  state.accounts = state.accounts.filter(
    each => each === account || each !== findByEmail(state, body.email_destiny),
  );
  account.record.em = normalEmail(body.email_destiny);
  const moved = { data: { e_mail: account.record.em, hash: account.passwordDigest } };
  return success(moved, 'Tudo certo!', 'O seu CPF agora está ativo com o novo e-mail.');
};

export const listActivationCompanies: Handler = () =>
  success(companies.map(({ config: _, ...company }) => company));

export const searchCompanies: Handler = () => ({
  data: companies
    .filter(({ config }) => config)
    .map(({ id, ds_company_name }) => ({ id, company_name: ds_company_name })),
});

export const companyConfig: Handler = (_, { params }) => {
  const company = companies.find(({ nm_company_config }) => nm_company_config === params.name);
  return company
    ? success({ company_id: company.id, ...company.config })
    : new Reply(404, failure('Empresa não encontrada.'));
};

/** Registers a user as the company's employee. The company confirms any code but an empty one or zeros. */
export const validateEmployee: Handler = (state, { body }) => {
  const company = companies.find(({ id }) => id === body.company_id);
  const asksCode = company?.config?.st_activation_custom_code;
  if (!company || (asksCode && /^0*$/.test(body.custom_field_value ?? ''))) {
    return new Reply(
      400,
      failure('Não encontramos o seu cadastro nesta empresa. Confira os dados informados.'),
    );
  }
  state.employees[body.personal_id] ??= company.id;
  return success();
};
