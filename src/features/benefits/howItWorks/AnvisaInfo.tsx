/*
 * Shows the rules that a prescription for controlled medicines must meet. The texts are fixed in
 * `topics`, `HowItWorksTemplate` lays them out, and the confirming button returns to the screen
 * from which the user came.
 */
import type { ScreenProps } from '../../../types/navigation';
import { HowItWorksTemplate, type HowItWorksTopic } from './HowItWorksTemplate';

/**
 * The first topic has no heading and introduces the others. None has an `id`, so the template uses
 * their positions as keys, which suits a list that doesn't change. Item texts are keys within
 * their topic: 'Nome completo' may stand under both the patient and the professional, but not
 * twice under one of them.
 */
const topics: HowItWorksTopic[] = [
  {
    description:
      'De acordo com a Portaria SVS/MS nº 344/1998 da ANVISA, uma receita válida para medicamentos controlados deve conter os itens abaixo:',
  },
  {
    subtopic: 'Dados do paciente',
    items: ['Nome completo', 'Endereço completo', 'Data de nascimento', 'Número do RG ou do CPF'],
  },
  {
    subtopic: 'Dados do profissional',
    items: [
      'Nome completo',
      'Número do CRM',
      'Endereço completo do consultório ou da clínica',
      'Telefone do consultório ou da clínica',
      'Assinatura do profissional',
    ],
  },
  {
    subtopic: 'Dados do medicamento',
    items: [
      'Nome completo do medicamento',
      'Dosagem',
      'Quantidade',
      'Forma farmacêutica (comprimido, cápsula etc.)',
      'Modo de usar',
      'Validade da receita',
    ],
  },
  { subtopic: 'Outros', items: ['Data da receita', 'Carimbo do profissional'] },
  {
    subtopic: 'Observações',
    items: [
      'A receita deve estar legível e sem rasuras.',
      'Deve estar escrita em português.',
      'Deve ser emitida por um profissional médico legalmente habilitado.',
      'Vale por 30 dias a partir da emissão, em todo o território nacional.',
      'Para medicamentos controlados de uso contínuo, vale por até 120 dias.',
      'Medicamentos de uso contínuo precisam de uma justificativa desse uso.',
    ],
  },
];

export const AnvisaInfo = ({ navigation }: ScreenProps<'AnvisaInfo'>) => (
  <HowItWorksTemplate
    title="Regras da Anvisa"
    howItWorksInfo={topics}
    onPressConfirm={() => navigation.goBack()}
  />
);
