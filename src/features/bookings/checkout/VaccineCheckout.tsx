/*
 * Adds a patient to the shared checkout. The patient is held here and given both to
 * BookingCheckout and to the form, which replaces it through `updatePatient`, so the name shown
 * and the booking use the same data. The state also survives while BookingCheckout swaps its form
 * for a loading view.
 */
import { useState } from 'react';
import { useAppSelector } from '../../../store';
import { Divisor } from '../../cart/shared/cartStyles';
import { BookingCheckout } from './BookingCheckout';
import type { OfferCheckoutProps } from './ExamCheckout';
import { userAsPatient } from './patient/patientRules';
import { VaccinePatientChoose } from './patient/VaccinePatientChoose';
import { VaccinePatientInfo } from './patient/VaccinePatientInfo';

/** The checkout of a vaccine. The form for the patient's data is open at first. */
export function VaccineCheckout({ schedule, ...props }: OfferCheckoutProps) {
  const user = useAppSelector(state => state.user);
  // The function runs at the first render only: a later change of the user in the store doesn't
  // overwrite what was entered for the patient.
  const [patient, setPatient] = useState(() => userAsPatient(user));
  const [isFormOpen, setFormOpen] = useState(true);
  return (
    <BookingCheckout
      {...props}
      kind="vaccine"
      slot={schedule}
      patient={patient}
      summary={[
        ['Estabelecimento:', props.offer.lab_name],
        ['Vacina:', props.offer.name],
        ['Tipo de Atendimento:', props.offer.service_location],
        ['Data/Hora da vacina:', schedule.dt_time_f, 'below'],
      ]}
    >
      <VaccinePatientChoose name={patient.name} openInfo={() => setFormOpen(true)} />
      <Divisor />
      <VaccinePatientInfo
        patient={patient}
        visible={isFormOpen}
        onRequestClose={() => setFormOpen(false)}
        updatePatient={setPatient}
      />
    </BookingCheckout>
  );
}
