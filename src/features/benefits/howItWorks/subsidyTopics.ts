/*
 * Builds the explanation of the subsidy from fixed topics and the two service flags in the user's
 * record. The topics about the app and the ANVISA rules are always included, those about PIX and
 * reimbursement only with their service. The topic with important information is put together
 * here, because its sentences depend on the services.
 */
import type { UserRecord } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import type { HowItWorksTopic } from './HowItWorksTemplate';

/**
 * Written in the mark-up for items; after the bar stands the same route name that `rules` uses as
 * its `linkPage`.
 */
const ANVISA = '[b]padrões da ANVISA|AnvisaInfo[b]';

/**
 * The ids are the topics' keys on the page, so a topic keeps its key when another one before it is
 * left out. They must stay distinct, also from that of `important`.
 */
const inTheApp: HowItWorksTopic = {
  id: 1,
  title: 'No aplicativo Saluvia',
  items: [
    'Busque o medicamento e veja o valor que a sua empresa subsidia.',
    'Adicione o medicamento ao carrinho e siga as etapas da compra.',
    'Informe no carrinho para quem é o medicamento.',
    `Anexe uma receita válida, de acordo com os ${ANVISA}.`,
    'Aguarde a validação da receita pela equipe Saluvia.',
    'Receba o seu pedido com o desconto aplicado.',
  ],
};

const atAnyPharmacy: HowItWorksTopic = {
  id: 2,
  title: 'Em qualquer farmácia do Brasil com pagamento por PIX',
  items: [
    'Acesse a opção [b]Pagar com PIX[b].',
    'Anexe no aplicativo uma receita válida e aguarde a aprovação.',
    'Depois da aprovação, você tem 48 horas para ir à farmácia e informar que o pagamento será por PIX.',
    'Pague com a opção [b]Ler QR Code[b].',
    'Depois da compra, envie a nota fiscal no aplicativo para validação.',
  ],
};

const reimbursement: HowItWorksTopic = {
  id: 3,
  title: 'Reembolso para compras com recursos próprios',
  items: [
    'Compre o medicamento em qualquer farmácia.',
    'Acesse a opção [b]Pedir Reembolso[b].',
    'Envie no aplicativo a nota fiscal, a receita, um documento com foto e os seus dados bancários.',
    'Aguarde a validação da equipe Saluvia.',
    'O reembolso é creditado na sua conta em até 7 dias úteis.',
  ],
};

/**
 * Has neither title nor items, so the page shows just a line that opens the rules.
 */
const rules: HowItWorksTopic = { id: 5, link: 'Ver regras da ANVISA', linkPage: 'AnvisaInfo' };

/** The topics that explain the subsidy, for the services that the user's company offers. */
export function subsidyTopics(
  user: Pick<UserRecord, 'st_buy_in_store' | 'st_refund_service'>,
): HowItWorksTopic[] {
  // A missing flag counts as off: a user without either field reads just topics 1 and 5.
  const hasPix = isOn(user.st_buy_in_store);
  const hasRefund = isOn(user.st_refund_service);
  // The names as they appear in the sentence below: both flags give 'PIX e reembolso', and one
  // flag gives a single name without ' e '.
  const services = [...(hasPix ? ['PIX'] : []), ...(hasRefund ? ['reembolso'] : [])];
  // Built even if no service is offered, when its second sentence would lack an ending; the list
  // below then leaves the whole topic out. The two warnings about being blocked are added for PIX
  // alone, so reimbursement by itself gives two items.
  const important: HowItWorksTopic = {
    id: 4,
    title: 'Informações importantes',
    items: [
      `Para ser válida, a receita deve seguir os ${ANVISA}.`,
      `O envio da nota fiscal é obrigatório para compras com ${services.join(' e ')}`,
      ...(hasPix
        ? [
            'Quem não envia a nota fiscal, ou compra itens que não correspondem à receita, pode ser bloqueado.',
            'Para ser desbloqueado, envie a nota fiscal correta ou entre em contato com a área responsável da sua empresa (Recursos Humanos ou Benefícios).',
          ]
        : []),
    ],
  };
  return [
    inTheApp,
    ...(hasPix ? [atAnyPharmacy] : []),
    ...(hasRefund ? [reimbursement] : []),
    ...(services.length ? [important] : []),
    rules,
  ];
}
