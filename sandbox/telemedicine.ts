/*
 * Gives a signed-in user a consulting room and shows the waiting page for it. Opening a room
 * stores the user's id under a random code; the page later finds the user by that code alone,
 * without a token.
 */
import { randomUUID } from 'node:crypto';
import { tokenUser } from './credentials';
import { type Handler, Reply, success } from './routes';
import { findAccount } from './state';

/**
 * Opens a consulting room that only the signed-in user may enter. Users without a company enter theirs outside the
 * application.
 */
export const openRoom: Handler = (state, { authorization, body }) => {
  const user = findAccount(state, tokenUser(authorization));
  // The token decides who the user is; the body's `user_id` must agree with it.
  if (!user || user.record.id !== Number(body.user_id)) return new Reply(401, { message: 'Unauthorized' });
  const code = randomUUID();
  state.rooms.set(code, user.record.id);
  // `ic` decides where the room opens: zero or not a number means outside the application. The
  // address is a path without a host, under the prefix of the files service.
  return success({
    access_type: Number(user.record.ic) ? 'op_in_app' : 'op_url_link',
    access: { access_url: `/files/consultations/${code}` },
  });
};

const page = (content: string) =>
  new Reply(
    200,
    `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Telemedicina</title><style>body{font:17px/1.5 sans-serif;margin:24px;color:#323232}
video{width:100%;background:#323232;border-radius:8px}button{font:inherit;padding:12px 20px}</style>${content}</html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );

/** Shows the user's own camera picture, which proves that the page may use camera and microphone. */
export const showRoom: Handler = (state, { params }) => {
  // An unknown code gives undefined, which matches no account and leads to the page for a room
  // that is gone.
  const user = findAccount(state, state.rooms.get(params.code));
  if (!user) return page('<h1>Esta consulta não existe mais</h1>');
  // Only the first name is shown, without the characters that could begin a tag or an entity.
  return page(`<h1>Olá, ${user.record.nm.split(' ')[0].replace(/[<&]/g, '')}!</h1>
<p>Você está na sala de espera. O médico vai entrar em instantes.</p>
<video autoplay muted playsinline></video><p id="state"></p><button>Ligar câmera e microfone</button>
<script>document.querySelector('button').onclick = () =>
  navigator.mediaDevices.getUserMedia({ video: true, audio: true }).then(
    stream => { document.querySelector('video').srcObject = stream; state.textContent = 'Câmera e microfone ligados.'; },
    () => { state.textContent = 'Não foi possível ligar a câmera e o microfone.'; });</script>`);
};
