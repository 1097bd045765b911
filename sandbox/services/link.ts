import { findOrder, hashOf } from '../orders';
import { type Handler, Reply, type Route } from '../routes';

const page = (title: string, ...lines: string[]) =>
  new Reply(
    200,
    `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><body style="font: 16px sans-serif; margin: 24px"><h1 style="font-size: 20px">${title}</h1>
${lines.map(line => `<p>${line}</p>`).join('')}</body></html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );

/** Redirects a shared link to the application, or shows a purchase's receipt. */
const openLink: Handler = (state, { query, origin }) => {
  if (query.act === 'app') {
    const [name, value] = [query.nm, query.vl].map(part => encodeURIComponent(part ?? ''));
    return new Reply(302, '', { location: `${origin}/action/${name}/${value}` });
  }
  const order = findOrder(state, query.iu, query.id);
  // An order's number is easy to guess: its receipt also needs the hash.
  if (!order || query.hash !== hashOf(order)) return page('Comprovante não encontrado');
  const day = new Date(order.created).toLocaleDateString('pt-BR');
  return page(
    'Comprovante do pedido',
    `Pedido #${order.id}`,
    `Realizado em ${day}`,
    'Obrigado por comprar com a Saluvia!',
  );
};

export const link: Route[] = [['GET', '/', openLink]];
