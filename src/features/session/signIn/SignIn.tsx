/*
 * Draws the sign-in form, while `useSignIn` holds its values and does the work. The button and the
 * keyboard's key on the password field both call `handleLogin`, so either way goes through the
 * same checks. The link below leads to the password recovery.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, TouchableOpacity } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme, baseStyles } from '../../../components/theme';
import { useNavigation } from '../../../utils/useNavigation';
import { formButton } from '../formButton';
import { LabelledInput } from './LabelledInput';
import { useSignIn } from './useSignIn';

export function SignIn() {
  // Serves only the recovery link: neither this component nor `useSignIn` navigates after a
  // sign-in.
  const navigation = useNavigation();
  // `handleLogin` does nothing while a field is empty. Both fields are cleared only after a
  // complete sign-in, so a failed one can be tried again without typing.
  const { email, setEmail, password, setPassword, loading, handleLogin } = useSignIn();
  // Lets the e-mail field's "next" key move on to the password. That field submits without
  // blurring, so the keyboard needn't close in between.
  const passwordField = useRef<TextInputInstance>(null);
  return (
    <KeyboardAwareScrollView style={baseStyles.bgWhite} contentContainerStyle={styles.page}>
      <LabelledInput
        label="Informe seu e-mail:"
        placeholder="E-mail"
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <LabelledInput
        ref={passwordField}
        label="Informe sua senha:"
        placeholder="Senha"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={handleLogin}
      />
      <BtnGradientDefault
        btnLabel="Entrar"
        isLoading={loading}
        isLoadingColor={appTheme.white}
        {...formButton}
        onPress={handleLogin}
      />
      <TouchableOpacity
        accessibilityRole="link"
        style={styles.recovery}
        onPress={() => navigation.navigate('ForgotPassword')}
      >
        <Text style={styles.question}>Não está conseguindo fazer login?</Text>
        <Text style={[styles.question, styles.link]}>Recupere sua senha.</Text>
      </TouchableOpacity>
    </KeyboardAwareScrollView>
  );
}

/**
 * `flexGrow` lets a short page fill the height and a long one still scroll. `link` must follow
 * `question` in the style array, or black would win over its colour.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 20 },
  recovery: { marginTop: 40, alignItems: 'center' },
  question: {
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: 16,
    lineHeight: 24,
    color: appTheme.black,
    textAlign: 'center',
  },
  link: { color: appTheme.primary, textDecorationLine: 'underline' },
});
