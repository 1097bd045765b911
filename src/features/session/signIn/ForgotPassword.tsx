/*
 * Lets the user ask for a recovery e-mail by entering the address of their account. The address,
 * the loading state and the request belong to useForgotPassword; this component only binds them to
 * one field and one button. The keyboard's send key and the button both start handleRecovery.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { DismissKeyboard } from '../../../components/inputs/DismissKeyboard';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme } from '../../../components/theme';
import { LabelledInput } from './LabelledInput';
import { useForgotPassword } from './useForgotPassword';

export function ForgotPassword() {
  // handleRecovery is passed on directly as an event handler, so it receives the press or submit
  // event as its argument and must not expect the e-mail there; the hook already holds it.
  const { email, setEmail, loading, handleRecovery } = useForgotPassword();
  // The button's accessibility label is fixed because its visible text gives way to a spinner
  // while loading.
  return (
    <DismissKeyboard>
      <BrandGradient style={styles.fill}>
        <KeyboardAwareScrollView contentContainerStyle={styles.page}>
          <Text style={styles.text}>
            Insira o e-mail utilizado na criação da sua conta Saluvia. Vamos enviar um e-mail para você com
            instruções de recuperação.
          </Text>
          <LabelledInput
            label="Seu endereço de e-mail"
            labelStyle={styles.title}
            value={email}
            onChangeText={setEmail}
            keyboardType="email-address"
            autoComplete="email"
            returnKeyType="send"
            onSubmitEditing={handleRecovery}
            style={styles.input}
          />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Enviar"
            accessibilityState={{ busy: loading }}
            style={styles.button}
            onPress={handleRecovery}
          >
            {loading ? (
              <ActivityIndicator color={appTheme.white} />
            ) : (
              <Text style={styles.label}>Enviar</Text>
            )}
          </TouchableOpacity>
        </KeyboardAwareScrollView>
      </BrandGradient>
    </DismissKeyboard>
  );
}

/**
 * Shared by the texts on the gradient. It has to stand above the styles, which spread it as soon
 * as the module is loaded.
 */
const bold = { fontFamily: appTheme.MontserratBold, color: appTheme.white };

/**
 * The page grows to the full height of the scroll view, so its content is centred when short and
 * scrolls when the keyboard leaves too little room.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  text: { ...bold, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  title: { ...bold, fontSize: 15, textAlign: 'center', marginTop: 32 },
  input: { fontSize: 16, backgroundColor: appTheme.white },
  button: {
    minHeight: 50,
    marginTop: 24,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  label: { ...bold, fontSize: 16 },
});
