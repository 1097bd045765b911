/*
 * Draws the contact form: four text fields and a send button inside a scroll view that keeps clear
 * of the keyboard. The texts, the sending and the loading flag all come from `useMyHelp`; the
 * component itself holds only refs to three inputs. Through them the keyboard's "next" key moves
 * the focus from name to e-mail, then to phone, then to the message.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { FormButton } from '../../../components/buttons/FormButton';
import { DismissKeyboard } from '../../../components/inputs/DismissKeyboard';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme, colors } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { useMyHelp } from './useMyHelp';

/** Props of a text field whose "next" key on the keyboard focuses the given field. */
const leadTo = (field: { current: TextInputInstance | null }) =>
  ({
    returnKeyType: 'next',
    submitBehavior: 'submit',
    // The ref is read when the key is pressed, not while rendering, because `current` is still
    // null until the target has mounted. A press before that does nothing. With `submitBehavior`
    // set to `submit` the field doesn't blur itself, so the keyboard stays up while the focus
    // moves.
    onSubmitEditing: () => field.current?.focus(),
  }) as const;

/** The form for a message to the support team. */
export function MyHelp() {
  const { form, change, loading, handleSendMessage } = useMyHelp();
  const email = useRef<TextInputInstance>(null);
  const phone = useRef<TextInputInstance>(null);
  const message = useRef<TextInputInstance>(null);
  // Binds one key of the form to a field, so `field('em', email)` shows `form.em` and writes back
  // through `change('em')`. The name field passes no ref because no other field leads to it. Props
  // written after the spread win, which is how the message field replaces `style`.
  const field = (name: keyof typeof form, ref?: Ref<TextInputInstance>) => ({
    ref,
    value: form[name],
    onChangeText: change(name),
    style: styles.field,
  });
  return (
    <DismissKeyboard>
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={15}
        style={{ backgroundColor: colors.moreLight }}
        contentContainerStyle={{ padding: 20 }}
      >
        <Text bold center size={22} color={colors.secundary} my={10} accessibilityRole="header">
          Entre em contato conosco
        </Text>
        <TextField label="Informe seu nome" {...field('nm')} {...leadTo(email)} />
        <TextField
          label="Informe seu e-mail"
          keyboardType="email-address"
          autoCapitalize="none"
          {...field('em', email)}
          {...leadTo(phone)}
        />
        <TextField label="Informe seu celular" mask="phone" {...field('cel', phone)} {...leadTo(message)} />
        <TextField
          label="Como podemos ajudá-lo ?"
          multiline
          numberOfLines={5}
          maxLength={300}
          autoCapitalize="none"
          {...field('msg', message)}
          style={[styles.field, styles.message]}
        />
        <FormButton
          label="Enviar"
          isDisabled={false}
          isLoading={loading}
          isLoadingColor={appTheme.white}
          onPress={handleSendMessage}
          style={styles.button}
        >
          <Text bold color={appTheme.white}>
            Enviar
          </Text>
        </FormButton>
      </KeyboardAwareScrollView>
    </DismissKeyboard>
  );
}

/**
 * The message field lists `message` after `field`, so its minimum height is 120 instead of 50,
 * while margin and background still come from `field`.
 */
const styles = StyleSheet.create({
  field: { minHeight: 50, marginBottom: 8, backgroundColor: appTheme.white },
  message: { minHeight: 120, textAlignVertical: 'top' },
  button: {
    minHeight: 50,
    marginTop: 15,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.secundary,
  },
});
