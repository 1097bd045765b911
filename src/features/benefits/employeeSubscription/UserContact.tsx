/*
 * Loads the user's record and then shows the form for subscribing as an employee. `UserContact`
 * settles loading and failure first, so `Form` mounts only with a record, from which
 * `useUserContact` derives the CPF at once. That hook holds the state and the actions, while
 * `Form` lays them out. The CPF can't be edited; name, payment methods, card and terms appear once
 * the lookup has found an employee.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { AcceptTerm } from '../../../components/inputs/AcceptTerm';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { TextField } from '../../../components/inputs/TextField';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { Loading } from '../../../components/pages/Loading';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import type { UserRecord } from '../../../types/user';
import { useLoad } from '../../../utils/useLoad';
import { CreditCard } from '../../payment/shared/CreditCard';
import { readUser } from '../subscription';
import { Payment } from './Payment';
import { isByCard } from './subscriptionRules';
import { useUserContact } from './useUserContact';

/** Subscribes the user as an employee of a partner company. */
export function UserContact() {
  // The failure is tested first, because without a value a failed load would otherwise look like
  // one that is still going on.
  const { value: user, hasFailed, reload } = useLoad(readUser);
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  return user ? <Form user={user} /> : <LoadingScreen />;
}

/**
 * A component of its own, because `useUserContact` needs a loaded user and a hook can't be called
 * after the conditional returns above.
 */
function Form({ user }: { user: UserRecord }) {
  const form = useUserContact(user);
  // Replaces the fields while the subscription is under way. What was typed survives this, because
  // the state lives in the hook, which stays mounted with `Form`.
  if (form.phase) return <LoadingScreen message={busyText(form.phase)} />;
  // If the lookup ends without an employee, just the CPF and the button remain, and a press on the
  // button then explains what is missing. The chosen payment is found by identity, which works
  // because `form.payment` is an element of `form.payments` and not a copy.
  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text big center bold accessibilityRole="header">
        Assine agora
      </Text>
      <Text center fontFamily={appTheme.MontserratExtraBold}>
        Realizando a assinatura, você não pagará a taxa de serviço nas compras realizadas.
      </Text>
      <TextField
        label="Informe seu CPF:"
        mask="cpf"
        placeholder="___.___.___-__"
        value={form.cpf}
        editable={false}
      />
      {form.employee && (
        <>
          <TextField
            label="Informe seu nome:"
            placeholder="Nome"
            autoCapitalize="words"
            value={form.name}
            onChangeText={form.setName}
          />
          <View accessibilityRole="radiogroup">
            <Text bold accessibilityRole="header">
              Formas de pagamento
            </Text>
            {form.payments.map((item, place) => (
              <Payment
                key={item.code}
                item={item}
                isChosen={item === form.payment}
                onPress={() => form.selectPayment(place)}
              />
            ))}
          </View>
          {isByCard(form.payment) && <CreditCard card={form.card} onChange={form.setCard} />}
          <AcceptTerm
            text="Li e concordo com os"
            link="Termos de uso"
            checked={form.isAccepted}
            onPress={form.flipAccepted}
            onPressLink={form.openTerms}
          />
        </>
      )}
      {form.isLookingUp && (
        <View height={60}>
          <Loading />
        </View>
      )}
      {form.hasFailed && (
        <View accessibilityLiveRegion="polite">
          <Text center>Não foi possível consultar o seu CPF. Verifique sua conexão.</Text>
          <UnderlineBtn btnLabel="Tentar de novo" onPress={form.reload} />
        </View>
      )}
      <GradientButton text="Criar Conta" disable={form.isLookingUp} onPress={form.onPress} />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.white },
  content: { padding: 20, gap: 15 },
});
