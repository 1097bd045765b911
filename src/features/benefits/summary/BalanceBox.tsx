/*
 * Draws one balance as a card with a coloured edge, its name, its amount and, if there is one, the
 * month's limit. Whether the balance is visible is read from the store and toggled there, so one
 * press changes each card on the screen and none keeps a state of its own. Where the card opens
 * the wallet, a button without content fills it behind everything else, and the layers above let
 * presses through to it.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as BalanceActions } from '../../../store/balance';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { useNavigation } from '../../../utils/useNavigation';
import type { SubsidyBalance } from './balances';

type Props = {
  balance: SubsidyBalance;
  /** Shows that the card opens the wallet. */
  showButton?: boolean;
};

/** Shows one balance. The eye button hides the amounts of all balances from people nearby. */
export function BalanceBox({ balance, showButton = true }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const showBalance = useAppSelector(state => state.balance.showBalance);
  // `limit` is read as a number before it is compared and formatted; with 0 its line is left out.
  const { name, value, limit, color } = balance;
  return (
    <View row minHeight={120} mr="10px" bg={appTheme.background_smooth} borderRadius={10} overflow="hidden">
      {showButton && (
        // This button doesn't enclose the eye button, because buttons can't be nested.
        <TouchableOpacity
          accessibilityLabel={`${name}: abrir a carteira`}
          style={StyleSheet.absoluteFill}
          onPress={() => navigation.navigate('SubsidyMain')}
        />
      )}
      <View width={8} bg={color} style={styles.seeThrough} />
      <View flex={1} p="12px" gap={4} style={styles.seeThrough}>
        <Text bold>{name}</Text>
        <Text mediumTiny>Saldo em conta</Text>
        {showBalance ? (
          <Text bold big>
            {formatMoney(value)}
          </Text>
        ) : (
          <View accessible accessibilityLabel="Saldo oculto" style={styles.hidden} />
        )}
        {readAmount(limit) > 0 && (
          <Text mediumTiny>{`Limite do mês: ${formatMoney(readAmount(limit))}`}</Text>
        )}
      </View>
      <View p="12px" alignItems="center" justifyContent="space-between" style={styles.aside}>
        <TouchableOpacity
          size={30}
          alignItems="center"
          justifyContent="center"
          accessibilityLabel={showBalance ? 'Ocultar saldos' : 'Mostrar saldos'}
          onPress={() => dispatch(BalanceActions.toggleShowBalance())}
        >
          <Icon family="Feather" name={showBalance ? 'eye-off' : 'eye'} size={22} />
        </TouchableOpacity>
        {showButton && (
          <View style={styles.seeThrough}>
            <ArrowButton />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The button that fills the card is drawn first and lies beneath the other views. 'none' lets a
 * press pass through a view and all that it contains, so that the texts don't block that button.
 * 'box-none' does this for the view alone: the eye button inside `aside` still takes its presses,
 * which 'none' would prevent.
 */
const styles = StyleSheet.create({
  seeThrough: { pointerEvents: 'none' },
  aside: { pointerEvents: 'box-none' },
  hidden: { width: 90, height: 8, marginVertical: 10, borderRadius: 4, backgroundColor: appTheme.black },
});
