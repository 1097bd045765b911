/*
 * Draws the form for a new family member and leaves its values, checks and sending to
 * `useAddDependent`. Typed text goes through `change` into `form` and comes back as each field's
 * value; the button calls `add`, and a set `phase` replaces the form with a waiting screen.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { images } from '../../../components/images';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { TextField } from '../../../components/inputs/TextField';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { baseStyles } from '../../../components/theme';
import { Image, Text } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import { useAddDependent } from './useAddDependent';

/** Registers one family member for the benefit. */
export function AddDependent() {
  // Stands above the early return, since a hook must run at every render, also while the waiting
  // screen is shown.
  const { form, change, phase, add } = useAddDependent();
  // Taking the form away also takes away its button, so `add` can't be pressed again while a phase
  // lasts.
  if (phase) return <LoadingScreen message={busyText(phase)} />;
  // `change` is called with a field's name during the render and returns the handler for that
  // field, so the names must match the keys of `form`.
  return (
    <KeyboardAwareScrollView style={baseStyles.bgWhite} contentContainerStyle={{ padding: 20 }}>
      <Image source={images.pessoas} size={120} alignSelf="center" resizeMode="contain" />
      <Text bold subtitle center my={20} accessibilityRole="header">
        Adicione o familiar
      </Text>
      <TextField
        label="Informe o e-mail do familiar:"
        placeholder="E-mail"
        value={form.e_mail}
        onChangeText={change('e_mail')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <TextField
        label="CPF do familiar:"
        placeholder="CPF"
        mask="cpf"
        value={form.cpf}
        onChangeText={change('cpf')}
      />
      <TextField
        label="Celular:"
        placeholder="Celular (Opcional)"
        mask="phone"
        value={form.nu_whatsapp}
        onChangeText={change('nu_whatsapp')}
      />
      <GradientButton text="Adicionar Familiar" onPress={add} />
    </KeyboardAwareScrollView>
  );
}
