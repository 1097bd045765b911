/**
 * Supplies refused prescriptions, each tied to its order by `request_id` and carrying the reasons
 * for the refusal. The rows come from a function, so each call builds new objects and changes to
 * one result do not reach the next.
 */
export type OrderPrescription = {
  id: number;
  /**
   * Not unique: order 5010 has two prescriptions, so a search by order must expect several rows.
   */
  request_id: number;
  prescription_image_url: string;
  /**
   * 1 if the file is a PDF, which `prescription_image_url` may point to despite its name.
   */
  st_pdf: 0 | 1;
  /** Why the pharmacy refused the prescription. */
  reasons: { tx_note: string | null; nm_action_message: string }[];
};

/** Orders 5010 and 5129 wait for new prescriptions in place of these. */
export const seedPrescriptions = (): OrderPrescription[] => [
  {
    id: 601,
    request_id: 5010,
    prescription_image_url: '/files/documents/modelo-digital.pdf',
    st_pdf: 1,
    reasons: [
      { tx_note: 'A receita está vencida.', nm_action_message: 'Receita vencida' },
      { tx_note: null, nm_action_message: 'Falta a assinatura do médico' },
    ],
  },
  {
    id: 602,
    request_id: 5010,
    prescription_image_url: '/files/icons/receita-fotografada.png',
    st_pdf: 0,
    reasons: [
      { tx_note: 'Não é possível ler o nome do medicamento.', nm_action_message: 'Receita ilegível' },
    ],
  },
  {
    id: 603,
    request_id: 5129,
    prescription_image_url: '/files/icons/receita-fotografada.png',
    st_pdf: 0,
    reasons: [{ tx_note: 'A receita está vencida.', nm_action_message: 'Receita vencida' }],
  },
];
