/*
 * Draws a page with other pharmacies' prices for one product, arranged around the shop's own
 * price. The product comes from the route; one hook supplies the competitors and another the own
 * price, and `aroundOwnPrice` splits the competitors into the rows before and after the own one.
 * The same two inputs give the average saving in the header. Until the competitors are there a
 * loading screen is shown, and an empty list gives a message instead of the table.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../components/Icon';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import type { CompetitorPrice } from '../../../services/competitorPrices';
import type { ScreenProps } from '../../../types/navigation';
import { formatMoney } from '../../../utils/formatMoney';
import { emptyInfoStyles } from '../shared/emptyInfoStyles';
import { useItemPrice } from '../shared/useItemPrice';
import { ComparisonHeader } from './ComparisonHeader';
import { aroundOwnPrice, averageSaving, overPercent, webAddress } from './comparisonRules';
import { useComparison } from './useComparison';

/** Compares the product's price with those of other pharmacies. */
export function Compare({ route }: ScreenProps<'Compare'>) {
  // The route passes a list, of which only the first product is compared.
  const [medicine] = route.params.medicine;
  const competitors = useComparison(medicine);
  // Both hooks must stay above the early returns, because React needs the same hooks in the same
  // order in each render.
  const { price } = useItemPrice({ item: medicine });
  // No value means still loading, while an empty list is a finished answer without prices. Testing
  // the length first would fail on the missing value.
  if (!competitors) return <LoadingScreen />;
  if (competitors.length === 0) {
    return (
      <View style={emptyInfoStyles.container}>
        <Icon family="MaterialCommunityIcons" name="store-off" size={70} color={appTheme.gray} />
        <Text style={emptyInfoStyles.message}>Nenhuma informação disponível no momento.</Text>
      </View>
    );
  }
  const { above, below } = aroundOwnPrice(competitors, price);
  // Serves both groups, so rows look the same on either side of the own price. The ids must differ
  // within a group, as React tells the rows apart by them.
  const draw = (competitor: CompetitorPrice) => (
    <Row key={competitor.id_farma} competitor={competitor} ownPrice={price} />
  );
  // An own price of 0 counts as unknown here: the own row then shows 'R$ -' instead of an amount.
  return (
    <View style={styles.page}>
      <ComparisonHeader
        title="Confira em:"
        description="Outras farmácias"
        feedBackTitle="Economia média de:"
        feedBackDescription="com a Saluvia"
        discount={averageSaving(competitors, price)}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {above.map(draw)}
        <View style={[styles.row, { backgroundColor: appTheme.blue }]}>
          <Text bold flex={1} color={appTheme.white}>
            Saluvia
          </Text>
          <Text color={appTheme.white}>{price ? formatMoney(price) : 'R$ -'}</Text>
        </View>
        {below.map(draw)}
        <View style={styles.hint}>
          <Text bold center color={appTheme.blue148}>
            Atenção ao valor do frete cobrado pelas farmácias por aí!
          </Text>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Draws one competitor. Icon, link colour and press handler all depend on `address`, so a pharmacy
 * without one gets a plain grey name that doesn't react to a press.
 */
function Row({ competitor, ownPrice }: { competitor: CompetitorPrice; ownPrice: number }) {
  const address = webAddress(competitor);
  // May be missing, in which case the price stands alone at the end of the row.
  const percent = overPercent(competitor, ownPrice);
  return (
    <View style={styles.row}>
      {address && <Icon family="FontAwesome" name="external-link" size={15} color={appTheme.blue148} />}
      <Text
        bold
        flex={1}
        color={address ? appTheme.blue148 : appTheme.grey60}
        onPress={address ? () => openAddress(address) : undefined}
      >
        {competitor.no_farma}
      </Text>
      {percent && <Text color={percent.color}>{percent.text}</Text>}
      <Text color={appTheme.gray86}>{formatMoney(competitor.vl_preco)}</Text>
    </View>
  );
}

/**
 * `row` is shared by the competitors and the own price, which overrides just the background; a
 * change of its layout affects both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  list: { padding: 15, gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    padding: 12,
    borderRadius: appTheme.border,
    backgroundColor: appTheme.white,
  },
  hint: {
    padding: 15,
    borderWidth: 1,
    borderRadius: appTheme.border,
    borderColor: appTheme.blue148,
    backgroundColor: appTheme.white,
  },
});
