/*
 * Turns the search result into rows and draws them as cards in one list, with the filters as its
 * header. The scroll handler and `isScrolled` come from the caller; the ref kept here serves only
 * the button that returns to the top.
 */
import { type ComponentProps, useCallback, useMemo, useRef } from 'react';
import { ActivityIndicator, type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { DrugItem } from '../shared/DrugItem';
import { ScrollToTopButton } from '../shared/ScrollToTopButton';
import { AnimatedList } from './AnimatedList';
import { EmptyResult } from './EmptyResult';
import { ListHeader } from './ListHeader';
import { type Row, rowKey, rowsOf } from './searchRules';
import type { useSearch } from './useSearch';

/**
 * Takes over the props of `ListHeader` and passes them on as `header`, so a new required prop
 * there must also be supplied by whoever renders this list.
 */
type Props = ComponentProps<typeof ListHeader> & {
  result: ReturnType<typeof useSearch>;
  onScroll: FlatListProps<Row>['onScroll'];
  isScrolled: boolean;
  remind: (text: string) => void;
  isSending: boolean;
};

/** The products found, below the filters and the sort order. */
export function ProductList({ result, onScroll, isScrolled, remind, isSending, ...header }: Props) {
  const { products, relateds, ic, isNarrowing } = result;
  const list = useRef<FlatList<Row>>(null);
  // While the search is narrowing, an empty product list doesn't count as an empty result, so
  // `EmptyResult` stays hidden and the spinner shows.
  const isEmpty = products.length === 0 && !isNarrowing;
  // If nothing was found, the related products stand alone, but not within a chosen aisle. With no
  // products and 4 related ones there are 4 rows and `hasOthers` is true; with an aisle chosen
  // there are 0 rows and it is false.
  const rows = useMemo(() => {
    if (isNarrowing) return [];
    if (!isEmpty) return rowsOf(products, relateds, 'Produtos Relacionados');
    return header.search.aisle ? [] : relateds;
  }, [isEmpty, isNarrowing, products, relateds, header.search.aisle]);

  // These two functions stay the same, so that a card is drawn again only when its product has changed.
  const latest = useRef({ remind, setTerm: header.search.setTerm });
  // Written in each render, so that the two stable callbacks below reach the newest functions.
  // Without this line they would go on calling those of the first render.
  latest.current = { remind, setTerm: header.search.setTerm };
  const seeAlternatives = useCallback((ingredient: string) => latest.current.setTerm(ingredient), []);
  const rememberMe = useCallback((text: string) => latest.current.remind(text), []);

  // The filters are part of the list's header, so they stay within reach while the rows are empty
  // and the spinner turns.
  return (
    <>
      <AnimatedList
        ref={list}
        data={rows}
        keyExtractor={rowKey}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={5}
        ListHeaderComponent={
          <>
            <ListHeader {...header} />
            {isEmpty && <EmptyResult search={header.search} hasOthers={rows.length > 0} />}
          </>
        }
        ListEmptyComponent={
          isNarrowing ? (
            <ActivityIndicator
              size="large"
              color={appTheme.blue}
              accessibilityLabel="Carregando"
              style={styles.spinner}
            />
          ) : undefined
        }
        renderItem={({ item }: { item: Row }) => (
          <DrugItem
            drugItem={item}
            seeAlternatives={seeAlternatives}
            rememberMe={rememberMe}
            loading={isSending}
            ic={ic}
          />
        )}
      />
      {isScrolled && (
        <ScrollToTopButton onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ spinner: { marginTop: 80 } });
