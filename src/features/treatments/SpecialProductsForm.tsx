/*
 * Turns the state of `useSpecialProductsForm` into a list of fields and a submit button.
 * `InputList` draws the fields and reports edits through `change`, and the new values come back
 * with the next render. The hook also supplies the treatment centres, the known user details, the
 * error and the phase of the submission.
 */
import { GradientButton } from '../../components/buttons/GradientButton';
import { InputList } from '../../components/inputs/InputList';
import { KeyboardAwareScrollView } from '../../components/inputs/KeyboardAwareScrollView';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { busyText } from '../../services/changes';
import type { InputListField } from '../../types/forms';
import type { SpecialProduct } from '../../types/treatments';
import { useSpecialProductsContext } from './SpecialProductsContext';
import { useSpecialProductsForm } from './useSpecialProductsForm';

/** Enrols the user for the chosen treatment. */
export function SpecialProductsForm() {
  const { selectedItem } = useSpecialProductsContext();
  // The hook needs a treatment and can't be called conditionally, so it lives in `Form`, which is
  // mounted only once there is a selection.
  return selectedItem ? <Form treatment={selectedItem} /> : null;
}

function Form({ treatment }: { treatment: SpecialProduct }) {
  // `phase` has two uses: any truthy value makes the button busy, and `busyText` turns it into the
  // button's text.
  const { form, change, centres, userInfo, error, phase, handleSubmit } = useSpecialProductsForm(treatment);
  // Known user details appear only as placeholders and aren't put into the values here. `??` turns
  // a null value into undefined but keeps an empty text, so a cleared field stays cleared. The
  // placeholders use `||` instead: an empty stored name falls back to "Nome de usuário".
  const fields: InputListField[] = [
    {
      label: 'Nome',
      apiName: 'client_name',
      value: form.client_name ?? undefined,
      placeholder: userInfo?.client_name || 'Nome de usuário',
      errorLabel: 'Digite seu nome de usuário',
    },
    {
      label: 'E-mail',
      apiName: 'client_email',
      value: form.client_email ?? undefined,
      placeholder: userInfo?.client_email || 'Email',
      errorLabel: 'Digite um e-mail válido',
    },
    {
      label: 'Telefone',
      apiName: 'client_phone',
      value: form.client_phone ?? undefined,
      placeholder: userInfo?.client_phone || 'Número de celular',
      errorLabel: 'Digite seu número de celular',
      type: 'phone',
    },
    {
      label: 'Data de nascimento',
      apiName: 'client_birth_date',
      value: form.client_birth_date ?? undefined,
      placeholder: 'DD/MM/AAAA',
      errorLabel: 'Digite sua data de nascimento',
      type: 'date',
    },
    {
      label: 'UF',
      apiName: 'client_uf',
      value: form.client_uf ?? undefined,
      placeholder: 'UF',
      errorLabel: 'Digite sua UF',
    },
  ];
  // The choice of a centre is added last, and only if there are centres: with none, the form has
  // five fields. The check also guards `centres[0]`, whose name is the placeholder. The chosen
  // centre is an object in the form, so its name is shown.
  if (centres.length) {
    fields.push({
      label: 'Centro de Tratamento',
      apiName: 'nucleo',
      value: form.nucleo?.name,
      placeholder: centres[0].nm_nucleo,
      errorLabel: 'Escolha o Centro de Tratamento',
      type: 'select',
      list: centres,
    });
  }
  return (
    <View flex={1} bg={appTheme.background}>
      <KeyboardAwareScrollView contentContainerStyle={{ padding: 10, paddingBottom: 30 }}>
        <Text bold center mt={10} accessibilityRole="header">
          Preencha o formulário abaixo:
        </Text>
        <InputList list={fields} error={error} onChangeText={change} />
        <GradientButton
          text="Enviar"
          loading={Boolean(phase)}
          loadingText={busyText(phase)}
          onPress={handleSubmit}
          style={{ marginTop: 30, marginHorizontal: 16 }}
        />
      </KeyboardAwareScrollView>
    </View>
  );
}
