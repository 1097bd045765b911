/*
 * Shows the user's orders in two tabs, and a success message when the screen is opened with the
 * result of a repeated purchase. The lists and the message are independent: the tabs load by type,
 * while `RepeatedPurchase` just watches the route's parameters.
 */
import { useEffect, useState } from 'react';
import { AppHeader } from '../../components/headers/AppHeader';
import { SaluviaTabs } from '../../components/headers/SaluviaTabs';
import { Soon } from '../../components/pages/Soon';
import { View } from '../../components/uiKit';
import type { PurchaseListType } from '../../services/orders';
import { DUPLICATE } from '../../types/checkout';
import type { ScreenProps } from '../../types/navigation';
import { useNavigation } from '../../utils/useNavigation';
import { PurchaseSuccess } from './PurchaseSuccess';
import { MyPurchases } from './purchases/MyPurchases';

const Tab = ({ type }: { type: PurchaseListType }) => {
  const navigation = useNavigation();
  // Rows should navigate from the navigator around the tabs; where there is no parent, the own
  // navigation is used.
  return <MyPurchases type={type} navigation={navigation.getParent() ?? navigation} />;
};

/**
 * Defined outside the component so that `Page` stays the same component type. Created during
 * rendering, it would be a new type each time, and React would remount the lists.
 */
const tabs = [
  { key: 'inProgress', title: 'Em andamento', Page: () => <Tab type="A" /> },
  { key: 'done', title: 'Finalizados', Page: () => <Tab type="F" /> },
];

/** All orders of the user. */
export const UserMyPurchases = ({ route }: ScreenProps<'UserMyPurchases'>) => (
  <View flex={1}>
    <AppHeader back customText="Pedidos" profileImage />
    <Soon>
      {() => (
        <>
          <SaluviaTabs routes={tabs} />
          <RepeatedPurchase {...route.params} />
        </>
      )}
    </Soon>
  </View>
);

type Purchase = NonNullable<ScreenProps<'UserMyPurchases'>['route']['params']>;

function RepeatedPurchase({ purchaseId, total, economy }: Purchase) {
  const [bought, setBought] = useState<{ total: number; economy?: number }>();
  useEffect(() => {
    // Opening the list from a notice on the home passes an order's id and no total, so nothing is
    // shown then.
    if (purchaseId !== DUPLICATE || !total) return;
    setBought({ total, economy });
  }, [purchaseId, total, economy]);
  // `bought` is a copy, so the message stays mounted even if the parameters change to those of
  // another order.
  return bought ? <PurchaseSuccess {...bought} /> : null;
}
