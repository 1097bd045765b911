/*
 * Shows the form in which a pharmacy leaves its contact data. The fields are controlled: each
 * displays a value of `lead` and reports an edit through `change`, and the button calls `send`.
 * The entered data and the sending state live in `useSupplierLead`, so this component only draws
 * them. The hook also receives `onClose`, which lets it close the window as the user can.
 */
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { PeopleIllustration } from '../../../components/illustrations/PeopleIllustration';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { StatePicker } from '../../../components/inputs/StatePicker';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useSupplierLead } from './useSupplierLead';

/**
 * The caller decides whether the form is visible. Calling `onClose` hides nothing by itself; the
 * caller has to answer it by setting `openModal` to false.
 */
type Props = { openModal: boolean; onClose: () => void };

/** The form for pharmacies that want to sell through the application. */
export function SupplierLeadModal({ openModal, onClose }: Props) {
  // Runs whether or not the window is visible, so the hook's state is tied to the life of this
  // component and not to a single opening of the form.
  const { lead, change, send, isSending } = useSupplierLead(onClose);
  // Each field passes an object with only its own key, such as `{ city: 'Recife' }`, so `change`
  // has to keep the other values of `lead`. The modal's close request, the header's back button
  // and "Agora não" share the one `onClose`. Taps are "handled" so that a button reacts at once
  // while the keyboard is open, instead of the first tap only closing the keyboard.
  return (
    <SafeAreaModal
      visible={openModal}
      animationType="slide"
      onRequestClose={onClose}
      accessibilityLabel="Deseja ser nosso Fornecedor?"
    >
      <AppHeader modal back leftFunc={onClose} />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.form}
      >
        <View alignItems="center">
          <PeopleIllustration width={200} height={130} />
        </View>
        <Text big bold center accessibilityRole="header">
          Deseja ser nosso Fornecedor?
        </Text>
        <Text>Preencha com suas informações para que possamos entrar em contato!</Text>
        <TextField
          label="Nome"
          placeholder="Nome"
          autoCapitalize="words"
          value={lead.name}
          onChangeText={name => change({ name })}
        />
        <TextField
          label="E-mail"
          placeholder="E-mail"
          autoCapitalize="none"
          keyboardType="email-address"
          value={lead.email}
          onChangeText={email => change({ email })}
        />
        <TextField
          label="Telefone"
          placeholder="(99) 99999-9999"
          mask="phone"
          value={lead.phone}
          onChangeText={phone => change({ phone })}
        />
        <View gap={10} mb="12px">
          <Text>Estado</Text>
          <StatePicker selected={lead.state} onSelect={state => change({ state })} />
        </View>
        <TextField
          label="Cidade"
          placeholder="Cidade"
          autoCapitalize="words"
          value={lead.city}
          onChangeText={city => change({ city })}
        />
        <BtnGradientDefault
          btnLabel="Enviar"
          isLoading={isSending}
          isLoadingColor={appTheme.white}
          onPress={send}
        />
        <TouchableOpacity onPress={onClose} style={styles.later}>
          <Text bold center color={appTheme.blue}>
            Agora não
          </Text>
        </TouchableOpacity>
      </KeyboardAwareScrollView>
    </SafeAreaModal>
  );
}

/**
 * The `gap` separates the direct children of the form. The label and the picker of the state share
 * one child, which is why that one sets a smaller gap of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.white },
  form: { paddingHorizontal: 20, paddingVertical: 15, gap: 12 },
  later: { minHeight: 44, justifyContent: 'center' },
});
