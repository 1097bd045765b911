/*
 * Builds the part that scrolls above the products. `ListHeader` uses the header height and the
 * report callback itself and passes the remaining props to `Chips`. `Chips` shows the state of the
 * filters in `search` and calls its functions on a press, so no filter is stored here. The cart in
 * the store decides whether a fast delivery chip is possible and what it is called.
 */
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { Touch } from '../shared/Touch';
import { HeaderButtons } from './HeaderButtons';
import { SectionList } from './SectionList';
import { orderName } from './searchRules';
import type { Filters } from './useFilters';

type Props = {
  /** Height of the screen's header, which covers the top of the list. */
  headerHeight: number;
  search: Filters;
  /** The user has a company: only then the search offers sort orders and fast delivery. */
  isOfCompany: boolean;
  openAisles: () => void;
  openSort: () => void;
  openReport: () => void;
};

/** The top of the product list: the sections, the link that reports a missing product, and the filter chips. */
export function ListHeader({ headerHeight, openReport, ...chips }: Props) {
  // The first view is an empty space as high as the screen's header, so that the section tabs
  // start below it instead of under it. It is blue like the tabs, so no seam shows between them.
  return (
    <>
      <View height={headerHeight} bg={appTheme.blue} />
      <SectionList />
      <Touch row accessibilityRole="link" onPress={openReport} style={styles.report}>
        <Text color={appTheme.gray48}>
          Não encontrou seu produto? <Text style={styles.link}>Informe Aqui</Text>
        </Text>
      </Touch>
      <Chips {...chips} />
    </>
  );
}

function Chips({ search, isOfCompany, openAisles, openSort }: Omit<Props, 'headerHeight' | 'openReport'>) {
  const { sortOrder, express, bestSellers, promotions, term } = search.filters;
  const isExpressEnable = useAppSelector(state => state.cart.isExpressEnable);
  const isSameDayEnable = useAppSelector(state => state.cart.isSameDayEnable);
  // Express wins if both flags are on, so the chip then reads "Entrega Rápida". If both are off
  // the name is empty, which hides the chip. Under either name it switches the same `express`
  // filter.
  const fastDelivery = isExpressEnable ? 'Entrega Rápida' : isSameDayEnable ? 'Ainda Hoje' : '';

  const row = useRef<ScrollViewInstance>(null);
  // Joins both filters into one boolean, so the effect runs only when that flips. Turning on
  // promotions while `express` is already on doesn't scroll the row again.
  const isAtEnd = Boolean(express || promotions);
  useEffect(() => {
    if (!isAtEnd) return;
    // Makes the chip that was turned on visible.
    const timer = setTimeout(() => row.current?.scrollToEnd(), 300);
    // Drops the pending scroll if the filters are turned off or the chips disappear within the 300
    // ms.
    return () => clearTimeout(timer);
  }, [isAtEnd]);

  // The sponsor's chip gets no `onPress`, so it is a plain text that is drawn as selected. The
  // filters are numbers, hence the comparisons with 1, and sort order 0 counts as not selected.
  // The `!!` before `fastDelivery` keeps an empty string from becoming a bare child of the
  // `ScrollView`.
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.band}
      contentContainerStyle={styles.chips}
    >
      {search.sponsor && <HeaderButtons selected name={search.sponsor.name} showArrow={false} />}
      <HeaderButtons
        name={search.aisle?.no_category_group || 'Corredores'}
        icon="grid-view"
        showArrow={false}
        selected={Boolean(search.aisle)}
        onPress={openAisles}
      />
      {isOfCompany && (
        <HeaderButtons name={orderName(sortOrder)} selected={sortOrder !== 0} onPress={openSort} />
      )}
      <HeaderButtons
        isSwitch
        name="Mais vendidos"
        showArrow={false}
        selected={bestSellers === 1}
        onPress={search.toggleBestSellers}
      />
      <HeaderButtons
        isSwitch
        name="Promoções"
        showArrow={false}
        selected={promotions === 1}
        onPress={search.togglePromotions}
      />
      {isOfCompany && !!fastDelivery && (
        <HeaderButtons
          isSwitch
          name={fastDelivery}
          showArrow={false}
          selected={express === 1}
          onPress={search.toggleExpress}
        />
      )}
      {!!(express || sortOrder || term || search.aisle) && (
        <HeaderButtons name="Limpar" showArrow={false} onPress={search.clearAll} />
      )}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the band as high as its chips, since a `ScrollView` otherwise grows into
 * free space.
 */
const styles = StyleSheet.create({
  report: { padding: 10, minHeight: 44, alignItems: 'center', backgroundColor: appTheme.white },
  link: { fontFamily: appTheme.MontserratExtraBold },
  band: {
    flexGrow: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#dddddd',
    backgroundColor: '#FAFAFA',
  },
  chips: { padding: 10, gap: 10 },
});
