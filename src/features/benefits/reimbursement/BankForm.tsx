/*
 * Shows the account data held in the refund context and sends the reimbursement from there.
 * Opening the form loads the saved Pix data, and a loading view stands in its place until that
 * ends. Each edit goes back to the context as a whole new `userData`, so the fields stay
 * controlled and the form keeps no copy of its own.
 */
import { StyleSheet } from 'react-native';
import { InputList } from '../../../components/inputs/InputList';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { SelectField } from '../../../components/inputs/SelectField';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import type { InputListField } from '../../../types/forms';
import { useLoad } from '../../../utils/useLoad';
import { type Payout, pixKeyTypes } from './payoutRules';
import { useRefundContext } from './RefundContext';
import { BottomBar, Title } from './stepParts';

/**
 * Each `apiName` must be the name of the `Payout` field that its `value` comes from, because
 * `onChangeText` stores the text under that name. Typing in 'Banco' thus replaces `bank_name`;
 * with another name there, the field would not show what was typed. The Pix key also takes the
 * chosen key type, which is undefined until one is selected.
 */
const fieldsOf = ({ bank_client_name, bank_name, pix_key, pix_key_type }: Payout): InputListField[] => [
  {
    label: 'Nome',
    apiName: 'bank_client_name',
    value: bank_client_name,
    placeholder: 'Digite seu nome completo',
    errorLabel: 'Nome obrigatório',
  },
  {
    label: 'Chave Pix',
    apiName: 'pix_key',
    value: pix_key,
    placeholder: 'Digite sua chave pix',
    errorLabel: 'Chave pix obrigatória',
    type: pix_key_type?.value,
  },
  {
    label: 'Banco',
    apiName: 'bank_name',
    value: bank_name,
    placeholder: 'Informe qual o seu banco',
    errorLabel: 'Nome do banco obrigatório',
  },
];

/** The form for the account that receives the reimbursement; its button sends the request. */
export function BankForm() {
  // `request` gathers the rest of the context; the button uses its `handleSubmit`, `phase` and
  // `isAnotherUnderWay`.
  const { userData, setUserData, getUserPixInfo, error, ...request } = useRefundContext();
  const { isLoading } = useLoad(getUserPixInfo);
  // No field can be edited before loading has ended, so nothing is typed while the saved data are
  // on their way.
  if (isLoading) return <LoadingComponent />;
  // Undefined until a type is chosen, which brings up the message under the selector once `error`
  // is set. Choosing a type empties `pix_key`, because a key typed for one type, such as an e-mail
  // address, needn't suit another. The selector reports only a `value`, so the whole entry is
  // looked up in `pixKeyTypes`. Both setters spread `userData` first; without that, a change to
  // one field would drop the others.
  const kind = userData.pix_key_type;
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.form}>
        <Title>Dados Bancários para Pix</Title>
        <Text style={styles.label}>Tipo de chave Pix</Text>
        <SelectField
          label="Tipo de chave Pix"
          placeholder="Selecione o tipo da chave pix"
          selected={kind?.value}
          selectedText={kind?.name}
          list={pixKeyTypes}
          onSelect={({ value }) =>
            setUserData({
              ...userData,
              pix_key: '',
              pix_key_type: pixKeyTypes.find(type => type.value === value),
            })
          }
          icon="keyboard-arrow-down"
          iconColor={appTheme.blue}
          style={styles.picker}
        />
        {error && !kind && <Text style={styles.error}>Selecione o tipo da chave pix</Text>}
        <InputList
          list={fieldsOf(userData)}
          error={error}
          onChangeText={(value, apiName) => setUserData({ ...userData, [apiName]: value })}
        />
      </KeyboardAwareScrollView>
      <BottomBar
        label="Enviar"
        onPress={request.handleSubmit}
        loading={Boolean(request.phase)}
        loadingText={
          request.isAnotherUnderWay ? 'Seu pedido anterior está sendo enviado…' : busyText(request.phase)
        }
      />
    </View>
  );
}

/**
 * `page` serves both the outer view and the scrolling form, so that the form fills the space above
 * the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  form: { padding: 4, paddingTop: 20, paddingBottom: 30 },
  label: { marginTop: 20, marginBottom: 10, marginLeft: 16 },
  picker: {
    marginTop: 0,
    marginHorizontal: 16,
    borderWidth: 0,
    borderRadius: 10,
    backgroundColor: appTheme.white,
  },
  error: { marginTop: 5, marginHorizontal: 25, color: appTheme.redOrange },
});
