/*
 * Draws a round lock button whose colour, label and action follow from two flags, otherLocker and
 * bluetooth. With otherLocker a press leads to the instructions for the purchase; otherwise it
 * calls unlock. With neither flag the button is disabled and a hint asks the user to turn on
 * Bluetooth and come closer. The component keeps no state: open and loading come from the parent
 * and change the icon and what is announced.
 */
import { ActivityIndicator } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { DELIVERY, type LockerDeliveryType, PRESCRIPTION, REVERSE } from '../../../types/lockers';
import type { Numeric } from '../../../types/values';
import { useNavigation } from '../../../utils/useNavigation';
import { openOrderRoute } from '../openOrderRoute';

type Props = {
  purchaseId: Numeric;
  deliveryType: LockerDeliveryType;
  /** Where the locker stands, or which door it is. */
  text?: string;
  /** The locker belongs to another operator, and opens with a code. */
  otherLocker?: boolean;
  // The rest is about Bluetooth lockers, which nothing finds or opens yet.
  /** A Bluetooth locker is near. */
  bluetooth?: boolean;
  open?: boolean;
  loading?: boolean;
  unlock?: () => void;
};

/**
 * The Record type makes the compiler ask for a label whenever a delivery type is added.
 */
const labels: Record<LockerDeliveryType, string> = {
  [DELIVERY]: 'Retirar pedido',
  [PRESCRIPTION]: 'Depositar receita',
  [REVERSE]: 'Depositar itens',
};

/** A button that opens the locker, or the instructions for it. */
export function Locker({
  purchaseId,
  deliveryType,
  text,
  otherLocker = false,
  bluetooth = false,
  open = false,
  loading = false,
  unlock,
}: Props) {
  const navigation = useNavigation();
  // In both cases the user puts something into the locker instead of taking it out, which here
  // changes only the colour.
  const isDeposit = deliveryType === PRESCRIPTION || deliveryType === REVERSE;
  const operatorColor = isDeposit ? appTheme.caribbeanGreen : appTheme.clickRetireBlue;
  // Bluetooth comes first for the colour, but otherLocker comes first for the label and the press.
  // With both set, the button is pink and still opens the instructions.
  const color = bluetooth ? appTheme.deep_pink : otherLocker ? operatorColor : appTheme.gray83;
  const isInert = !bluetooth && !otherLocker;
  // OrderLocker builds the type from order data, so at run time it can be a value outside the
  // table, such as 'null_info'. The label is then empty, no text is drawn, and screen readers get
  // 'Abrir locker'.
  const label = otherLocker ? (labels[deliveryType] ?? '') : 'ABRIR';
  // openOrderRoute is used because the button may be shown in the home's stack, from which the
  // screen has to open in the orders' tab. unlock is optional, and is reached only with bluetooth,
  // as the button is disabled without either flag.
  const onPress = otherLocker
    ? () => openOrderRoute(navigation, 'LockerInstructions', { purchaseId, deliveryType })
    : unlock;
  return (
    <View alignItems="center" gap={10} p={20}>
      {!!text && <Text center>{text}</Text>}
      <View row alignItems="center" justifyContent="center" gap={16}>
        <TouchableOpacity
          alignItems="center"
          gap={6}
          onPress={onPress}
          disabled={isInert}
          accessibilityLabel={label || 'Abrir locker'}
          accessibilityState={{ disabled: isInert, busy: loading }}
        >
          <View
            size={80}
            borderRadius={40}
            alignItems="center"
            justifyContent="center"
            bg={color}
            elevation={bluetooth ? 5 : 0}
          >
            {loading ? (
              <ActivityIndicator size="large" color={appTheme.white} accessibilityLabel="Carregando" />
            ) : (
              <Icon
                family="MaterialCommunityIcons"
                name={open ? 'lock-open-variant' : 'lock'}
                size={40}
                color={appTheme.white}
              />
            )}
          </View>
          {!!label && (
            <Text bold center color={color}>
              {label}
            </Text>
          )}
        </TouchableOpacity>
        {isInert && (
          <Text flexShrink={1} mediumTiny>
            Ligue seu bluetooth e sua localização e aproxime-se do locker
          </Text>
        )}
      </View>
    </View>
  );
}
