/*
 * Asks for the amount of cash and leaves the decision to its caller. The typed text lives outside
 * and passes through change and changeChange, while saveCashMathod gets only a flag. Confirming
 * doesn't close the sheet here, so the caller can refuse an amount and leave the sheet open for a
 * correction.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { MoneyInput } from '../../../components/inputs/MoneyInput';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  /**
   * Handed to the sheet, so the caller opens and closes it through the same handle that the cancel
   * choice uses.
   */
  reference: RefObject<SheetHandle | null>;
  /** The typed amount of cash. */
  change: string;
  /**
   * Gets the new text of the field, not the change due to the buyer.
   */
  changeChange: (text: string) => void;
  /**
   * Only displayed here. The comparison is made in useCash: for a total of 42.50, an amount of 40
   * is refused and 42.50 is accepted.
   */
  totalPrice: number;
  /** Called with true when the buyer needs no change. */
  saveCashMathod: (needsNoChange: boolean) => void;
};

/** The sheet that asks how much cash the buyer will hand over. */
export const CashMethod = ({ reference, change, changeChange, totalPrice, saveCashMathod }: Props) => (
  <BottomSheet ref={reference} label="Troco pra quanto?">
    <ScrollView contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 20 }}>
      <View row justifyContent="space-between" mb="20px">
        <Text middle bold>
          {'Troco\npra Quanto?'}
        </Text>
        <Text middle bold right>{`Total\n${formatMoney(totalPrice)}`}</Text>
      </View>
      <MoneyInput
        accessibilityLabel="Troco para quanto?"
        placeholder="$ 0,00"
        placeholderTextColor={appTheme.dimGray}
        value={change}
        onChangeText={changeChange}
        onSubmitEditing={() => saveCashMathod(false)}
        style={styles.amount}
      />
      <GradientButton text="Confirmar" onPress={() => saveCashMathod(false)} />
      <Choice text="Não preciso de troco" onPress={() => saveCashMathod(true)} />
      <Choice text="Cancelar" onPress={() => reference.current?.close()} />
    </ScrollView>
  </BottomSheet>
);

/**
 * A choice styled as a text link, with a minimum height that keeps it easy to tap.
 */
const Choice = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity minHeight={44} mt="10px" justifyContent="center" onPress={onPress}>
    <Text bold center color={appTheme.electricBlue}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  amount: {
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray48,
    color: appTheme.black,
    fontFamily: appTheme.MontserratBold,
    fontSize: appTheme.max,
  },
});
