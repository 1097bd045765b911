/*
 * Draws the form for a new account, or for an existing one that lacks some data, and leaves its
 * state and rules to `useCreateAccount`. A text goes from its field through `change` into `typed`,
 * and comes back as the field's value. The company's `config` adds or renames fields, and
 * `cpfVerified` brings up the documents to accept. The button and the password field's keyboard
 * both end in `handleRegister`. Some fields depend on the route or on `isCompletion`, so a ref
 * here can point to a field that isn't on the page.
 */
import { useRef } from 'react';
import { ActivityIndicator, Platform, StyleSheet, type TextInputInstance } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { AcceptTerm } from '../../../components/inputs/AcceptTerm';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { TextField } from '../../../components/inputs/TextField';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { renderImage } from '../../../components/renderImage';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { createAccountTexts } from '../../../utils/accountTexts';
import { isOn } from '../../../utils/amounts';
import { ChangeEmailCpfModal } from '../ChangeEmailCpfModal';
import { formButton } from '../formButton';
import { IndicationCodeField } from '../IndicationCodeField';
import { showCustomField } from './accountRules';
import { useCreateAccount } from './useCreateAccount';

/**
 * The name field is left out according to the route's `nm`, not to `typed.nm`: a test of the typed
 * text would remove the field at its first letter. Since `route.params` can be undefined, it is
 * read with `?.` here and replaced by an empty object for the hook.
 */
export function CreateAccount({ navigation, route }: ScreenProps<'CreateAccount'>) {
  // Returns a user still without a company to the onboarding's first screen. Does nothing outside the onboarding.
  const form = useCreateAccount(route.params ?? {}, () => navigation.navigate('B2C'));
  // Set only while the company asks for the employer's name, the same condition under which the
  // name field moves the focus here.
  const companyField = useRef<TextInputInstance>(null);
  // Stays null in a completion, where the e-mail field isn't drawn; `goToEmail` then moves the
  // focus nowhere.
  const emailField = useRef<TextInputInstance>(null);
  // Has to stay below the hooks: React needs the same hooks in the same order at every render,
  // also while the company is loading.
  if (form.loadingCompany) return <LoadingComponent />;

  // `typed` keeps the masks, so a complete CPF is 14 characters long, as in "574.839.126-00";
  // `canPressCreate` counts on that length. `change` takes a field's name and returns the handler
  // for its text.
  const { typed, change, config, company, isCompletion, termsUrl, policyUrl } = form;
  // Decides two things that must agree: whether the employer field exists, and whether the name
  // field leads to it or directly to the e-mail.
  const asksCompanyName = isOn(config?.st_get_company_name);
  // Both documents open in the same screen, told by `term: true` that it isn't showing a medicine.
  // The title travels as `nm` and the document's address as `bl`.
  const openDocument = (nm: string, bl: string) =>
    navigation.navigate('MedicineBottle', { medicine: { nm, bl }, term: true });
  // With `submit` the field keeps the focus until the next one takes it, so the keyboard doesn't
  // close in between. The name field spreads this first and may then replace `onSubmitEditing`, so
  // the order of the two spreads matters. `as const` keeps the type of `submitBehavior` at the
  // literal that the prop accepts.
  const goToEmail = { submitBehavior: 'submit', onSubmitEditing: () => emailField.current?.focus() } as const;

  // `useCompanyCheck` starts a lookup by itself only when the CPF or the e-mail changes, so the
  // field for the employee's code has to ask for one on blur. The documents are hidden during a
  // lookup, as its answer may change which ones apply, and acceptance is kept by address for the
  // same reason. The keyboard's "go" key isn't held back by `btnDisabled`, so `handleRegister`
  // can't count on a complete form. The dialog about an old e-mail needs `company`, whose `e_mail`
  // it shows, and gets the typed e-mail without the blanks that `typed` may hold.
  return (
    <KeyboardAwareScrollView style={baseStyles.bgWhite} contentContainerStyle={styles.page}>
      {!!config?.ds_logo_url && (
        <View alignItems="center" mb={3}>
          {renderImage({ url: config.ds_logo_url, imageProps: logo, svgProps: logo })}
        </View>
      )}
      {isCompletion && (
        <Text bold center mb={3}>
          Precisamos completar seu cadastro!
        </Text>
      )}
      {!!form.invitationPerson && (
        <Text bold center color={appTheme.gray44} mb={3}>
          Indicado por: {form.invitationPerson}
        </Text>
      )}
      {!route.params?.nm && (
        <TextField
          label="Informe seu nome:"
          placeholder="Nome"
          value={typed.nm}
          onChangeText={change('nm')}
          autoCapitalize="words"
          autoComplete="name"
          returnKeyType="next"
          {...goToEmail}
          {...(asksCompanyName && { onSubmitEditing: () => companyField.current?.focus() })}
        />
      )}
      {asksCompanyName && (
        <TextField
          ref={companyField}
          label="Informe o nome da sua empresa:"
          placeholder="Nome da empresa"
          value={typed.company_name}
          onChangeText={change('company_name')}
          autoCapitalize="words"
          returnKeyType="next"
          {...goToEmail}
        />
      )}
      {!isCompletion && (
        <TextField
          ref={emailField}
          label={config?.ds_field_email || 'Informe seu e-mail:'}
          placeholder={config?.nm_field_email || 'E-mail'}
          value={typed.em}
          onChangeText={change('em')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
        />
      )}
      <TextField
        label="CPF:"
        placeholder="CPF"
        mask="cpf"
        value={typed.cp}
        onChangeText={change('cp')}
        keyboardType="number-pad"
      />
      {showCustomField(config) && (
        <TextField
          label={config?.ds_activation_custom_code}
          placeholder={config?.nm_activation_custom_code}
          value={typed.customCode}
          onChangeText={change('customCode')}
          onBlur={form.verifyOnBlur}
          autoCorrect={false}
        />
      )}
      <TextField
        label="Celular:"
        placeholder="Celular"
        mask="phone"
        value={typed.nt}
        onChangeText={change('nt')}
        keyboardType="number-pad"
        autoComplete="tel"
      />
      <TextField
        label="Informe sua data de nascimento:"
        placeholder="DD/MM/AAAA"
        mask="date"
        value={typed.dn}
        onChangeText={change('dn')}
        keyboardType="number-pad"
      />
      {!isCompletion && (
        <TextField
          label="Escolha sua senha:"
          placeholder="Senha"
          value={typed.ps}
          onChangeText={change('ps')}
          secureTextEntry
          autoCapitalize="none"
          autoComplete="new-password"
          returnKeyType="go"
          onSubmitEditing={form.handleRegister}
        />
      )}
      <IndicationCodeField {...form.indication} />

      {form.loadingCPF && <ActivityIndicator accessibilityLabel="Verificando" style={styles.spinner} />}
      {form.cpfVerified && !form.loadingCPF && (
        <>
          <AcceptTerm
            text="Li e concordo com os"
            link="termos de uso"
            checked={form.isAccepted(termsUrl)}
            onPress={() => form.toggleAccepted(termsUrl)}
            onPressLink={() => openDocument('Termos de Uso', termsUrl)}
          />
          {!!policyUrl && (
            <AcceptTerm
              text="Li e concordo com a"
              link="política de tratamento de dados"
              checked={form.isAccepted(policyUrl)}
              onPress={() => form.toggleAccepted(policyUrl)}
              onPressLink={() => openDocument('Política de tratamento de dados', policyUrl)}
            />
          )}
        </>
      )}
      <BtnGradientDefault
        btnLabel={createAccountTexts.createAccount}
        isLoading={form.isLoading}
        isLoadingColor={appTheme.white}
        // On iOS the button is always enabled: an alert tells what is missing.
        btnDisabled={Platform.OS !== 'ios' && !form.canPress}
        {...formButton}
        onPress={form.handleRegister}
      />
      {company && (
        <ChangeEmailCpfModal
          open={form.isOpenEmailCpf}
          openThisModal={() => form.setIsOpenEmailCpf(true)}
          close={() => form.setIsOpenEmailCpf(false)}
          onRequestClose={form.ignoreOldEmail}
          oldEmail={company.e_mail}
          newEmail={typed.em.trim()}
          navigation={navigation}
        />
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * Given both to bitmaps and to SVGs, so that a logo takes up the same room in either format.
 */
const logo = { width: 200, height: 100 };

/**
 * `flexGrow` lets a short form fill the screen, while a long one can still grow and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  spinner: { marginVertical: 14 },
});
