/*
 * Edits a copy of the patient's data and gives it to the parent only after a successful save. The
 * parent owns the saved patient and the visibility, while the form holds the draft and whether
 * empty fields are marked. The rules for missing and invalid fields come from `patientRules`,
 * which the checkout also uses before it books. Closing by the header or the dialog itself drops
 * the draft.
 */
import { useState } from 'react';
import { GradientButton } from '../../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../../components/headers/AppHeader';
import { FormInput } from '../../../../components/inputs/FormInput';
import { KeyboardAwareScrollView } from '../../../../components/inputs/KeyboardAwareScrollView';
import { appTheme } from '../../../../components/theme';
import { Text, View } from '../../../../components/uiKit';
import { showAlert } from '../../../../platform/alert';
import { isComplete, isMissing, isValid, type PatientField, type VaccinePatient } from './patientRules';

type Props = {
  patient: VaccinePatient;
  visible: boolean;
  onRequestClose: () => void;
  /** Called with all data when the user saves them. */
  updatePatient: (patient: VaccinePatient) => void;
};

/** A form for the data of a vaccine's patient and of the invoice. */
export const VaccinePatientInfo = ({ visible, ...form }: Props) => (
  <SafeAreaModal
    visible={visible}
    animationType="slide"
    accessibilityLabel="Informações do Paciente"
    onRequestClose={form.onRequestClose}
  >
    <PatientForm {...form} />
  </SafeAreaModal>
);

/** Rendered only while the dialog is open, so that each opening starts with the saved data. */
function PatientForm({ patient, onRequestClose, updatePatient }: Omit<Props, 'visible'>) {
  // `patient` is read only when the form mounts, so typing changes the draft and never the saved
  // data.
  const [draft, setDraft] = useState(patient);
  // False until a save fails for empty fields, so that a new form isn't full of errors. After
  // that, a mark disappears as soon as its field is filled.
  const [showsMissing, setShowsMissing] = useState(false);

  // Empty fields are reported first, as an empty e-mail or CPF would otherwise be called invalid.
  // Both alerts return early and leave the form open with the draft.
  const save = () => {
    if (!isComplete(draft)) {
      setShowsMissing(true);
      return showAlert('Saluvia', 'Faltam campos a serem preenchidos.');
    }
    if (!isValid(draft)) return showAlert('Saluvia', 'Há campos inválidos.');
    // The flag is set here because `userAsPatient` leaves it out, and `patientFields` sends 0 for
    // a patient without it.
    updatePatient({ ...draft, patientIsBuyer: true });
    onRequestClose();
  };
  // The props that bind one input to its part of the draft. `PatientField` leaves out the flag
  // `patientIsBuyer`, so the value is always text.
  const field = (name: PatientField, label: string) => ({
    label,
    value: draft[name],
    // Builds on the latest draft instead of the rendered one, so that two fields changed before
    // the next render, as by autofill, don't undo each other.
    changeValue: (text: string) => setDraft(now => ({ ...now, [name]: text })),
    hasError: showsMissing && isMissing(draft, name),
  });
  return (
    <View flex={1} bg={appTheme.white}>
      <AppHeader back modal leftFunc={onRequestClose} />
      <KeyboardAwareScrollView style={{ flex: 1 }} contentContainerStyle={{ padding: 25, gap: 12 }}>
        <Text bold center subtitle accessibilityRole="header">
          Informações do Paciente
        </Text>
        <Text color={appTheme.dimGray}>
          Estes dados serão adicionados ao prontuário médico. Os dados necessários são do{' '}
          <Text bold color={appTheme.dimGray}>
            paciente que irá receber a vacina
          </Text>
        </Text>
        <View>
          <Text bold>Esta vacina é para você?</Text>
          <Text>Sim, é para mim!</Text>
        </View>
        <Heading>Dados Pessoais</Heading>
        <FormInput {...field('name', 'Nome do paciente:')} />
        <FormInput email {...field('email', 'E-mail:')} />
        <FormInput date {...field('birthday', 'Data de Nascimento:')} />
        <FormInput {...field('doctor', 'Médico que costuma realizar consultas:')} />
        <FormInput {...field('mother', 'Nome da Mãe:')} />
        <FormInput {...field('father', 'Nome do Pai')} />
        <Heading>Dados para Nota Fiscal</Heading>
        <FormInput {...field('nameNota', 'Nome na nota fiscal:')} />
        <FormInput cpf {...field('cpf', 'CPF:')} />
      </KeyboardAwareScrollView>
      <GradientButton text="Salvar informações" onPress={save} style={{ margin: 20 }} />
    </View>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text bold middle mt={10} accessibilityRole="header">
    {children}
  </Text>
);
