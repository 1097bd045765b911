/*
 * Explains how to pay with the payroll discount, in the app and at pharmacies by PIX. The texts
 * are fixed and `HowItWorksTemplate` draws them; its button goes back one screen.
 */
import type { ScreenProps } from '../../../types/navigation';
import { HowItWorksTemplate, type HowItWorksTopic } from './HowItWorksTemplate';

/**
 * The `[b]` marks are part of the mark-up for items. Each text is also its key, so it may occur
 * once per topic.
 */
const topics: HowItWorksTopic[] = [
  {
    subtopic: 'No aplicativo Saluvia',
    items: [
      'Busque o medicamento.',
      'Adicione o medicamento ao carrinho e siga as etapas da compra.',
      'Escolha o desconto em folha como forma de pagamento. Fique atento ao seu saldo.',
      'Finalize a compra e receba o seu pedido com o desconto aplicado.',
    ],
  },
  {
    subtopic: 'Em qualquer farmácia do Brasil com pagamento por PIX',
    items: [
      'Acesse a opção [b]Pagar com PIX[b].',
      'Pague com a opção [b]Ler QR Code[b]. Atenção: só são aceitas compras em estabelecimentos cujo CNPJ a ANVISA reconhece como farmácia.',
      'Finalize a compra.',
    ],
  },
];

export const HowPayrollDiscountWorks = ({ navigation }: ScreenProps<'HowPayrollDiscountWorks'>) => (
  <HowItWorksTemplate
    title="Como utilizar o desconto em folha?"
    howItWorksInfo={topics}
    onPressConfirm={() => navigation.goBack()}
  />
);
