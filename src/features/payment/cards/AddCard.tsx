/*
 * Shows the card form with a save button, and a warning on top when saving has failed. It keeps no
 * state: each edit goes up through change and comes back as card, and save takes no argument
 * because the caller already holds the typed card. A non-null error opens the warning, which stays
 * until closeError makes the caller clear it.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { Icon } from '../../../components/Icon';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';
import type { TypedCard } from '../../../services/payments';
import { useAppSelector } from '../../../store';
import { CreditCard } from '../shared/CreditCard';

type Props = {
  card: TypedCard;
  change: (card: TypedCard) => void;
  isReplacing: boolean;
  save: () => void;
  /**
   * Null keeps the warning closed; a text both opens it and becomes its description.
   */
  error: string | null;
  closeError: () => void;
  leave: () => void;
  isModal: boolean;
};

/** The form for a new card, or for one that replaces a saved card. */
export function AddCard({ card, change, isReplacing, save, error, closeError, leave, isModal }: Props) {
  // " Ana Maria " gives "Ana". A missing or blank name gives a falsy value, and the warning then
  // leaves out the apology by name.
  const firstName = useAppSelector(({ user }) => user.nm?.trim().split(' ')[0]);
  return (
    <View flex={1} bg={appTheme.white}>
      <AppHeader back leftFunc={leave} modal={isModal} customText="Cartão de crédito" customTextCenter />
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <CreditCard card={card} onChange={change} focusNumber={isReplacing} />
        <GradientButton text={isReplacing ? 'Alterar cartão' : 'Adicionar cartão'} onPress={save} />
      </KeyboardAwareScrollView>
      <WarningModal
        open={error !== null}
        Icon={Refused}
        title="Problema ao cadastrar cartão"
        description={firstName ? `Desculpe, ${firstName}. ${error}` : (error ?? '')}
        closeOnPressBack
        onClose={closeError}
        onConfirm={closeError}
        onConfirmText="Entendi"
      />
    </View>
  );
}

/**
 * Defined outside AddCard so that it remains the same component type from one render to the next.
 */
const Refused = () => (
  <Icon family="MaterialCommunityIcons" name="close-circle" size={40} color={appTheme.redOrange} />
);

const styles = StyleSheet.create({ content: { padding: 20, paddingBottom: 40 } });
