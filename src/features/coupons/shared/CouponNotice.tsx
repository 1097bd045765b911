/*
 * Shows a card for the coupon stored under one destination, and a detail window that opens when
 * the card is pressed. The coupon is read from the store through its slot, and a choice made in
 * the window is dispatched to that same slot, so the card follows it at once.
 */
import { useState } from 'react';
import { CouponIcon } from '../../../components/illustrations/CouponIcon';
import { useAppDispatch, useAppSelector } from '../../../store';
import type { CouponKind } from '../../../store/cartRules/couponChoice';
import { couponSlots } from '../../../store/couponSlots';
import type { AppNavigation } from '../../../types/navigation';
import { NewsCard } from '../../home/shared/NewsCard';
import { CouponDetailModal } from './CouponDetailModal';
import { firstGiftPictures, fullTitle } from './couponWording';

type Props = {
  /** Destination letter, such as "E" for exams; an unknown one means consultations. */
  type: string;
  navigation: Pick<AppNavigation, 'navigate'>;
};

/** Reminds the user of the coupon chosen for their next purchase. */
export function CouponNotice({ type, navigation }: Props) {
  const dispatch = useAppDispatch();
  // Reading and writing share this slot; the fallback differs from the coupon list, where an
  // unknown letter means products.
  const slot = couponSlots[type as CouponKind] ?? couponSlots.C;
  const coupon = useAppSelector(slot.chosen);
  const noStore = useAppSelector(state => state.promotionsSearch.noStore);
  const [isOpen, setOpen] = useState(false);
  // A refusal is stored as an object with `no_coupon`, so it passes the first test and needs its
  // own. The hooks stand above this return to run in the same order on every render.
  if (!coupon || coupon.no_coupon || noStore) return null;
  return (
    <>
      <NewsCard
        SVGComponent={CouponIcon}
        image={firstGiftPictures(coupon)[0]}
        title={fullTitle(coupon, 'Você tem um cupom de')}
        description={coupon.valid_until ? `Válido até ${coupon.valid_until}` : 'Compre agora!'}
        onPress={() => setOpen(true)}
      />
      <CouponDetailModal
        item={coupon}
        open={isOpen}
        close={() => setOpen(false)}
        active
        type={type}
        setCoupon={chosen => dispatch(slot.choose(chosen))}
        navigation={navigation}
      />
    </>
  );
}
