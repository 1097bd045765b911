/*
 * Chooses the banners that suit the current coupon and shows them in a carousel that wraps round.
 * The choice is made again only when the banners or the coupon's use change, and nothing is drawn
 * if none is left.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { appTheme } from '../../../components/theme';
import { useAppSelector } from '../../../store';
import type { Banner } from '../../../types/home';
import { BannerItem } from './BannerItem';
import { bannersToShow } from './bannerRules';

type Props = { banners?: Banner[]; onPress: (banner: Banner) => void };
/**
 * One shared array, because a `[]` written as the default would be new at each render and make
 * `useMemo` choose again each time.
 */
const none: Banner[] = [];

/** The endless row of banners. */
export const Banners = memo(function Banners({ banners = none, onPress }: Props) {
  const couponUse = useAppSelector(state => state.cart.coupon?.tp_use_coupon);
  const shown = useMemo(() => bannersToShow(banners, couponUse), [banners, couponUse]);
  if (!shown.length) return null;
  return (
    <Carousel
      endless
      items={shown}
      share={0.85}
      renderItem={(banner, isCopy) => (
        <View style={styles.card}>
          <BannerItem item={banner} isCopy={isCopy} onPress={onPress} />
        </View>
      )}
    />
  );
});

/**
 * The margins leave room for the shadow, which reaches 6 to the sides, 4 above and 8 below. The
 * radius equals that of the banner inside, so that no white corner shows.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 6,
    marginTop: 4,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: appTheme.white,
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.2)',
  },
});
