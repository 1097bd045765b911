import { ExamIntroIllustration } from '../../../components/illustrations/ExamIntroIllustration';
import { VaccinationIllustration } from '../../../components/illustrations/VaccinationIllustration';
import { ExamCheckout } from '../checkout/ExamCheckout';
import { VaccineCheckout } from '../checkout/VaccineCheckout';

/** The differences between exams and vaccines before their checkout. */
export const offerKinds = {
  exam: {
    Picture: ExamIntroIllustration,
    title: 'Agende seus exames também na Saluvia!',
    description:
      'Com todo conforto e segurança, você pode realizar um agendamento de exame laboratorial pelo aplicativo da Saluvia',
    description2: 'Agende o exame e até o realize no conforto de sua casa',
    search: 'Buscar Exames',
    nothing: 'Nenhum exame disponível no seu endereço',
    book: 'Agendar exame',
    Checkout: ExamCheckout,
  },
  vaccine: {
    Picture: VaccinationIllustration,
    title: 'Agende suas vacinas também na Saluvia!',
    description:
      'Com todo conforto e segurança, você pode realizar um agendamento de vacina pelo aplicativo da Saluvia',
    description2: 'Agende a vacina e até a realize no conforto de sua casa',
    search: 'Buscar Vacinas',
    nothing: 'Nenhuma vacina disponível no seu endereço',
    book: 'Agendar vacina',
    Checkout: VaccineCheckout,
  },
};
