/*
 * Shows the message settings, the permission to share the CPF and the links to the terms.
 * `useMySettings` holds the edited values and does the saving; this screen passes it each change
 * and leaves it to decide whether going back needs a question first. Two values come straight from
 * the store instead: the CPF permission and the link to the refund terms.
 */
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { AppHeader } from '../../../components/headers/AppHeader';
import { FormInput } from '../../../components/inputs/FormInput';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { baseStyles } from '../../../components/theme';
import { useAppSelector } from '../../../store';
import { textTables } from '../../../utils/texts';
import { SwitchOption } from './SwitchOption';
import { useMySettings } from './useMySettings';

const texts = textTables.configTexts;

/** Switches for messages and for sharing the CPF, and links to the terms that apply to the user. */
export function MySettings() {
  // `screen` collects the remaining functions of the hook: `load`, `leave`, `save`,
  // `verifyPendingUpdate`, `changeCpfPermission` and `setPhoneError`.
  const { isLoading, isSaving, settings, change, documents, ...screen } = useMySettings();
  // Not part of `settings`, so its switch has its own handler instead of `change(…)`, and saving
  // sends it separately.
  const cpfPermissions = useAppSelector(state => state.cart.cpfPermissions);
  const refundTerms = useAppSelector(state => state.user.url_regulation_refund);

  // Replacing the form during a save keeps the user from editing or pressing the button again
  // meanwhile. The inputs are unmounted, but what was typed lives in the hook and is back
  // afterwards if saving fails. The header with its back button is shown while loading, not while
  // saving.
  if (isLoading || isSaving) {
    return (
      <View style={[baseStyles.page, baseStyles.bgWhite]}>
        {isLoading && <AppHeader back />}
        <LoadingScreen />
      </View>
    );
  }
  // Loading is over but there are no settings. Drawing the switches with default values here would
  // present them as the user's choices and let them be saved over the real ones.
  if (!settings) return <LoadFailed onRetry={screen.load} onBack={screen.leave} />;
  // The phone field is marked as wrong when WhatsApp messages are on and the number is empty.
  // Errors the field itself reports go to `setPhoneError`, and the hook refuses to save while one
  // is set. A document whose URL is missing gets no row, because `SwitchOption` then renders
  // nothing.
  return (
    <KeyboardAwareScrollView style={baseStyles.bgWhite}>
      <AppHeader back leftFunc={screen.verifyPendingUpdate} />
      <View style={styles.content}>
        <SwitchOption
          title={texts.privacyTitle}
          label={texts.privacyDescription}
          value={cpfPermissions}
          changeValue={screen.changeCpfPermission}
        />
        <SwitchOption
          title={texts.emailNotificationTitle}
          label={texts.emailNotificationDescription}
          value={settings.emailNotification}
          changeValue={change('emailNotification')}
        />
        <SwitchOption
          label={texts.emailTransactionalDescription}
          value={settings.emailTransactional}
          changeValue={change('emailTransactional')}
        />
        <SwitchOption
          title={texts.externalNotificationTitle}
          label={texts.externalNotificationDescription}
          value={settings.wppNotification}
          changeValue={change('wppNotification')}
        />
        <FormInput
          phone
          value={settings.cellphone}
          changeValue={change('cellphone')}
          placeholder={texts.whatsappPlaceholder}
          hasError={settings.wppNotification && !settings.cellphone}
          catchError={screen.setPhoneError}
        />
        <SwitchOption
          title={texts.termsOfUseTitle}
          label={texts.termsOfUseDescription}
          pdfLink={documents.url_terms}
        />
        <SwitchOption
          title={texts.privacyPolicyTitle}
          label={texts.privacyPolicyDescription}
          pdfLink={documents.url_terms_data_treatment}
        />
        <SwitchOption
          title={texts.requestRefundTermsOfUseTitle}
          label={texts.requestRefundTermsOfUseDescription}
          pdfLink={refundTerms}
        />
      </View>
      <GradientButton text={texts.saveConfig} onPress={screen.save} style={styles.save} />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  content: { marginHorizontal: 20, marginTop: 20 },
  save: { margin: 20 },
});
