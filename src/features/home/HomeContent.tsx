/*
 * Lays out the home's widgets from top to bottom, with data from Home and from the store. The
 * user's flags switch the wallet, compounded medicines, club products and special categories on or
 * off. Everything down to the small tiles is drawn at once, and the rest waits inside `Below`.
 * Presses go back to Home through the callbacks; a widget that calls `setBusy(true)` makes Home
 * replace this whole tree with its loading view, so local state here is lost.
 */
import { memo, type ReactNode, startTransition, useEffect, useMemo, useState } from 'react';
import type { Animated } from 'react-native';
import { tracker } from '../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PurchasesActions } from '../../store/userMyPurchases';
import type { Banner, LatestOrder, MenuTile } from '../../types/home';
import { isOn } from '../../utils/amounts';
import { useNavigation } from '../../utils/useNavigation';
import { SubsidyInfo } from '../benefits/shared/SubsidyInfo';
import { HomeCarrouselItemsList } from '../products/shared/HomeCarrouselItemsList';
import { withFreeDelivery } from './freeDeliveryBanner';
import { MediumTiles, SmallTiles } from './MenuTiles';
import { ProductCarousels } from './ProductCarousels';
import { orderAgain } from './shared/openers';
import type { useHomeData } from './useHomeData';
import { Banners } from './widgets/Banners';
import { LastOrders } from './widgets/LastOrders';
import { ManipulatedMedicines } from './widgets/ManipulatedMedicines';
import { NewsCarosel } from './widgets/NewsCarosel';
import { SaluclubProducts } from './widgets/SaluclubProducts';
import { SpecialProductCategories } from './widgets/SpecialProductCategories';

/**
 * Derived from the hook's result, so a new field there becomes a property here; `isTopReady` is
 * left out because Home uses it up.
 */
type Props = Omit<ReturnType<typeof useHomeData>, 'isTopReady'> & {
  showCoupons: boolean;
  coupons_qtd: number | null;
  offsetSmallMenu: Animated.Value;
  offsetMediumMenu: Animated.Value;
  onPressBanner: (banner: Banner) => void;
  onPressTile: (tile: MenuTile) => void;
  /** Shows the home's loading view while something opens. */
  setBusy: (isBusy: boolean) => void;
};

/**
 * Its properties are a constant and Home's state setter, which stays the same function, so
 * redrawing the content doesn't redraw the wallet.
 */
const Wallet = memo(SubsidyInfo);

/** Draws the widgets below the visible part of the home only after that part, and without delaying a touch. */
function Below({ children }: { children: ReactNode }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    // A transition can be interrupted, so a touch during this heavy drawing is handled first.
    const goOn = () => startTransition(() => setDue(true));
    // The timeout is needed because a frame is painted only after its callbacks have run.
    const frame = requestAnimationFrame(() => setTimeout(goOn));
    // Drops the waiting frame if the home goes away before it comes.
    return () => cancelAnimationFrame(frame);
  }, []);
  // Until then the children exist only as elements: their components aren't mounted and their
  // effects don't run.
  return isDue && children;
}

/** The home's widgets. Each is drawn again only when its own data have changed. */
export const HomeContent = memo(function HomeContent({
  products,
  lastOrders,
  banners,
  onPressBanner,
  onPressTile,
  setBusy,
  ...props
}: Props) {
  const homeInfo = useAppSelector(state => state.app.homeInfo);
  const user = useAppSelector(state => state.user);
  // The cart is read field by field, because selecting the whole cart would redraw the home at
  // each change in it, such as an added product.
  const coupon = useAppSelector(state => state.cart.coupon);
  const exam_coupon = useAppSelector(state => state.cart.exam_coupon);
  const vaccine_coupon = useAppSelector(state => state.cart.vaccine_coupon);
  const appointment_coupon = useAppSelector(state => state.cart.appointment_coupon);
  const freeDeliveryMin = useAppSelector(state => state.cart.freeDeliveryMin);
  const freeDelivery = useAppSelector(state => state.cart.freeDelivery);
  // Reduced to a boolean inside the selector: going from one compounded item to two gives the same
  // result and causes no redraw.
  const hasCompounded = useAppSelector(state => state.cart.compoundedDeliveryTypeItems.length > 0);
  // Keeps the same array until the banners or one of the two delivery values changes, so other
  // redraws don't hand the carousel a new list.
  const allBanners = useMemo(
    () => withFreeDelivery(banners, { freeDeliveryMin, freeDelivery }),
    [banners, freeDeliveryMin, freeDelivery],
  );

  // Both medium rows share one offset and so slide in together; the small tiles have their own.
  return (
    <>
      {isOn(user.st_my_wallet) && <Wallet home setLoading={setBusy} />}
      <Banners banners={allBanners} onPress={onPressBanner} />
      <NewsCarosel
        homeInfo={homeInfo}
        coupons_qtd={props.coupons_qtd}
        showCoupons={props.showCoupons}
        coupon={coupon}
        exam_coupon={exam_coupon}
        vaccine_coupon={vaccine_coupon}
        appointment_coupon={appointment_coupon}
      />
      <OrdersToRepeat orders={lastOrders} />
      <SmallTiles section={homeInfo.body_1} onPress={onPressTile} offset={props.offsetSmallMenu} />
      <Below>
        <MediumTiles section={homeInfo.body_2} onPress={onPressTile} offset={props.offsetMediumMenu} />
        <MediumTiles
          section={homeInfo.body_3}
          onPress={onPressTile}
          offset={props.offsetMediumMenu}
          titleFirst
        />
        <ProductCarousels {...products} />
        {isOn(user.st_enable_manipulate) && <ManipulatedMedicines hasCompounded={hasCompounded} />}
        {isOn(user.st_saluclube) && <SaluclubProducts />}
        {isOn(user.st_special_products) && <SpecialProductCategories />}
      </Below>
    </>
  );
});

/**
 * Subscribes to no store data, so with `memo` it is drawn again when the `orders` array is a new
 * one.
 */
const OrdersToRepeat = memo(function OrdersToRepeat({ orders }: { orders: LatestOrder[] }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The press is tracked before the order opens, so it is recorded whatever happens next.
  const repeat = (order: LatestOrder) => {
    tracker('on_press_order_again', { request_id: order.request_id });
    orderAgain(navigation, order);
  };
  const openFinished = () => {
    // Stored before the navigation, so that the purchases screen finds the index already set when
    // it opens.
    dispatch(PurchasesActions.setIndex(1));
    navigation.navigate('Orders', { screen: 'UserMyPurchases' });
  };
  return (
    <HomeCarrouselItemsList
      items={orders}
      title="Peça novamente"
      onPressSeeMore={openFinished}
      renderItems={({ item }) => <LastOrders item={item} onPress={repeat} />}
    />
  );
});
