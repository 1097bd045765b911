/*
 * Draws a sliding modal with a header, a picture, texts, the caller's fields, a main button and a
 * way to decline. It keeps no state: opening, loading and sending are decided by the caller
 * through props. The header's back button, the system's request to close and the declining button
 * all end in the same `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { formButton } from '../formButton';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Replaces everything below the header, including the fields, so the way back remains. Left out,
   * as `NotPartner` does, it counts as false.
   */
  loading?: boolean;
  picture: ReactNode;
  /** Shown before `brand`. */
  title: string;
  /**
   * Set in its own font and color after the title. Both together also name the modal for screen
   * readers, for example "Sua empresa ou plano já possui Saluvia!".
   */
  brand: string;
  text: string;
  /** Shown above the fields. */
  label: string;
  /**
   * The fields, placed between `label` and the main button. Their state belongs to the caller.
   */
  children: ReactNode;
  buttonText: string;
  /**
   * Affects only the main button; the dialog can still be closed during sending.
   */
  isSending: boolean;
  onPressButton: () => void;
};

/** The layout that `AlreadyPartner` and `NotPartner` share. */
export const PartnerDialog = ({ isOpen, onClose, loading, title, brand, isSending, ...props }: Props) => (
  <SafeAreaModal
    visible={isOpen}
    animationType="slide"
    onRequestClose={onClose}
    accessibilityLabel={`${title} ${brand}`}
  >
    <AppHeader modal back leftFunc={onClose} />
    {loading ? (
      <LoadingScreen />
    ) : (
      <KeyboardAwareScrollView style={baseStyles.bgWhite} contentContainerStyle={styles.page}>
        {props.picture}
        <Text big bold center style={styles.text}>
          {title} <Text style={styles.brand}>{brand}</Text>
        </Text>
        <Text center style={styles.text}>
          {props.text}
        </Text>
        <Text bold style={styles.label}>
          {props.label}
        </Text>
        {props.children}
        <BtnGradientDefault
          btnLabel={props.buttonText}
          isLoading={isSending}
          isLoadingColor={appTheme.white}
          {...formButton}
          onPress={props.onPressButton}
        />
        <UnderlineBtn btnLabel="Não tenho interesse" onPress={onClose} />
      </KeyboardAwareScrollView>
    )}
  </SafeAreaModal>
);

/**
 * `brand` styles a text nested inside the title, so it overrides just the font, size and color
 * there.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  text: { marginTop: 20 },
  brand: { fontFamily: appTheme.MontserratBold, fontSize: appTheme.max, color: appTheme.secundary },
  label: { marginTop: 24, marginBottom: 6 },
});
