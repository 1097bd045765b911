/*
 * Shows the generics that can replace a product, under a header with the possible saving.
 * `useGenerics` supplies the products together with `discount`, `bestPrice` and `index`; the
 * header shows the first and scrolls to the last, while each card receives the best price. A
 * shared list ref serves the header, the button back to the top and the retry after a failed
 * scroll. Reports of a missing product run through `useMissingProduct`, whose state also opens the
 * closing dialogue.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, type FlatList as ToolkitFlatList, View } from 'react-native';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { useAppDispatch } from '../../../store';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { ProductSummary } from '../../../types/catalogue';
import type { ScreenProps } from '../../../types/navigation';
import { MyBottomCart } from '../../cart/shared/MyBottomCart';
import { ComparisonHeader } from '../comparison/ComparisonHeader';
import { ConfirmIncludeItem } from '../shared/ConfirmIncludeItem';
import { DrugItem } from '../shared/DrugItem';
import { productId, productName } from '../shared/productCardRules';
import { ScrollToTopButton } from '../shared/ScrollToTopButton';
import { useMissingProduct } from '../shared/useMissingProduct';
import { useNewPlace } from '../shared/useNewPlace';
import { useGenerics } from './useGenerics';

type Props = ScreenProps<'UserGenericDrugsItems'>;

/** The generics of a product, and the saving with the cheapest one. */
export const UserGenericDrugsItems = (props: Props) => (
  // The key resets the screen if it is opened again for another product.
  <Generics key={productId(props.route.params)} {...props} />
);

function Generics({ navigation, route }: Props) {
  const reference = route.params;
  const dispatch = useAppDispatch();
  // `index` is a position in `products`, so the list must show them in this same order, or the
  // header would scroll to another card. While the list is empty the discount is 0, and the header
  // leaves out the saving and its press.
  const { products, isLoading, hasFailed, reload, discount, bestPrice, index } = useGenerics(reference);
  // Null until the list is mounted, which happens after loading; hence the `?.` at each use.
  const list = useRef<ToolkitFlatList<ProductSummary>>(null);
  // Changes when the list passes an offset of 300. Scroll events that set the same value again
  // cause no lasting work, since React skips an unchanged state.
  const [isScrolled, setScrolled] = useState(false);
  const report = useMissingProduct();
  useNewPlace(() => navigation.goBack());

  // Kept stable between renders, so that the cards don't get a new function each time the scroll
  // state changes.
  const seeAlternatives = useCallback(
    (ingredient: string) => {
      // The term goes into the store before the navigation, so the search screen can find it there
      // when it opens.
      dispatch(SearchActions.setSearchTerm(ingredient));
      navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
    },
    [dispatch, navigation],
  );

  // Stands after all the hooks, because React needs them to run in the same order on every render.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  return (
    <View style={styles.page}>
      <ComparisonHeader
        title="Genéricos de"
        description={productName(reference)}
        feedBackTitle="Economize até"
        feedBackDescription="comprando um genérico"
        discount={discount}
        onPress={() => list.current?.scrollToIndex({ index })}
      />
      {isLoading ? (
        <LoadingScreen />
      ) : (
        <View style={styles.page}>
          <FlatList
            ref={list}
            data={products}
            keyExtractor={({ ia }) => String(ia)}
            renderItem={({ item }) => (
              <DrugItem
                drugItem={item}
                lowestPrice={bestPrice}
                seeAlternatives={seeAlternatives}
                rememberMe={report.remind}
                loading={report.isSending}
                ic={1}
              />
            )}
            ListEmptyComponent={
              <Text center m="20px">
                Não encontramos genéricos para esse medicamento.
              </Text>
            }
            initialNumToRender={5}
            maxToRenderPerBatch={8}
            windowSize={7}
            scrollEventThrottle={100}
            onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 300)}
            // The card hasn't been drawn yet: first scrolls near it, so that it gets drawn.
            onScrollToIndexFailed={({ index: place, averageItemLength }) => {
              // An estimate from the average card height: place 20 at an average of 150 gives an
              // offset of 3000.
              list.current?.scrollToOffset({ offset: place * averageItemLength, animated: false });
              // The pause gives the list time to draw the cards around the new offset. If the card
              // still isn't there, this handler runs again from a closer position. The list may be
              // gone by then, hence the `?.`.
              setTimeout(() => list.current?.scrollToIndex({ index: place }), 100);
            }}
          />
          {isScrolled && <ScrollToTopButton onPress={() => list.current?.scrollToOffset({ offset: 0 })} />}
        </View>
      )}
      {!reference.newTreatment && <MyBottomCart />}
      <ConfirmIncludeItem
        isOpen={report.isThanked}
        productName={report.text}
        onRequestClose={report.finish}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: appTheme.background } });
