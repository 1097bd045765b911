/*
 * Fills in and saves the patient form as a user would, inside a small parent that holds the saved
 * patient and the visibility like a checkout. One long test goes from a rejected save to an
 * accepted one, then reopens the form to see what was kept.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { showAlert } from '../../../../platform/alert';
import { openScreen } from '../../../../testing/openScreen';
import { patientFields, userAsPatient, type VaccinePatient } from './patientRules';
import { VaccinePatientInfo } from './VaccinePatientInfo';

jest.mock('../../../../platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * The parent's patient as of its last render, which changes only through a successful save.
 */
let saved: VaccinePatient;
let open: () => void;

function Checkout() {
  const user = { nm: 'Ana Souza', em: 'ana@saluvia.test', dn: '1990-05-20', cp: '21738495655' };
  const [patient, setPatient] = useState(() => userAsPatient(user));
  const [isOpen, setOpen] = useState(true);
  saved = patient;
  open = () => setOpen(true);
  return (
    <VaccinePatientInfo
      patient={patient}
      visible={isOpen}
      onRequestClose={() => setOpen(false)}
      updatePatient={setPatient}
    />
  );
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const save = () => fireEvent.press(screen.getByText('Salvar informações'));
const shown = (label: string) => screen.getByLabelText(label).props.value;
const lastWords = () => jest.mocked(showAlert).mock.lastCall?.[1];

test('the form keeps what was saved, and nothing else', () => {
  openScreen(Checkout);
  expect(shown('Data de Nascimento:')).toBe('20/05/1990');
  // Invalid, but the mother and the doctor are still empty, and `save` reports empty fields before
  // invalid ones.
  type('CPF:', '111.111.111-11');
  type('Nome do Pai', 'João');
  save();
  expect(lastWords()).toBe('Faltam campos a serem preenchidos.');
  type('Médico que costuma realizar consultas:', 'Dra. Rosa');
  type('Nome da Mãe:', 'Maria');
  save();
  expect(lastWords()).toBe('Há campos inválidos.');
  type('CPF:', '217.384.956-55');
  save();
  // The typed date and CPF are converted for the request: 20/05/1990 becomes 1990-05-20, and the
  // CPF loses its dots and hyphen.
  expect(patientFields(saved)).toEqual({
    st_personal_user: 1,
    nm_patient: 'Ana Souza',
    ds_email_patient: 'ana@saluvia.test',
    dt_birthday: '1990-05-20',
    nm_doctor: 'Dra. Rosa',
    nm_mother: 'Maria',
    nm_father: 'João',
    nm_for_invoice: 'Ana Souza',
    nu_personal_id_invoice: '21738495655',
  });

  act(open);
  // The father's name is optional, so an empty one can be saved.
  type('Nome do Pai', '');
  save();
  act(open);
  expect(shown('Nome do Pai')).toBe('');
  type('Nome da Mãe:', 'Outra');
  // Leaves without saving, so the changed mother's name must be gone at the next opening.
  fireEvent.press(screen.getByLabelText('Voltar'));
  act(open);
  expect(shown('Nome da Mãe:')).toBe('Maria');
});
