import { useMemo } from 'react';
import { View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { useNavigation } from '../../../utils/useNavigation';
import { NewsCard } from '../NewsCard';
import { listNotices, type NewsNotice, type Notice, type NoticeSources } from './notices';

// The notice of a coupon in the cart has no card yet; an empty slide would look broken.
const hasCard = (notice: Notice): notice is NewsNotice => 'Picture' in notice;

/** The notices that need the user's attention, side by side. */
export function NewsCarosel({
  homeInfo,
  coupons_qtd,
  showCoupons,
  coupon,
  exam_coupon,
  vaccine_coupon,
  appointment_coupon,
}: NoticeSources) {
  const navigation = useNavigation();
  const notices = useMemo(
    () =>
      listNotices({
        homeInfo,
        coupons_qtd,
        showCoupons,
        coupon,
        exam_coupon,
        vaccine_coupon,
        appointment_coupon,
      }).filter(hasCard),
    [homeInfo, coupons_qtd, showCoupons, coupon, exam_coupon, vaccine_coupon, appointment_coupon],
  );
  if (!notices.length) return null;
  return (
    <Carousel
      items={notices}
      share={notices.length > 1 ? 0.85 : 0.925}
      renderItem={({ Picture, title, description, route, params }) => (
        <View style={{ paddingRight: notices.length > 1 ? 10 : 0 }}>
          <NewsCard
            SVGComponent={Picture}
            title={title}
            description={description}
            onPress={() => navigation.navigate(route, params)}
          />
        </View>
      )}
    />
  );
}
