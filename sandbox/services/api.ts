import { accessToken } from '../credentials';
import { newRecord } from '../data/accounts';
import { done, type Route } from '../routes';
import { findAccount, nextId, type State } from '../state';

/** Oldest service: users, addresses, products, settings. */
export const api: Route[] = [
  [
    'POST',
    '/login',
    (state, { body }) =>
      body.grant_type === 'federated' ? federatedLogin(state, body) : passwordLogin(state, body),
  ],
  [
    'GET',
    '/usuario/getuser',
    (state, { query }) => {
      const account = findAccount(state, query.id);
      return done(account ? [{ ...account.record, date_time_server: new Date().toISOString() }] : []);
    },
  ],
  ['POST', '/device/welcome', state => done({ id: ++state.lastDeviceId })],
  ['GET', '/userv2/modal-alert-info', () => ({ show_alert: 0, title: '', msg: '' })],
  ['POST', '/medicamento/gravar-log-consulta-apresentacao', () => done()],
];

const findByEmail = (state: State, email: unknown) =>
  state.accounts.find(({ record }) => record.em === String(email).trim().toLowerCase());

/** A refused sign-in comes with status 200: the application reads the reason from successful replies only. */
function passwordLogin(state: State, { username, password }: { username: string; password: string }) {
  const account = findByEmail(state, username);
  if (!account || account.passwordDigest !== password) return { errorMessage: 'E-mail ou senha inválidos.' };
  const { id, nm, em } = account.record;
  return { access_token: accessToken({ id, iv: state.lastDeviceId, name: nm, email: em }) };
}

function federatedLogin(state: State, { user_id, token }: { user_id: string; token: string }) {
  if (!user_id || !token) return { errorMessage: 'Não foi possível confirmar sua identidade.' };
  let account = findByEmail(state, user_id);
  const created = !account;
  if (!account) {
    account = {
      passwordDigest: '',
      record: newRecord({ id: nextId(state), em: user_id.trim().toLowerCase() }),
    };
    state.accounts.push(account);
  }
  const { id, nm, em } = account.record;
  return { access_token: accessToken({ id, iv: state.lastDeviceId, name: nm, email: em, created }) };
}
