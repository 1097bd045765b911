/*
 * Draws the sign-up form: the buyer's fields, one block of fields per pet, and the buttons to add
 * a pet and to send. It keeps no state itself. Values come from useSignUpForm, the fields are
 * described as lists for InputList, and each change goes back to the hook under the field's
 * apiName. Buyer fields are found by that key alone, pet fields by key and place in the list.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { InputList } from '../../../components/inputs/InputList';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { petFormList } from './records';
import { useSignUpForm } from './useSignUpForm';

/** The form for the buyer's data and the pets that get a plan. */
export function SaluClubForm({ route }: ScreenProps<'SaluClubForm'>) {
  // The item is the plan that each new pet starts with; plans are the choices in the pet's select
  // field.
  const { item, plans } = route.params;
  const form = useSignUpForm(item);
  const { userInfo, sendData, error } = form;
  // Each apiName must be a key of sendData, because handleChange writes the new value under it.
  // The stored user data is only the placeholder: when a field is emptied, the old name still
  // shows there, but the form counts as incomplete.
  const buyer = [
    {
      label: 'Nome',
      apiName: 'client_name',
      value: sendData.client_name,
      placeholder: userInfo.user_name || 'Nome de usuário',
      type: 'name',
      errorLabel: 'Digite seu nome de usuário',
    },
    {
      label: 'E-mail',
      apiName: 'client_email',
      value: sendData.client_email,
      placeholder: userInfo.user_email || 'Email',
      type: 'email',
      errorLabel: 'Digite um e-mail válido',
    },
    {
      label: 'Telefone',
      apiName: 'client_phone',
      value: sendData.client_phone,
      placeholder: userInfo.user_nt || 'Número de celular',
      type: 'phone',
      errorLabel: 'Digite seu número de celular',
    },
  ];
  // A single pet can't be removed and gets no number. This keeps the list from becoming empty by
  // hand, which the completeness check would not notice, since it only looks at the pets that are
  // there.
  const isOne = sendData.pets.length === 1;
  // Pets are keyed and removed by id but changed by place. The id stays with a pet when an earlier
  // one is removed, while its place and the number in its heading move up. One error flag serves
  // the buyer's list and the pets' lists alike.
  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text middle bold center accessibilityRole="header">
        Preencha o formulário abaixo:
      </Text>
      <View style={styles.separator} />
      <Text bold accessibilityRole="header" mx="16px">
        Dados do Usuário
      </Text>
      <InputList list={buyer} error={error} onChangeText={form.handleChange} />
      {sendData.pets.map((pet, place) => (
        <View key={pet.id}>
          <View style={styles.separator} />
          <View row justifyContent="space-between" mx="16px">
            <Text bold accessibilityRole="header">{`Dados do Pet ${isOne ? '' : place + 1}`}</Text>
            {!isOne && (
              <Text
                bold
                color={appTheme.redOrange}
                accessibilityLabel={`Remover o pet ${place + 1}`}
                onPress={() => form.onRemovePet(pet.id)}
              >
                Remover
              </Text>
            )}
          </View>
          <InputList
            list={petFormList(pet, plans)}
            error={error}
            index={place}
            onChangeText={form.handleChangePet}
          />
        </View>
      ))}
      <Text center bold color={appTheme.primary} onPress={form.onAddPet} style={styles.add}>
        Adicionar Pet
      </Text>
      <View mx="16px">
        <GradientButton text="Enviar" onPress={form.handleSubmit} />
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { paddingTop: 20, paddingBottom: 40 },
  separator: { height: 1, marginVertical: 20, marginHorizontal: 16, backgroundColor: appTheme.gray83 },
  add: { marginTop: 25, paddingVertical: 10 },
});
