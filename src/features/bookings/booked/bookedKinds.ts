/*
 * Holds, for exams and vaccines, the list's title, the picture and texts shown when nothing is
 * booked, and a `next` name. `as const` makes it readonly and keeps `next` as the literals 'Exams'
 * and 'Vaccines'.
 */
import { ExamIntroIllustration } from '../../../components/illustrations/ExamIntroIllustration';
import { VaccinationIllustration } from '../../../components/illustrations/VaccinationIllustration';

export const bookedKinds = {
  exam: {
    title: 'Meus exames',
    empty: {
      Image: ExamIntroIllustration,
      title: 'Você não tem nenhum exame agendado',
      description: 'gostaria de agendar um novo exame?',
      label: 'Agendar exame',
    },
    next: 'Exams',
  },
  vaccine: {
    title: 'Minhas vacinas',
    empty: {
      Image: VaccinationIllustration,
      title: 'Você não tem nenhuma vacina agendada',
      description: 'gostaria de agendar uma nova vacina?',
      label: 'Agendar vacina',
    },
    next: 'Vaccines',
  },
} as const;
