/*
 * Loads the categories and shows them as rows, with a failure page, a loading page or an empty
 * message in their place when there are none to show. Pressing a row puts its category in the
 * shared context and opens the product list. The enrolment form later reads the same category from
 * there.
 */
import { EmptyList } from '../../components/lists/EmptyList';
import { FlatList } from '../../components/lists/FlatList';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { getSpecialProductCategories } from '../../services/specialProducts';
import { settings } from '../../utils/settings';
import { useLoad } from '../../utils/useLoad';
import { useNavigation } from '../../utils/useNavigation';
import { DrugItem } from '../products/shared/DrugItem';
import { CHAT_HEIGHT, PartnerChat } from './PartnerChat';
import { useSpecialProductsContext } from './SpecialProductsContext';

/**
 * Adds the two fields that the rows are drawn from and keeps the category's own. `||` makes an
 * empty logo address fall back too, not just a missing one. The pressed item keeps both added
 * fields, so they also end up in the enrolment request.
 */
const loadCategories = async () =>
  (await getSpecialProductCategories()).map(category => ({
    ...category,
    nome_medicamento: category.nm_product_category,
    img_prod: category.url_logo || settings.RESEARCH_PARTNER_LOGO_URL,
  }));

/** The diseases that there are free treatments for. */
export function SpecialTreatmentsCategories() {
  const navigation = useNavigation();
  const { setSelectedCategory } = useSpecialProductsContext();
  const { value: categories, hasFailed, reload } = useLoad(loadCategories);
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  // An empty array is truthy, so a load that finds nothing passes this check and reaches the
  // list's empty message.
  if (!categories) return <LoadingScreen />;
  return (
    <View flex={1} bg={appTheme.background}>
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <DrugItem
            drugItem={{ ...item, ia: item.id }}
            textBlack
            renderArrow
            imageStyle={{ width: 50, height: 50, margin: 15, marginBottom: 3, marginRight: 20 }}
            onPress={() => {
              setSelectedCategory(item);
              navigation.navigate('SpecialProductsList');
            }}
          />
        )}
        ListEmptyComponent={<EmptyList message="Nenhum tratamento disponível no momento" />}
        flex={1}
        contentContainerStyle={{ flexGrow: 1, paddingTop: 5, paddingBottom: CHAT_HEIGHT }}
      />
      <PartnerChat />
    </View>
  );
}
