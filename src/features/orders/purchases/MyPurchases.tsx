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
  /** The orders of compounded medicines: their quotes open at once. */
  manipulated?: boolean;
  /** Compounded medicines can be brought to the delivery place. */
  hasCompounded?: boolean;
  /** The one of the screen that holds the list, also when a tab lies between. */
  navigation: AppNavigation;
};

export function MyPurchases({ type, manipulated = false, hasCompounded = false, navigation }: Props) {
  const { purchases, hasFailed, isLoading, refresh } = useMyPurchases(type, navigation);
  const open = useCallback(
    (order: Order) => {
      if (manipulated && hasStatus(order, OrderStatus.prescriptionInReview))
        openOrderRoute(navigation, 'CompoundedPartners', order);
      // Not pushed: a double tap would open it twice.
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
        // Cards are tall: three at a time keep up with a finger, and leave it time for taps.
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={5}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={() => void refresh()} />}
        ListEmptyComponent={<EmptyList icon="cart-arrow-down" message={emptyTexts[type]} />}
        ListFooterComponent={isLoading ? <ActivityIndicator accessibilityLabel="Carregando" /> : undefined}
        flex={1}
        bg={appTheme.background}
        // The floating button covers no card.
        contentContainerStyle={{ flexGrow: 1, gap: 12, padding: 12, paddingBottom: manipulated ? 90 : 20 }}
      />
      {manipulated && hasCompounded && (
        <AddCompoundedButton handleAddCart={() => navigation.navigate('CompoundedMedication')} />
      )}
    </>
  );
}
