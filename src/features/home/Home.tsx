/*
 * Puts the home together from hooks that each own one concern, and decides whether to show the
 * page, a loading view or the failure view. The hooks feed one another: dialogs give `announce` to
 * the build, and the built home and `loadCoupons` go to the data hook. The page appears when its
 * top is ready and nothing is being opened. Leaving that state removes the whole page, scroll view
 * included, and a later return mounts a new one.
 */
import { useEffect, useState } from 'react';
import { Animated, RefreshControl, StyleSheet, View } from 'react-native';
import { useStatusBarHeight } from '../../components/headers/useStatusBarHeight';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { UnseenTitle } from '../../components/texts/unseen';
import { appTheme } from '../../components/theme';
import { useUnderWay } from '../../services/changes';
import { useAppSelector } from '../../store';
import type { ScreenProps } from '../../types/navigation';
import { isOn } from '../../utils/amounts';
import { lazily } from '../../utils/lazily';
import { whenIdle } from '../../utils/whenIdle';
import { WppButton } from '../account/shared/WppButton';
import { MyBottomCart } from '../cart/shared/MyBottomCart';
import {
  AnimatedSearchHeader,
  HEADER_COMPANY_LOGO_HEIGHT,
  useHeaderRoom,
} from '../products/shared/AnimatedSearchHeader';
import { useFeedActions } from './actions/useFeedActions';
import { HomeContent } from './HomeContent';
import { NoInternet } from './NoInternet';
import { COMPOUNDED, navigateToItemsList } from './shared/openers';
import { useTileActions } from './tiles/useTileActions';
import { useCoupons } from './useCoupons';
import { useHomeBuild } from './useHomeBuild';
import { useHomeData } from './useHomeData';
import { useHomeDialogs } from './useHomeDialogs';
import { useHomeFocus } from './useHomeFocus';
import { useHomeStart } from './useHomeStart';
import { useSlideIn } from './useSlideIn';

/**
 * Imported on demand: the module isn't needed until there is a dialog to show.
 */
const HomeDialogs = lazily(async () => (await import('./HomeDialogs')).HomeDialogs);

export function Home({ navigation, onShown }: ScreenProps<'Home'> & { onShown?: () => void }) {
  // Shared by the feed actions and the widgets, which set it while they open something.
  const [isBusy, setBusy] = useState(false);
  const { navigateFeed } = useFeedActions(setBusy);
  const { navigateToScreen } = useTileActions();
  const { dialog, announce, close } = useHomeDialogs();
  const { built, isFailed, retry } = useHomeBuild(announce);
  // The loader is split off here because the data and focus hooks call it, while the remaining
  // fields go to the content as properties.
  const { loadCoupons, ...coupons } = useCoupons();
  const { isTopReady, ...data } = useHomeData(built, loadCoupons);
  const isOpening = useUnderWay(COMPOUNDED) !== undefined;
  // All three must agree: a page with its data ready still gives way to the loading view while a
  // banner or an order is opening.
  const isShown = isTopReady && !isBusy && !isOpening;
  const offsets = useSlideIn(isShown);
  useHomeStart(navigateFeed);
  useHomeFocus(loadCoupons);

  // Waits for an idle moment so that the caller's work doesn't compete with the first drawing. It
  // runs again whenever the page comes back after a loading view.
  useEffect(() => {
    if (isShown && onShown) whenIdle(onShown);
  }, [isShown, onShown]);

  // Created once through the state initializer, since the header and the scroll event must share
  // the same value across renders.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  // A new page starts at the top without a scroll event.
  useEffect(() => {
    // If the user had scrolled to 300 before the loading view, the value would still be 300 over a
    // new page that stands at 0, and the header would be drawn as if scrolled.
    if (isShown) scrollOffset.setValue(0);
  }, [isShown, scrollOffset]);
  const hasLogo = useAppSelector(state => isOn(state.user.st_show_logo_in_app));
  const isOfCompany = useAppSelector(state => isOn(state.user.ic));
  const whatsappNumber = useAppSelector(state => state.app.homeInfo.extras?.whatsapp_number);

  // The sum is a starting height, for example 133 + 24 = 157 with a status bar of 24 and no logo;
  // the header then reports its own height through `noteHeaderHeight`. The content's top padding
  // uses the result, so it starts below the header.
  const [headerHeight, noteHeaderHeight] = useHeaderRoom(
    133 + useStatusBarHeight() + (hasLogo ? HEADER_COMPANY_LOGO_HEIGHT : 0),
  );

  const draw = () => {
    // Tested before the loading view, because after a failure the page may not be ready and would
    // otherwise seem to load forever.
    if (isFailed && !isBusy) return <NoInternet onPress={retry} />;
    if (!isShown) return <LoadingScreen />;
    return (
      <>
        <UnseenTitle text="Início" />
        <AnimatedSearchHeader
          showLogo
          scrollOffset={scrollOffset}
          onHeight={noteHeaderHeight}
          onPress={() => navigateToItemsList(navigation)}
        />
        <Animated.ScrollView
          style={styles.page}
          contentContainerStyle={{ paddingTop: headerHeight }}
          refreshControl={
            <RefreshControl refreshing={false} onRefresh={retry} progressViewOffset={headerHeight} />
          }
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
            // The native driver can't animate the header's colours.
            useNativeDriver: false,
          })}
        >
          <HomeContent
            {...data}
            {...coupons}
            {...offsets}
            onPressBanner={navigateFeed}
            onPressTile={navigateToScreen}
            setBusy={setBusy}
          />
          <View style={styles.foot} />
        </Animated.ScrollView>
        {isOfCompany && !!whatsappNumber && <ChatButton number={whatsappNumber} />}
        {dialog && <HomeDialogs dialog={dialog} close={close} navigateFeed={navigateFeed} />}
      </>
    );
  };

  // The cart bar stands outside `draw`, so it stays mounted through loading and failure.
  return (
    <View style={styles.page}>
      {draw()}
      <MyBottomCart />
    </View>
  );
}

/**
 * A component of its own, so that a change in the cart's length redraws this button and not the
 * whole home.
 */
const ChatButton = ({ number }: { number: string }) => (
  <WppButton wppNumber={number} cartLength={useAppSelector(state => state.cart.cart.length)} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.white },
  /** Space for the WhatsApp button. */
  foot: { height: 70 },
});
