/*
 * Draws the account page from the state and handlers that `useMyProfile` returns. The middle of
 * the page shows one of four things: a spinner, a notice with a retry, a notice that leads to
 * completing the account, or the form with its buttons. The photo at the top, signing out and
 * deleting the account stay outside that choice. The form is controlled: each field shows a value
 * of `profile` and reports edits through `change`.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { FormButton } from '../../../components/buttons/FormButton';
import { MainButton } from '../../../components/buttons/MainButton';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { SelectField } from '../../../components/inputs/SelectField';
import { StatePicker } from '../../../components/inputs/StatePicker';
import { TextField } from '../../../components/inputs/TextField';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme, baseColors, baseStyles } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { MyProfileTexts } from '../../../utils/accountTexts';
import { settings } from '../../../utils/settings';
import { textTables } from '../../../utils/texts';
import { genderNames, type Profile } from './profileRules';
import { useMyProfile } from './useMyProfile';

/** Personal data and photo, signing out and deleting the account. */
export function MyProfile(props: ScreenProps<'MyProfile'>) {
  // `profile` is taken out by itself so that TypeScript can narrow it: after the `!profile` branch
  // below, `Fields` receives a profile that is certainly there.
  const { profile, ...account } = useMyProfile(props);
  // Replaces the whole page, the dialog included, once the user is leaving. All hooks have to be
  // called above this line, since React needs the same hooks on every render.
  if (account.isLeaving) return <LoadingScreen />;
  // The order of the branches matters. Loading is tested first, because a missing profile would
  // otherwise show the failure notice while the data is still on its way. The missing profile
  // comes before `lacksCompany`, and only what passes all three reaches the form, so nothing can
  // be saved without loaded data. Signing out and deleting remain available in each case. The
  // photo button is disabled until a profile exists, and an empty photo falls back to the default
  // picture because of `||`.
  return (
    <KeyboardAwareScrollView bounces={false} style={baseStyles.bgDefault} contentContainerStyle={styles.page}>
      <TouchableOpacity
        accessibilityLabel="Trocar foto"
        disabled={!profile}
        onPress={account.selectImage}
        alignSelf="center"
      >
        <Image source={{ uri: profile?.photo || settings.DEFAULT_PROFILE_PHOTO_URL }} style={styles.photo} />
      </TouchableOpacity>
      <Text big bold center my={10} accessibilityRole="header">
        Minha Conta
      </Text>

      {account.isLoading ? (
        <ActivityIndicator size="large" color={appTheme.third} accessibilityLabel="Carregando" />
      ) : !profile ? (
        <Notice
          text="Não conseguimos carregar os seus dados."
          label="Tentar de novo"
          onPress={account.load}
        />
      ) : account.lacksCompany ? (
        <Notice
          text={textTables.myProfile.noCpfWarning}
          label="Continuar"
          onPress={account.completeAccount}
        />
      ) : (
        <>
          <Fields profile={profile} change={account.change} isEmployee={account.isEmployee} />
          <Button label="Salvar" isLoading={account.isSaving} onPress={account.saveData} />
          <Button label="Alterar senha" onPress={account.handleChangePass} />
        </>
      )}

      <TouchableOpacity onPress={account.handleLogout} style={styles.flat}>
        <Text bold center size={16} color={appTheme.third}>
          Sair do aplicativo
        </Text>
      </TouchableOpacity>
      <MainButton
        label="Apagar conta"
        color={appTheme.cinnabar}
        onPress={() => account.setAsksToErase(true)}
        style={[styles.button, styles.erase]}
      />

      <WarningModal
        open={account.asksToErase}
        size="70%"
        title={MyProfileTexts.eraseAccountTitle}
        description={MyProfileTexts.eraseAccountDescription}
        onConfirm={account.handleEraseAccount}
        onConfirmText="Excluir minha conta"
        onConfirmColor={appTheme.cinnabar}
        onCancel={() => account.setAsksToErase(false)}
        onCancelText="Cancelar"
        onClose={() => account.setAsksToErase(false)}
        closeOnDragDown
        dragFromTopOnly
        closeOnPressBack
        closeOnPressMask
      />
    </KeyboardAwareScrollView>
  );
}

type FieldsProps = {
  profile: Profile;
  /**
   * Takes the field first and returns the handler for its text, so `change('name')` can be passed
   * directly as `onChangeText`.
   */
  change: (field: keyof Profile) => (value: string) => void;
  /**
   * Locks the CPF field and greys it out.
   */
  isEmployee: boolean;
};

/**
 * Gender is chosen and kept by its displayed name, such as "Feminino", and becomes the letter "F"
 * only when `writeProfile` runs. The e-mail can't be edited for any user, the CPF only by users
 * who aren't employees. This component stands at module level on purpose: defined inside
 * `MyProfile` it would be a new type on each render, and the inputs would be mounted again and
 * lose the focus while typing.
 */
const Fields = ({ profile, change, isEmployee }: FieldsProps) => (
  <>
    <TextField
      label="Informe seu nome:"
      value={profile.name}
      onChangeText={change('name')}
      autoCapitalize="words"
      autoCorrect={false}
      returnKeyType="next"
      style={styles.field}
    />
    <Choice label="Informe seu gênero:">
      <SelectField
        label="Gênero"
        selected={profile.gender}
        list={genderNames.map(value => ({ value }))}
        onSelect={({ value }) => change('gender')(value)}
        icon="keyboard-arrow-down"
        style={styles.field}
      />
    </Choice>
    <TextField
      label="Informe data de nascimento:"
      mask="date"
      placeholder="DD/MM/AAAA"
      value={profile.date}
      onChangeText={change('date')}
      style={styles.field}
    />
    <TextField
      label="Informe seu e-mail:"
      value={profile.email}
      editable={false}
      style={[styles.field, styles.fixed]}
    />
    <Choice label="Informe seu estado:">
      <StatePicker
        placeholder="estado"
        selected={profile.uf}
        onSelect={change('uf')}
        withIcon
        style={styles.field}
      />
    </Choice>
    <TextField
      label="Informe seu celular:"
      mask="phone"
      value={profile.phone}
      onChangeText={change('phone')}
      style={styles.field}
    />
    <TextField
      label="Informe seu CPF:"
      mask="cpf"
      value={profile.cpf}
      onChangeText={change('cpf')}
      editable={!isEmployee}
      style={[styles.field, isEmployee && styles.fixed]}
    />
  </>
);

/**
 * Gives the two pickers a visible caption above them, whereas the text fields receive theirs
 * through `label`.
 */
const Choice = ({ label, children }: { label: string; children: ReactNode }) => (
  <View mb={3}>
    <Text>{label}</Text>
    {children}
  </View>
);

type ButtonProps = { label: string; isLoading?: boolean; onPress: () => void };

/**
 * Shared by the form and the notices, so both look alike. `isLoading` defaults to false because
 * only "Salvar" has a waiting state. The label is passed as a prop and also drawn as the child.
 */
const Button = ({ label, isLoading = false, onPress }: ButtonProps) => (
  <FormButton
    label={label}
    isDisabled={false}
    isLoading={isLoading}
    isLoadingColor={appTheme.white}
    onPress={onPress}
    style={[styles.button, styles.filled]}
  >
    <Text bold color={appTheme.white}>
      {label}
    </Text>
  </FormButton>
);

/** A message in place of the form, with a button for the next step. */
const Notice = ({ text, label, onPress }: { text: string; label: string; onPress: () => void }) => (
  <View accessibilityLiveRegion="polite">
    <Text center>{text}</Text>
    <Button label={label} onPress={onPress} />
  </View>
);

/**
 * Where styles are combined in an array, the later one wins. `fixed` therefore follows `field` to
 * replace its white background with grey, and `erase` follows `button` to raise the top margin
 * from 15 to 60, which sets the delete button apart from the others. `page` grows to fill the
 * screen even when only a spinner or a notice is shown.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  photo: { width: 64, height: 64, borderRadius: 32 },
  field: { backgroundColor: appTheme.white, marginTop: 8, marginBottom: 8 },
  fixed: { backgroundColor: baseColors.GREY_LIGHTEN_3, color: appTheme.grey60 },
  button: {
    minHeight: 50,
    marginTop: 15,
    padding: 10,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: appTheme.third },
  flat: { minHeight: 50, marginTop: 15, justifyContent: 'center' },
  erase: { marginTop: 60 },
});
