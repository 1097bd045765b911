import { useEffect, useState } from 'react';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { type Order, OrderStatus } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { hasStatus } from '../status/statusRules';
import { Locker } from './Locker';
import { LockerTutorial } from './LockerTutorial';

/** Whether a paper prescription must be left in the locker. */
const needsDeposit = (order: Order) =>
  hasStatus(order, OrderStatus.confirmed, OrderStatus.awaitsDeposit) &&
  isOn(order.st_prescription) &&
  Boolean(order.st_show_locker);

/** An order's locker. If a prescription must be left there, the tutorial opens each time the order is loaded. */
export function OrderLocker({ order }: { order: Order }) {
  const [isTutorialOpen, setTutorialOpen] = useState(false);
  const hasTutorial = needsDeposit(order);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new order is one that was read again
  useEffect(() => {
    if (hasTutorial) setTutorialOpen(true);
  }, [order, hasTutorial]);

  const hasLocker = isOn(order.st_show_locker);
  const otherLocker = isOn(order.st_other_lockers);
  return (
    <>
      {hasLocker && (
        <Locker
          purchaseId={order.id}
          deliveryType={`${order.locker_delivery_info}_info`}
          text={order.locker_desc}
          otherLocker={otherLocker}
        />
      )}
      {hasTutorial && (
        <TouchableOpacity alignSelf="flex-end" m={10} onPress={() => setTutorialOpen(true)}>
          <Text bold color={appTheme.electricBlue}>
            Dúvidas? Ver tutorial
          </Text>
        </TouchableOpacity>
      )}
      {hasLocker && <View height={6} bg={appTheme.gray97} mb="10px" />}
      <LockerTutorial isOpen={isTutorialOpen} skip={() => setTutorialOpen(false)} otherLocker={otherLocker} />
    </>
  );
}
