import { useState } from 'react';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import type { LockerConfirmation } from '../../../types/lockers';
import type { Numeric } from '../../../types/values';
import { useNavigation } from '../../../utils/useNavigation';
import { addStatus } from '../shared/addStatus';

type Props = { lockerConfirm: LockerConfirmation; purchaseId: Numeric; close: () => void };

/** Whether the order is now in that status. The user was told when it isn't. */
async function isRecorded(status: Numeric, purchaseId: Numeric): Promise<boolean> {
  try {
    return await addStatus(status, purchaseId);
  } catch (cause) {
    reportError('Erro ao atualizar status do pedido', cause);
    showAlert('Saluvia', 'Ocorreu um erro ao realizar esta operação. Tente novamente.');
    return false;
  }
}

/** Asks whether the user is done at the locker, and shows what has become of the order. */
export function ConfirmDelivery({ lockerConfirm, purchaseId, close }: Props) {
  const navigation = useNavigation();
  const [isSending, setSending] = useState(false);
  const status = lockerConfirm.next_order_status_id;

  const confirm = async () => {
    if (isSending) return;
    setSending(true);
    if (status && !(await isRecorded(status, purchaseId))) return setSending(false);
    close();
    // Nobody is led away from a screen opened meanwhile.
    if (navigation.isFocused()) navigation.push('UserDrugstorsStatus', { purchaseId, isLockerDone: true });
  };

  return (
    <View gap={10} pb="20px">
      <View bg={appTheme.third} p={20}>
        <Text bold center color={appTheme.black} accessibilityRole="header">
          {lockerConfirm.locker_confirm_desc}
        </Text>
      </View>
      <View px="20px" gap={10}>
        {!!lockerConfirm.locker_confirm_button && (
          <BtnGradientDefault
            btnLabel={lockerConfirm.locker_confirm_button}
            btnRadius={baseStyles.radius_10}
            isLoading={isSending}
            isLoadingColor={appTheme.white}
            onPress={confirm}
          />
        )}
        {!isSending && (
          <TouchableOpacity onPress={close} p={10} minHeight={44}>
            <Text bold center color={appTheme.grey60}>
              {lockerConfirm.locker_cancel_button}
            </Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}
