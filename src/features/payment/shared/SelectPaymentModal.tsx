import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { Text, View } from '../../../components/uiKit';

type Props = {
  /** The owner sets it to false in `onClose`. */
  open: boolean;
  paymentMethods: { name: string; onPress: () => void }[];
  /** Share of the window's height, such as "40%". */
  size?: string;
  closeOnPressMask?: boolean;
  closeOnPressBack?: boolean;
  closeOnDragDown?: boolean;
  dragFromTopOnly?: boolean;
  onClose?: () => void;
};

/** Minimum height of the sheet: enough for the question and two answers in a low window. */
const MIN_HEIGHT = 260;

/** Asks how the delivery fee is to be paid. */
export function SelectPaymentModal({
  open,
  paymentMethods,
  size = '50%',
  closeOnPressMask = false,
  closeOnPressBack = false,
  closeOnDragDown = false,
  dragFromTopOnly = false,
  onClose,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { height } = useWindowDimensions();
  useEffect(() => {
    if (open) sheet.current?.open();
    else sheet.current?.close();
  }, [open]);
  return (
    <BottomSheet
      ref={sheet}
      label="Forma de pagamento da taxa de entrega"
      height={Math.max((height * Number.parseInt(size, 10)) / 100, MIN_HEIGHT)}
      closeOnPressMask={closeOnPressMask}
      closeOnPressBack={closeOnPressBack}
      closeOnDragDown={closeOnDragDown}
      dragFromTopOnly={dragFromTopOnly}
      onClose={onClose}
    >
      <View flex={1} p="20px" alignItems="center" justifyContent="center">
        <Text bold center>
          Selecione a forma de pagamento da taxa de entrega desejada:
        </Text>
        {paymentMethods.map(({ name, onPress }) => (
          <UnderlineBtn key={name} btnLabel={name} onPress={onPress} />
        ))}
      </View>
    </BottomSheet>
  );
}
