import { useCallback } from 'react';
import { ActivityIndicator, RefreshControl } from 'react-native';
import { EmptyList } from '../../../components/lists/EmptyList';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import type { PurchaseListType } from '../../../services/orders';
import type { AppNavigation } from '../../../types/navigation';
import { type Order, OrderStatus } from '../../../types/orders';
import { openOrderRoute } from '../openOrderRoute';
import { hasStatus } from '../status/statusRules';
import { AddCompoundedButton } from './AddCompoundedButton';
import { emptyTexts } from './purchaseRules';
import { UserMyPurchasesItem } from './UserMyPurchasesItem';
import { useMyPurchases } from './useMyPurchases';

type Props = {
  type: PurchaseListType;
  /** The list shows orders of compounded medicines, whose quotes open directly. */
  manipulated?: boolean;
  /** Compounded medicines can be delivered to the user's place. */
  hasCompounded?: boolean;
  /** The navigation of the screen that holds the list, not that of a tab within the screen. */
  navigation: AppNavigation;
};

export function MyPurchases({ type, manipulated = false, hasCompounded = false, navigation }: Props) {
  const { purchases, hasFailed, isLoading, refresh } = useMyPurchases(type, navigation);
  const open = useCallback(
    (order: Order) => {
      if (manipulated && hasStatus(order, OrderStatus.prescriptionInReview))
        openOrderRoute(navigation, 'CompoundedPartners', order);
      // Not `push`: with a double tap it would open the order twice.
      else navigation.navigate('UserDrugstorsStatus', { purchaseId: order.id });
    },
    [manipulated, navigation],
  );
  if (hasFailed) return <LoadFailed onRetry={refresh} />;
  if (!purchases) return <LoadingScreen />;
  return (
    <>
      <FlatList
        data={purchases}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <UserMyPurchasesItem purchase={item} onOpen={open} onRefresh={refresh} />}
        // Cards are tall: three per batch keep up with scrolling, and leave time for taps.
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={5}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={() => void refresh()} />}
        ListEmptyComponent={<EmptyList icon="cart-arrow-down" message={emptyTexts[type]} />}
        ListFooterComponent={isLoading ? <ActivityIndicator accessibilityLabel="Carregando" /> : undefined}
        flex={1}
        bg={appTheme.background}
        // Leaves room below the last card for the floating button.
        contentContainerStyle={{ flexGrow: 1, gap: 12, padding: 12, paddingBottom: manipulated ? 90 : 20 }}
      />
      {manipulated && hasCompounded && (
        <AddCompoundedButton handleAddCart={() => navigation.navigate('CompoundedMedication')} />
      )}
    </>
  );
}
