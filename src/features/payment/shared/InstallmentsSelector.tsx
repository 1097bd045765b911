import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ArrowButtonHandler, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as Cart } from '../../../store/cart';
import type { InstallmentRate } from '../../../types/store';
import { formatMoney } from '../../../utils/formatMoney';
import { type DialogOpener, InstallmentsModal } from './InstallmentsModal';
import { installmentsDTO } from './installments';

type Props = {
  /** The amount without interest, from which the options are calculated. */
  value: number;
  /** The amount with the interest of the chosen option; the row shows it divided by the number of instalments. */
  valueForShow: number;
  minInstallmentValue?: number;
  interestRate?: InstallmentRate[];
  /** Called with the functions that open and close the dialog with the options. */
  open?: (opener: DialogOpener) => void;
  onClose?: () => void;
  /** One of these three is set for a booking, whose choice is stored separately; without them it is the cart's. */
  onAppointment?: boolean;
  onExam?: boolean;
  onVaccine?: boolean;
  /** Set for an order that was placed earlier: its number of instalments, and a function that changes it. */
  ofOrder?: { count: number; choose: (count: number) => void };
};

const checkouts = {
  cart: ['installments', Cart.setInstallments, Cart.setInterestRate],
  appointment: ['appointment_installments', Cart.setAppointmentInstallments, Cart.setAppointmentInterestRate],
  exam: ['exam_installments', Cart.setExamInstallments, Cart.setExamInterestRate],
  vaccine: ['vaccine_installments', Cart.setVaccineInstallments, Cart.setVaccineInterestRate],
} as const;

/** Selects the number of instalments for a payment by card. */
export function InstallmentsSelector({
  value,
  valueForShow,
  minInstallmentValue,
  interestRate,
  open,
  onClose,
  onAppointment,
  onExam,
  onVaccine,
  ofOrder,
}: Props) {
  const checkout = onAppointment ? 'appointment' : onExam ? 'exam' : onVaccine ? 'vaccine' : 'cart';
  const [field, setCount, setRate] = checkouts[checkout];
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.cart[field]);
  const count = ofOrder ? ofOrder.count : stored;
  const dialog = useRef<DialogOpener>(null);
  const hasChoice = installmentsDTO(interestRate, value, minInstallmentValue).length > 1 || count !== 1;
  return (
    <View mt="10px">
      <Text mb="6px">Parcelas</Text>
      <TouchableOpacity row style={styles.row} onPress={() => dialog.current?.open()}>
        <Text flex={1}>
          {count && count !== 1 ? `${count}x ${formatMoney(valueForShow / count)}` : 'Pagamento à vista'}
        </Text>
        {hasChoice && <ArrowButtonHandler down size={14} />}
      </TouchableOpacity>
      <InstallmentsModal
        total={value}
        minInstallmentValue={minInstallmentValue}
        interestRate={interestRate}
        open={opener => {
          dialog.current = opener;
          open?.(opener);
        }}
        onClose={onClose}
        onPressItem={option => {
          if (ofOrder) return ofOrder.choose(option.installmentsQuantity);
          dispatch(setCount(option.installmentsQuantity));
          dispatch(setRate(option.interestRate));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: appTheme.gray83,
    alignItems: 'center',
  },
});
