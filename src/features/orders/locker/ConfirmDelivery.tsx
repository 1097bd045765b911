/*
 * Asks the locker question and, on a yes, records the order's next status, closes the question and
 * pushes the order's screen. The press goes through run, so a second tap during the first starts
 * nothing. The busy state joins that local run with the change under way for the same purchase,
 * and while it lasts the cancel button is not drawn.
 */
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { busyText, useUnderWay } from '../../../services/changes';
import type { LockerConfirmation } from '../../../types/lockers';
import type { Numeric } from '../../../types/values';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { addStatus } from '../shared/addStatus';
import { matterOf } from '../shared/changeOrder';

type Props = { lockerConfirm: LockerConfirmation; purchaseId: Numeric; close: () => void };

/** Asks whether the user is done at the locker, and then opens the order. */
export function ConfirmDelivery({ lockerConfirm, purchaseId, close }: Props) {
  const navigation = useNavigation();
  const [isRunning, run] = useOneAtATime();
  /** Keeps the buttons busy if the question is closed and opened again while the answer is being sent. */
  const phase = useUnderWay(matterOf(purchaseId));
  // isRunning is lost when the question unmounts, while phase is looked up by purchase and is
  // found again. Any phase but undefined counts as busy, even one for which busyText has no words.
  const isSending = isRunning || phase !== undefined;
  const status = lockerConfirm.next_order_status_id;

  const confirm = async () => {
    // Without a status the check stops at once and nothing is sent. With status '1' for purchase
    // 5117, addStatus('1', 5117) must give a truthy result first; otherwise the question stays
    // open for another try.
    if (status && !(await addStatus(status, purchaseId))) return;
    // Closing comes before the focus check, so the question goes away even for a user who has
    // moved on.
    close();
    // A user who has opened another screen meanwhile stays there.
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
            onPress={() => run(confirm)}
          />
        )}
        {!!busyText(phase) && <Text center>{busyText(phase)}</Text>}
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
