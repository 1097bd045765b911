import { useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity } from '../../../components/uiKit';
import { useAppDispatch } from '../../../store';
import type { CouponKind } from '../../../store/cartRules/couponChoice';
import { couponSlots } from '../../../store/couponSlots';
import type { Coupon } from '../../../types/coupons';
import type { AppNavigation } from '../../../types/navigation';
import { CouponCard, couponCard } from './CouponCard';
import { CouponDetailModal } from './CouponDetailModal';
import { useCouponList } from './useCouponList';

type Props = {
  /** Lists the active coupons; without it, the used and expired ones. */
  actives?: boolean | number;
  /** Lists only coupons with this destination letter, such as "E" for exams; all coupons without it. */
  type?: string;
  /** A tap chooses the coupon for the purchase in place of opening its page. */
  onCart?: boolean | number;
  /** Called after every choice in a purchase. */
  select?: () => void;
  /** Needed to open a coupon's page. */
  navigation?: Pick<AppNavigation, 'navigate'>;
  /** Leaves out the coupons for gifts, which compounded medicines don't get. */
  isCompounded?: boolean;
};

/** Where the coupon with this destination letter is stored; an unknown letter means products. */
const slotOf = (letter?: string) => couponSlots[letter as CouponKind] ?? couponSlots.V;

export function CouponList({ actives, type, onCart, select, navigation, isCompounded = false }: Props) {
  const dispatch = useAppDispatch();
  const { coupons, isLoading, isRefreshing, refresh } = useCouponList({ actives, type, isCompounded });
  const [shown, setShown] = useState<Coupon>();
  const [isOpen, setOpen] = useState(false);

  if (isLoading) return <LoadingScreen />;
  if (!coupons) {
    return (
      <View style={[styles.page, styles.list]}>
        <LoadFailed onRetry={refresh} />
      </View>
    );
  }

  const choose = (coupon: Coupon) => {
    const slot = slotOf(coupon.no_coupon ? type : coupon.coupon_destination);
    dispatch(slot.choose({ ...coupon, isUsersChoice: true }));
    select?.();
  };
  const open = (coupon: Coupon) => {
    setShown(coupon);
    setOpen(true);
  };
  return (
    <View style={styles.page}>
      <FlatList
        data={coupons}
        keyExtractor={({ coupon_hash, id }) => String(coupon_hash ?? id)}
        renderItem={({ item }) => (
          <CouponCard item={item} active={actives} onPress={() => (onCart ? choose(item) : open(item))} />
        )}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        ListEmptyComponent={
          <Text bold big center color={appTheme.grey60} style={styles.empty}>
            {actives ? 'Não há cupons disponíveis para uso' : 'Não há cupons indisponíveis'}
          </Text>
        }
        ListFooterComponent={
          onCart ? (
            <TouchableOpacity
              onPress={() => choose({ no_coupon: true })}
              style={[couponCard.card, couponCard.row]}
            >
              <Text bold flex={1}>
                Não quero usar agora
              </Text>
              <ArrowButton />
            </TouchableOpacity>
          ) : undefined
        }
        contentContainerStyle={styles.list}
      />
      {navigation && (
        <CouponDetailModal
          item={shown}
          open={isOpen}
          close={() => setOpen(false)}
          active={actives}
          type={shown?.coupon_destination}
          setCoupon={choose}
          navigation={navigation}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  /** Space for a button that floats over the end of the list. */
  list: { paddingBottom: 90 },
  empty: { marginTop: 60, marginHorizontal: 20 },
});
