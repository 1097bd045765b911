/*
 * Shows one titled row of related products on a product's page, for the kind it is given.
 * useRelatedProducts supplies the list, and its result selects one of three states: a placeholder
 * while there is no list, nothing for an empty one, otherwise up to five cards. The generics row
 * differs from the others by a link to the full list and a flag on its cards.
 */
import { FlatList } from '../../../components/lists/FlatList';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { ProductCard } from '../shared/ProductCard';
import { productId } from '../shared/productCardRules';
import { SimilarProductLoader } from './SimilarProductLoader';
import { type Kind, useRelatedProducts } from './useRelatedProducts';
import type { Viewer } from './useViewer';

/**
 * Upper limit of cards in a row: of 8 products the first 5 are shown, in the order received.
 */
const SHOWN = 5;

/**
 * Typed as a Record over Kind, so a new kind doesn't compile until it has a title here.
 */
const titles: Record<Kind, string> = {
  generics: 'Genéricos',
  'products-by-category': 'Produtos relacionados',
  'products-also-bought': 'Veja também',
};

type Props = {
  kind: Kind;
  medicine: ProductDetail;
  viewer: Viewer;
  /** The page shows the pharmacy's prices, so this row does, too. */
  subscriber: boolean;
};

/** A row of related products; takes no space if there are none. */
export function SimilarProductsStrip({ kind, medicine, viewer, subscriber }: Props) {
  const navigation = useNavigation();
  const products = useRelatedProducts(kind, medicine, subscriber);
  // No list yet is different from an empty list: this test must come first, because reading length
  // of an undefined value would throw.
  if (!products) return <SimilarProductLoader />;
  if (products.length === 0) return null;
  const isGenerics = kind === 'generics';
  // The place is part of each card's key, so two entries with the same product id don't clash. A
  // card can be bought only if the viewer may buy and the item's st_compra is on; a missing
  // st_compra is read as 1.
  return (
    <View>
      <View row alignItems="center" justifyContent="space-between" mx="20px" mt="25px" mb="10px">
        <Text bold subtitle flexShrink={1} accessibilityRole="header">
          {titles[kind]}
        </Text>
        {isGenerics && (
          <TouchableOpacity
            accessibilityLabel="Ver mais genéricos"
            onPress={() => navigation.navigate('UserGenericDrugsItems', medicine)}
          >
            <Text bold color={appTheme.blue}>
              Ver mais
            </Text>
          </TouchableOpacity>
        )}
      </View>
      <FlatList
        horizontal
        data={products.slice(0, SHOWN)}
        keyExtractor={(item, place) => `${productId(item)}+${place}`}
        renderItem={({ item }) => (
          <ProductCard
            item={item}
            generics={isGenerics}
            isB2b={viewer.hasCompany}
            stBuy={viewer.mayBuy && isOn(item.st_compra ?? 1)}
            partnerId={medicine.partner_id}
          />
        )}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={{ paddingHorizontal: 20 }}
      />
    </View>
  );
}

const Gap = () => <View width={10} />;
