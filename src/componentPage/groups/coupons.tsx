/*
 * Shows coupons as notices, as a list in a dialog and as single cards. On mounting, the page puts
 * a coupon into each of two slots of the app's store, which the notices are there to show, and
 * makes sure that a user id is stored for the list. The text above the opener follows the V slot,
 * so a choice that reaches the slot can be read there once the dialog has closed.
 */
import { useEffect, useState } from 'react';
import { SafeAreaModal } from '../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../components/headers/AppHeader';
import { PageDots } from '../../components/lists/PageDots';
import { Text } from '../../components/uiKit';
import { CouponCard } from '../../features/coupons/shared/CouponCard';
import { CouponList } from '../../features/coupons/shared/CouponList';
import { CouponNotice } from '../../features/coupons/shared/CouponNotice';
import { getItem, setItem } from '../../platform/keyValueStore';
import { useAppDispatch, useAppSelector } from '../../store';
import { couponSlots } from '../../store/couponSlots';
import type { Coupon } from '../../types/coupons';
import { settings } from '../../utils/settings';
import { useNavigation } from '../../utils/useNavigation';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * The order counts: the first two are used again by index further down. The types serve as keys of
 * the cards, so each may occur only once. Amounts appear both as numbers and as texts, as in 80
 * and '60.00'.
 */
const coupons: Coupon[] = [
  { coupon_type: 'V', coupon_value: 150.5, min_price: 80, valid_until: '31/12/2030' },
  { coupon_type: 'P', coupon_value: '12.50', coupon_destination: 'C' },
  { coupon_type: 'E', min_price: '60.00' },
  { coupon_type: 'S', coupon_destination: 'E' },
  { coupon_type: 'B', coupon_destination: 'V' },
];

/**
 * Has no `coupon_hash`, by which the page tells it from a coupon picked in the list. The first
 * product has two pictures and the second only one.
 */
const gift: Coupon = {
  coupon_type: 'B',
  tp_use_coupon: 'A',
  min_price: '100.00',
  valid_until: '31/12/2030',
  rules: ['Válido para [b]uma compra[b].'],
  brindes: {
    prod: [
      {
        ia: 1030,
        quantity: 1,
        nm: 'Escova',
        img_url: ['1030', '1010'].map(name => `${settings.IMAGE_HOST}/products/${name}.png`),
      },
      { ia: 1040, quantity: 2, nm: 'Creme', img_url: [`${settings.IMAGE_HOST}/products/1040.png`] },
    ],
  },
};

export default function Coupons() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Read in this order for the text below: a refusal shows 'nenhum cupom', a coupon with a hash
  // shows the hash, and anything else counts as the gift, including the empty slot before the
  // effect has run.
  const held = useAppSelector(couponSlots.V.chosen);
  const [isOpen, setOpen] = useState(false);
  // The id is read and written asynchronously, and the two dispatches don't wait for it. Nothing
  // is undone on leaving, so the id and the chosen coupons remain.
  useEffect(() => {
    // The lists load the coupons of the signed-in user: without one, take a user who has some.
    getItem('@Saluvia: user_id').then(id => (id ? undefined : setItem('@Saluvia: user_id', '101')));
    // The slot's letter is not the coupon's type: V receives a coupon of type B here, and C one of
    // type P.
    dispatch(couponSlots.V.choose(gift));
    dispatch(couponSlots.C.choose(coupons[1]));
  }, [dispatch]);
  // The used and the expired card are copies of the first two coupons with one field changed, and
  // neither is given `active`.
  return (
    <Samples>
      <Sample name="CouponNotice: a gift, a percentage for consultations">
        <CouponNotice type="V" navigation={navigation} />
        <CouponNotice type="C" navigation={navigation} />
      </Sample>
      <Sample name="CouponList: as the cart shows it">
        <Text>{`No carrinho: ${held?.no_coupon ? 'nenhum cupom' : (held?.coupon_hash ?? 'o brinde acima')}`}</Text>
        <Opener name="Open" onPress={() => setOpen(true)} />
        <SafeAreaModal
          visible={isOpen}
          animationType="slide"
          onRequestClose={() => setOpen(false)}
          accessibilityLabel="Cupons"
        >
          <AppHeader modal back leftFunc={() => setOpen(false)} customText="CUPONS" customTextCenter />
          <CouponList actives type="V" onCart select={() => setOpen(false)} />
        </SafeAreaModal>
      </Sample>
      <Sample name="CouponCard: active, used, expired">
        {coupons.map(coupon => (
          <CouponCard key={coupon.coupon_type} item={coupon} active />
        ))}
        <CouponCard item={{ ...coupons[0], usage_coupon: '03/02/2026' }} />
        <CouponCard item={{ ...coupons[1], valid_until: '31/12/2025' }} />
      </Sample>
      <Sample name="PageDots">
        <PageDots count={3} active={1} />
      </Sample>
    </Samples>
  );
}
