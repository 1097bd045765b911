/*
 * Gathers notices from the props and the store and shows them in a carousel, or nothing if there
 * are none. Each notice is either a coupon, which has its own component, or a card that leads to a
 * route. The presence of the `coupon` key decides between them, both when filtering and when
 * drawing.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { useAppSelector } from '../../../store';
import { useNavigation } from '../../../utils/useNavigation';
import { CouponNotice } from '../../coupons/shared/CouponNotice';
import { NewsCard } from '../shared/NewsCard';
import { listNotices, type NoticeSources } from './notices';

/** The notices that need the user's attention, side by side. */
export const NewsCarosel = memo(function NewsCarosel({
  homeInfo,
  coupons_qtd,
  showCoupons,
  coupon,
  exam_coupon,
  vaccine_coupon,
  appointment_coupon,
}: NoticeSources) {
  // The props are taken apart above so that each can be a dependency of `useMemo`; a props object
  // would be new at each render. A new source has to be added to the call and to the dependencies,
  // or the list would stay outdated.
  const navigation = useNavigation();
  const noStore = useAppSelector(state => state.promotionsSearch.noStore);
  const newer = useAppSelector(state => state.app.notices);
  const notices = useMemo(
    () =>
      listNotices({
        homeInfo,
        newer,
        coupons_qtd,
        showCoupons,
        coupon,
        exam_coupon,
        vaccine_coupon,
        appointment_coupon,
        // Leaves out coupons if no store delivers to the place: they have no card then, so the slide would be empty.
      }).filter(notice => !('coupon' in notice && noStore)),
    [
      noStore,
      homeInfo,
      newer,
      coupons_qtd,
      showCoupons,
      coupon,
      exam_coupon,
      vaccine_coupon,
      appointment_coupon,
    ],
  );
  // Counted after filtering. If one of two notices is a coupon and there is no store, one is left:
  // it takes 0.925 of the width and has no gap, whereas two would take 0.85 each with a gap of 10.
  if (!notices.length) return null;
  return (
    <Carousel
      items={notices}
      share={notices.length > 1 ? 0.85 : 0.925}
      renderItem={notice => (
        <View style={{ paddingRight: notices.length > 1 ? 10 : 0 }}>
          {'coupon' in notice ? (
            <CouponNotice type={notice.coupon} navigation={navigation} />
          ) : (
            <NewsCard
              SVGComponent={notice.Picture}
              title={notice.title}
              description={notice.description}
              onPress={() => navigation.navigate(notice.route, notice.params)}
            />
          )}
        </View>
      )}
    />
  );
});
