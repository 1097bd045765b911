/*
 * Draws the form for setting a new password. The typed texts and the loading state live in
 * useChangePassword, and the fields here only show and update them. The Save button and the submit
 * key of the last field both call the same compareCurrentPass, so the checks belong in the hook
 * and not in this layout.
 */
import { ActivityIndicator, StyleSheet, Text, type TextInputProps, TouchableOpacity } from 'react-native';
import { DismissKeyboard } from '../../../components/inputs/DismissKeyboard';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme, baseStyles, colors, Fonts } from '../../../components/theme';
import type { ScreenProps } from '../../../types/navigation';
import { LabelledInput } from './LabelledInput';
import { useChangePassword } from './useChangePassword';

/**
 * Declared outside the screen so that it stays the same component between renders; created inside,
 * it would be remounted on each keystroke and lose the focus. The props are spread last, so a
 * caller can override these defaults.
 */
const PasswordField = (props: TextInputProps & { label: string }) => (
  <LabelledInput secureTextEntry labelStyle={styles.label} style={styles.input} {...props} />
);

/**
 * The field for the current password appears only if the route's currentPass parameter is set;
 * opened without parameters, the screen asks just for the new password and its confirmation.
 */
export function ChangePassword({ route }: ScreenProps<'ChangePassword'>) {
  const form = useChangePassword();
  // While loading, a spinner replaces the button's text, so the fixed accessibility label keeps
  // its name for screen readers and the busy state tells them why nothing else happens.
  return (
    <DismissKeyboard>
      <KeyboardAwareScrollView
        bounces={false}
        style={baseStyles.bgDefault}
        contentContainerStyle={styles.page}
      >
        <Text accessibilityRole="header" style={styles.title}>
          Alterar Senha
        </Text>
        {route.params?.currentPass && (
          <PasswordField
            label="Senha atual:"
            value={form.password}
            onChangeText={form.setPassword}
            autoComplete="current-password"
          />
        )}
        <PasswordField
          label="Nova senha:"
          value={form.newPassword}
          onChangeText={form.setNewPassword}
          autoComplete="new-password"
        />
        <PasswordField
          label="Confirmar nova senha:"
          value={form.confPassword}
          onChangeText={form.setConfPassword}
          autoComplete="new-password"
          onSubmitEditing={form.compareCurrentPass}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Salvar"
          accessibilityState={{ busy: form.loading }}
          style={styles.button}
          onPress={form.compareCurrentPass}
        >
          {form.loading ? (
            <ActivityIndicator color={appTheme.white} />
          ) : (
            <Text style={styles.save}>Salvar</Text>
          )}
        </TouchableOpacity>
      </KeyboardAwareScrollView>
    </DismissKeyboard>
  );
}

/**
 * The radius of 25 is half the minimum height of 50, which gives the button round ends, and that
 * height also keeps it from shrinking when the spinner replaces the text.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  title: {
    fontFamily: appTheme.MontserratBold,
    fontSize: 22,
    color: colors.secundary,
    textAlign: 'center',
    marginTop: 12,
  },
  label: { fontFamily: Fonts.MontserratSemiBold, fontSize: 16 },
  input: { fontSize: 16, backgroundColor: appTheme.white },
  button: {
    minHeight: 50,
    marginTop: 32,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secundary,
  },
  save: { fontFamily: appTheme.MontserratBold, fontSize: 16, color: appTheme.white },
});
