/*
 * Loads the treatments of the selected category and shows them as product cards. Each record is
 * given the card's field names as it arrives. A tap puts the treatment into the shared context and
 * opens its details, which read it from there. The header sits outside the loading part, so the
 * way back stays during a load or after a failure.
 */
import { AppHeader } from '../../components/headers/AppHeader';
import { EmptyList } from '../../components/lists/EmptyList';
import { FlatList } from '../../components/lists/FlatList';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { getSpecialProductsByCategory } from '../../services/specialProducts';
import type { SpecialProduct, SpecialProductCategory } from '../../types/treatments';
import { settings } from '../../utils/settings';
import { useLoad } from '../../utils/useLoad';
import { useNavigation } from '../../utils/useNavigation';
import { DrugItem } from '../products/shared/DrugItem';
import { type CardFields, useSpecialProductsContext } from './SpecialProductsContext';

/** The free treatments of the chosen category. */
export function SpecialProductList() {
  const { selectedCategory } = useSpecialProductsContext();
  // Draws nothing without a category, so `Treatments` can use the category's id without a check of
  // its own.
  if (!selectedCategory) return null;
  return (
    <View flex={1} bg={appTheme.background}>
      <AppHeader back customText={selectedCategory.nm_product_category} color={appTheme.lightBlue} />
      <Treatments category={selectedCategory} />
    </View>
  );
}

/**
 * Keeps the treatment's own fields, which the detail screen needs, and adds those of the card. The
 * type "Vacina" becomes "Tipo: Vacina", while a missing one gives an empty text instead of "Tipo:
 * undefined". Each treatment gets the same picture.
 */
const withCardFields = (treatment: SpecialProduct): SpecialProduct & CardFields => ({
  ...treatment,
  nome_medicamento: treatment.nm_product ? `Tipo: ${treatment.nm_product}` : '',
  ap: treatment.ds_product ?? '',
  img_prod: settings.RESEARCH_PARTNER_LOGO_URL,
});

function Treatments({ category }: { category: SpecialProductCategory }) {
  const navigation = useNavigation();
  const { setSelectedItem } = useSpecialProductsContext();
  // The mapping is part of the load, so a retry also returns records that are ready for the cards.
  const load = async () => (await getSpecialProductsByCategory(category.id)).map(withCardFields);
  const { value: treatments, hasFailed, reload } = useLoad(load);
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!treatments) return <LoadingScreen />;
  const open = (treatment: SpecialProduct & CardFields) => {
    // Must come with the navigation: the detail screen draws nothing without a selected item.
    setSelectedItem(treatment);
    navigation.navigate('SpecialProductDetail');
  };
  // The card's button and the card itself do the same. `ia` is filled from the treatment's id, as
  // the treatment has to fit a card made for products. An empty category shows the message,
  // because an empty array passes the check above.
  return (
    <FlatList
      data={treatments}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <DrugItem
          drugItem={{ ...item, ia: item.id }}
          textBlack
          renderImage={false}
          descriptionLines={5}
          customButtonText="Ver detalhes"
          customColor={appTheme.lightBlue}
          customOnPress={() => open(item)}
          onPress={() => open(item)}
        />
      )}
      ListEmptyComponent={<EmptyList message="Nenhum tratamento disponível no momento" />}
      flex={1}
      contentContainerStyle={{ flexGrow: 1, paddingVertical: 5 }}
    />
  );
}
