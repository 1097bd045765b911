/*
 * Runs the product search as one screen that shows either the aisles or the products found. The
 * filters from `useFilters` go into `useSearch`, whose result decides between an error page, a
 * loading view and the list. Header, lists and sheets change the filters through `search`, and the
 * new filters lead to a new result. Both views share one scroll position, which also moves the
 * header. The name window and the sheets stand outside the switch between the views, so changing
 * the view doesn't unmount them.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import type { SnapSheetHandle } from '../../../components/dialogs/ModalBottomSheetComponent';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { useStatusBarHeight } from '../../../components/headers/useStatusBarHeight';
import { images } from '../../../components/images';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { Soon } from '../../../components/pages/Soon';
import { Announcement, UnseenTitle } from '../../../components/texts/unseen';
import { appTheme } from '../../../components/theme';
import { nativeDriver } from '../../../platform/nativeDriver';
import { followScreenTitle } from '../../../platform/screenTitle';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';
import type { Corridor } from '../../../types/catalogue';
import { useNavigation } from '../../../utils/useNavigation';
import { MyBottomCart } from '../../cart/shared/MyBottomCart';
import { DeliveryAddressHeader } from '../../places/shared/DeliveryAddressHeader';
import { AnimatedSearchHeader, useHeaderRoom } from '../shared/AnimatedSearchHeader';
import { ConfirmIncludeItem } from '../shared/ConfirmIncludeItem';
import { MissingProductSheet } from '../shared/MissingProductSheet';
import { useMissingProduct } from '../shared/useMissingProduct';
import { useTreatmentMode } from '../shared/useTreatmentMode';
import { FilterModal } from './FilterModal';
import { NoSuppliersScreen } from './NoSuppliersScreen';
import { ProductList } from './ProductList';
import { ProductNamesModal } from './ProductNamesModal';
import { foundText } from './searchRules';
import { UserCategories } from './UserCategories';
import { useAisles } from './useAisles';
import { useFilters } from './useFilters';
import { useSearch } from './useSearch';

/** The search: the products of a section, filtered by name, aisle and other conditions. */
export function UserMyDrugsItems() {
  const navigation = useNavigation();
  const isTreatment = useTreatmentMode();
  const search = useFilters(isTreatment);
  const result = useSearch(search);
  const aisles = useAisles();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the aisles and the products take each other's place
  useEffect(followScreenTitle, [aisles.isShown]);
  // The text stands for what the list shows now. A new search status or a change between aisles
  // and products makes a different text, and that resets the scroll position.
  const { scrollOffset, onScroll, isScrolled } = useScroll(`${result.status} ${aisles.isShown}`);
  // 135 plus the status bar is the height to begin with; the header then reports its own through
  // `onHeight`. Both views use the result as the empty space at their top.
  const [headerHeight, noteHeaderHeight] = useHeaderRoom(135 + useStatusBarHeight());
  const hasPlace = useAppSelector(state => state.persistedCart.delivery !== null);
  const [isNaming, setNaming] = useState(false);
  const sortSheet = useRef<SnapSheetHandle>(null);
  const reportSheet = useRef<SheetHandle>(null);
  // The ref is read only when the callback runs, so it doesn't matter that the sheet isn't mounted
  // yet at this point.
  const report = useMissingProduct(() => reportSheet.current?.close());
  const leaveAisles = () => aisles.show(false);
  // Outside treatment mode there is no way back from the products, so the header gets undefined.
  // While the aisles are shown, back leads to the products in either mode.
  const onBack = isTreatment ? () => navigation.goBack() : undefined;

  // This return must stay below the hooks, which have to run in each render. An unserved place is
  // tested first, so it wins if both flags are set; `hasNoSections` changes only the title of the
  // error page. Either page tries again through the same `result.retry`.
  if (result.isUnserved || result.isFailed) {
    return (
      <View style={styles.page}>
        <DeliveryAddressHeader color={appTheme.blue} onBack={onBack} />
        {result.isUnserved ? (
          <NoSuppliersScreen getProducts={result.retry} />
        ) : (
          <PresentationScreen
            Image={images.online_pharmacy}
            title={result.hasNoSections ? 'Ocorreu um erro' : 'Ocorreu um erro de conexão'}
            description="Por favor, tente novamente mais tarde"
            textProps={{ center: true }}
            label="Tentar novamente"
            onPress={result.retry}
          />
        )}
      </View>
    );
  }

  // The aisle comes from `UserCategories` with the tile's name and image added, so these reach the
  // tracker and the filter too.
  const chooseAisle = (aisle: Corridor) => {
    tracker('selected_aisles', { ...aisle });
    search.setAisle(aisle);
  };
  const { term } = search.filters;
  // The aisles count as loaded once there is a list, even an empty one, for which `UserCategories`
  // has its own text. A narrowing search isn't treated as loading: with both flags true this is
  // false, so `ProductList` stays in place with its filters and shows its own spinner.
  const isLoading = aisles.isShown ? !aisles.aisles : result.isLoading && !result.isNarrowing;
  // The announcement is empty during loading and while the aisles are shown, so the number of
  // products is given only when it belongs to what is on the screen.
  return (
    <View style={styles.screen}>
      <UnseenTitle text={aisles.isShown ? 'Corredores' : 'Busca'} />
      <Announcement text={result.isLoading || aisles.isShown ? '' : foundText(result.products.length)} />
      <AnimatedSearchHeader
        color={appTheme.blue}
        scrollOffset={scrollOffset}
        onHeight={noteHeaderHeight}
        placeholder={term}
        showIcon={!!term}
        onPressIcon={() => search.setTerm('')}
        onPress={() => setNaming(true)}
        showCodeBar={!isTreatment}
        onBack={aisles.isShown ? leaveAisles : onBack}
      />
      <ProductNamesModal
        info={result}
        outsideTerm={term}
        openSearch={isNaming}
        onClose={() => setNaming(false)}
        selectName={name => {
          // `ProductNamesModal` doesn't close itself after a choice, so it is done here along with
          // the search.
          setNaming(false);
          search.selectName(name);
        }}
      />
      <Soon>
        {() => (
          <>
            <View style={styles.page}>
              {isLoading ? (
                <LoadingScreen noLogo color={appTheme.blue} />
              ) : aisles.isShown ? (
                <UserCategories
                  headerHeight={headerHeight}
                  corridors={aisles.aisles ?? []}
                  onPressCorridor={chooseAisle}
                  onLeave={leaveAisles}
                  onScroll={onScroll}
                  isScrolled={isScrolled}
                />
              ) : (
                <ProductList
                  result={result}
                  search={search}
                  headerHeight={headerHeight}
                  isOfCompany={result.ic > 0}
                  onScroll={onScroll}
                  isScrolled={isScrolled}
                  openAisles={() => {
                    // Opening the aisles drops the earlier choice. If the user then leaves without
                    // picking one, the products aren't limited to the old aisle.
                    search.setAisle(null);
                    aisles.show(true);
                  }}
                  openSort={() => sortSheet.current?.expand()}
                  openReport={() => reportSheet.current?.open()}
                  remind={report.remind}
                  isSending={report.isSending}
                />
              )}
            </View>
            {!isTreatment && hasPlace && <MyBottomCart />}
            <FilterModal
              bottomSheetModalRef={sortSheet}
              sortOrder={search.filters.sortOrder}
              setSortOrder={search.setSortOrder}
            />
            <MissingProductSheet
              reference={reportSheet}
              question="Lamentamos por você não encontrar seu produto!"
              report={report}
            />
            <ConfirmIncludeItem
              isOpen={report.isThanked}
              productName={report.text}
              onRequestClose={report.finish}
            />
          </>
        )}
      </Soon>
    </View>
  );
}

/** The scroll position of the list, which moves the header. A new `view` starts at the top. */
function useScroll(view: string) {
  // The initializer makes one `Animated.Value` for the life of the screen. The header and the
  // scroll event are bound to this object, so it is reset below and not replaced.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const [isScrolled, setScrolled] = useState(false);
  // A new list starts at the top without a scroll event.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    // Without the reset the header would stay where the previous list had moved it, and the button
    // to the top would remain over a list that is already there.
    scrollOffset.setValue(0);
    setScrolled(false);
  }, [view, scrollOffset]);
  // Kept in state so that the lists get the same handler in each render. It writes the vertical
  // offset straight into `scrollOffset`, which moves the header without rendering the screen.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
      useNativeDriver: nativeDriver,
      // Runs on scroll events, but the state only flips around 300: offsets of 120 and 300 give
      // false, 301 gives true. React skips the update while the value stays the same, so scrolling
      // on doesn't redraw the screen each time.
      listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
        setScrolled(nativeEvent.contentOffset.y > 300),
    }),
  );
  return { scrollOffset, onScroll, isScrolled };
}

const styles = StyleSheet.create({
  /** White like the loading view, so that the screen doesn't flash when that appears. */
  screen: { flex: 1, backgroundColor: appTheme.white },
  page: { flex: 1, backgroundColor: appTheme.background },
});
