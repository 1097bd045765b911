/*
 * Lets one checkout hook serve three kinds of booking: `useBookingCheckout` picks an entry by kind
 * and reads everything that differs from it. The keys in `count` and `rate` are read from the cart
 * state and must match the actions beside them, or a chosen plan would not be cleared. `as const`
 * keeps the keys as literal types, so that indexing the state with them is checked. `noAddress` is
 * empty for appointments because only the other kinds can ask for an address.
 */
import { showAlert } from '../../../platform/alert';
import { tellUnknown } from '../../../services/changes';
import { Creators as AppointmentActions } from '../../../store/appointments';
import { Creators as CartActions } from '../../../store/cart';

/** The differences between the checkouts: where the store keeps their choices, their texts, and their next screen. */
export const checkoutKinds = {
  appointment: {
    coupons: 'C',
    checkCoupon: CartActions.validateAppointmentCoupon,
    count: 'appointment_installments',
    setCount: CartActions.setAppointmentInstallments,
    rate: 'appointment_interestRate_redux',
    setRate: CartActions.setAppointmentInterestRate,
    selector: { onAppointment: true },
    notices: 'list',
    setNotices: AppointmentActions.setAppointments,
    event: 'add_consultation_successful',
    report: 'Erro carregar loja em consultas',
    noAddress: '',
    // Consultations have their own text, while exams and vaccines share the imported one. The
    // coupon and the plan are kept after this alert, so the same hour can be tried again on the
    // same terms.
    tellUnknown: () =>
      showAlert(
        'Ainda não sabemos',
        'Não recebemos a confirmação, e ainda não sabemos se a sua consulta foi agendada. Você pode tentar de novo no mesmo horário, que não é agendado duas vezes. Em outro horário, você poderia pagar duas consultas.',
      ),
    next: 'MySettings',
  },
  exam: {
    coupons: 'E',
    checkCoupon: CartActions.validateExamCoupon,
    count: 'exam_installments',
    setCount: CartActions.setExamInstallments,
    rate: 'exam_interestRate_redux',
    setRate: CartActions.setExamInterestRate,
    selector: { onExam: true },
    notices: 'exam_list',
    setNotices: AppointmentActions.setExamAppointments,
    event: 'add_exam_successful',
    report: 'Erro carregar loja em exames',
    noAddress: 'Selecione o endereço para realização do exame',
    tellUnknown,
    next: 'ExamAppointments',
  },
  vaccine: {
    coupons: 'I',
    checkCoupon: CartActions.validateVaccineCoupon,
    count: 'vaccine_installments',
    setCount: CartActions.setVaccineInstallments,
    rate: 'vaccine_interestRate_redux',
    setRate: CartActions.setVaccineInterestRate,
    selector: { onVaccine: true },
    notices: 'vaccine_list',
    setNotices: AppointmentActions.setVaccineAppointments,
    event: 'add_vaccine_successful',
    report: 'Erro carregar loja em vacinas',
    noAddress: 'Selecione o endereço para realização da vacina',
    tellUnknown,
    next: 'VaccineAppointments',
  },
} as const;
