/*
 * Lists the possible numbers of instalments in a dialog and reports the one that is pressed. The
 * dialog owns its open state; the parent gets an opener after the first render and uses it to show
 * the dialog. The rows come from installmentsDTO, calculated anew on each render from the total,
 * the minimum value and the interest rates. Choosing a row also closes the dialog.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { InstallmentRate } from '../../../types/store';
import { formatMoney } from '../../../utils/formatMoney';
import { type InstallmentOption, installmentsDTO } from './installments';

/**
 * Lets a parent control the dialog without holding its open state.
 */
export type DialogOpener = { open: () => void; close: () => void };

type Props = {
  /** The full amount, without interest. */
  total?: number;
  minInstallmentValue?: number;
  interestRate?: InstallmentRate[];
  /** Called once with the functions that open and close the dialog. */
  open?: (opener: DialogOpener) => void;
  onPressItem?: (option: InstallmentOption) => void;
  /**
   * Runs on every close, also after a choice and when the parent closes the dialog through the
   * opener.
   */
  onClose?: () => void;
};

/** Asks in how many instalments to pay. */
export function InstallmentsModal({
  total = 0,
  minInstallmentValue = 5,
  interestRate,
  open,
  onPressItem,
  onClose,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  // An effect event may call open without being a dependency, so the effect runs at mount and not
  // whenever the parent passes a new function. Until then the parent has no opener and must allow
  // for that.
  const handOver = useEffectEvent(() => open?.({ open: () => setOpen(true), close }));
  useEffect(() => handOver(), []);

  return (
    <TitledFadeModal open={isOpen} header title="Em quantas vezes?" onClose={close} style={{ flex: 0 }}>
      {installmentsDTO(interestRate, total, minInstallmentValue).map((installment, place) => (
        <View key={installment.installmentsQuantity} style={place > 0 && styles.line}>
          <InstallmentRow
            installment={installment}
            onPress={() => {
              // The choice is reported before the dialog closes, so onPressItem runs ahead of
              // onClose.
              onPressItem?.(installment);
              close();
            }}
          />
        </View>
      ))}
    </TitledFadeModal>
  );
}

type RowProps = { installment: InstallmentOption; onPress: () => void };

export function InstallmentRow({
  installment: { installmentsQuantity: count, value, interestRate },
  onPress,
}: RowProps) {
  // A rate of 0 counts as no interest, like a missing one. The amount below the label is the sum
  // of all instalments: 3 at 40 give 120.
  const color = interestRate ? appTheme.grey20 : appTheme.third;
  return (
    <TouchableOpacity row minHeight={56} alignItems="center" gap={8} onPress={onPress}>
      <Text flex={1}>
        <Text bold>{`${count}x `}</Text>
        {formatMoney(value)}
      </Text>
      <View>
        <Text mediumTiny right color={color}>
          {interestRate ? 'Com juros' : 'Sem juros'}
        </Text>
        <Text mediumTiny right color={color}>
          {formatMoney(value * count)}
        </Text>
      </View>
      <ArrowButton size={12} color={appTheme.blue} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderColor: appTheme.gainsboro },
});
