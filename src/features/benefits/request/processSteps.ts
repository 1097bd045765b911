/*
 * Holds the fixed texts that explain the stages of three kinds of request: paid by Pix, refunded,
 * and deducted from the payroll. Each list is plain data, and the position in the array is the
 * order of the steps. A step is tied to a request through its `id`. The same number carries a
 * different text in each list, so the list has to be chosen by the kind of request before a status
 * is looked up in it.
 */
import { appTheme } from '../../../components/theme';

/**
 * The texts that steps and their children have in common. A child has no `children` of its own, so
 * the nesting ends after one level.
 */
type Step = { title: string; description: string };

/** A step of a request. `id` is the status that it explains, or a negative number if it has none. */
export type ProcessStep = Step & { id: number; children?: (Step & { id: number; color: string })[] };

/**
 * The ids are not ascending (-4, 5, 6, -1, -2, 8, 1, 2), so sorting by `id` would break the
 * sequence. Status 11 stands among the children of step 1: a search through the outer ids alone
 * doesn't find it.
 */
export const pixSteps: ProcessStep[] = [
  {
    id: -4,
    title: 'Enviar Receita',
    description:
      'o selecionar a opção "Pagar com PIX", o primeiro passo é "Enviar receita médica", seja por foto ou arquivo em formato PDF.',
  },
  {
    id: 5,
    title: 'Aguardando Validação da Receita',
    description:
      'Estamos validando a receita enviada. Em até no máximo 24 horas úteis retornamos para você através de uma notificação por e-mail e no aplicativo informando o resultado da validação.',
  },
  {
    id: 6,
    title: 'Compra Autorizada',
    description:
      'Sua receita foi validada, você pode ir à farmácia de sua preferência em até 48 horas, informar ao farmacêutico que deseja pagar com PIX, o farmacêutico gera o QR Code do PIX e você escaneia o QR Code (clicando no botão "Ler QR Code") e finaliza o pagamento',
  },
  {
    id: -1,
    title: 'Processando Pagamento',
    description: 'Após o pagamento aguarde até a confirmação final deste processo.',
  },
  {
    id: -2,
    title: 'Compra Realizada',
    description: 'O pagamento está 100% confirmado e sua compra foi realizada.',
  },
  {
    id: 8,
    title: 'Aguardando Envio da Nota Fiscal',
    description:
      'Após o pagamento é o momento de você "Enviar nota fiscal" anexando uma foto ou PDF da mesma para validação final do time da Saluvia.',
  },
  {
    id: 1,
    title: 'Avaliando Nota Fiscal',
    description:
      'A equipe da Saluvia está validando sua nota fiscal enviada. Em até 24 horas úteis retornamos para você. Se a nota fiscal estiver de acordo com a receita médica, o processo é concluído.',
    children: [
      {
        id: 11,
        color: appTheme.redOrange,
        title: 'Subsídio Inválido',
        description:
          'Esse status ocorre quando a nota fiscal enviada não corresponde integralmente à receita médica compartilhada.',
      },
    ],
  },
  {
    id: 2,
    title: 'Subsídio Aprovado',
    description: 'A receita e a nota fiscal enviadas conferem e foram devidamente aprovadas.',
  },
];

/**
 * Status 3 has no step here. Status 1 is the wait for an approval, whereas in `pixSteps` it is the
 * check of the invoice.
 */
export const refundSteps: ProcessStep[] = [
  { id: 1, title: 'Aguardando Aprovação', description: 'Aguarde a avaliação dos documentos enviados' },
  {
    id: 2,
    title: 'Aprovado',
    description: 'O reembolso foi aprovado. a transferência será realizada em até 2 dias úteis',
  },
  { id: 4, title: 'Concluído', description: 'O reembolsou foi concluído com sucesso' },
];

/**
 * Has the same ids as `refundSteps` with other meanings: step 1 is something that the user does at
 * the pharmacy.
 */
export const payrollDiscountSteps: ProcessStep[] = [
  {
    id: 1,
    title: 'Ler QR Code da compra',
    description: 'Vá até uma farmácia credenciada na Anvisa e solicite o QR Code do PIX para pagamento',
  },
  { id: 2, title: 'Aguardar processamento', description: 'Aguarde o processamento do pagamento' },
  {
    id: 4,
    title: 'Concluído',
    description: 'O pagamento com desconto em folha foi concluído com sucesso',
  },
];
