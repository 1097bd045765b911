/**
 * Turns the id of an order's status into the name, colour, code and note that describe it. The
 * table is filled once on loading through `status`, whose defaults describe an order in progress,
 * and `statusOf` is the only way in from outside. Known ids return the table's own object, so a
 * caller that changed it would change it for every later lookup.
 */
type Status = { name: string; color: string; code: string; note: string };

/**
 * The defaults go by position: to set a colour, a row must pass a note first, even an empty one,
 * as 28 does. With a name alone, as for 20, the result is green, "em_andamento" and without a
 * note.
 */
const status = (name: string, note = '', color = '#4BCA5A', code = 'em_andamento'): Status => ({
  name,
  color,
  code,
  note,
});

/**
 * This colour goes with several codes: "req_enviado" for 1, "aguardando_pgto" for 13,
 * "em_andamento" for 23. Don't infer the code from it.
 */
const waiting = '#FEBE00';
const blue = '#148AC3';

/** By status id. An order with any other id is "Em andamento". */
const statuses: Record<string, Status> = {
  // Has no name until the order is registered.
  0: status('', '', waiting, 'req_enviado'),
  1: status('Aguardando confirmação', 'Estamos conferindo o seu pedido.', waiting, 'req_enviado'),
  2: status('Pedido confirmado', 'A farmácia já está com o seu pedido.<br>Avisaremos quando ele sair.'),
  5: status('Pedido retirado', 'Obrigado por comprar com a Saluvia!'),
  6: status('Pedido entregue', 'Obrigado por comprar com a Saluvia!'),
  7: status('Pedido cancelado', 'Este pedido foi cancelado.', '#E33B3B', 'cancelado'),
  9: status('Disponível no locker', 'Retire o seu pedido em até 3 dias.', blue),
  11: status('Pedido alterado', 'A farmácia alterou o seu pedido.', '#009ee7', 'em_negociacao'),
  13: status('Aguardando pagamento', 'Pague para que o pedido siga.', waiting, 'aguardando_pgto'),
  16: status('Pagamento não aprovado', 'Escolha outra forma de pagamento.', '#FF5555', 'aguardando_pgto'),
  17: status('Deposite a receita no locker', 'Precisamos da receita em papel.', waiting),
  18: status('Pedido a caminho', 'O entregador já saiu com o seu pedido.', blue),
  19: status('Pedido finalizado', 'Obrigado por comprar com a Saluvia!'),
  20: status('Separando os produtos'),
  21: status('Produtos separados'),
  22: status('Pronto para envio'),
  23: status('Aguardando a receita', 'Um entregador vai buscar a sua receita.', waiting),
  24: status('Receita em análise', '', waiting),
  25: status('Receita em análise', '', waiting),
  26: status('Orçamento pronto', 'Confira os valores e confirme o pedido.', waiting),
  27: status('Em manipulação', 'A farmácia está preparando a sua fórmula.', blue),
  28: status('Consultando fornecedor', '', waiting),
  29: status('Problema na receita', 'Envie uma nova receita para que o pedido siga.', '#E33B3B'),
};

/**
 * The number 0 and the text "0" find the same row, since object keys are text. Only a missing row
 * falls back, so 0 keeps its empty name, while "12" gives "Em andamento".
 */
export const statusOf = (id: string | 0) => statuses[id] ?? status('Em andamento');
