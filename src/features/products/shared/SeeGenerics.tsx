/*
 * Shows a small pill on a product that is flagged as having generics, and nothing otherwise. A
 * press opens the generics screen with the product itself as the route parameters.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';
import type { ProductSummary } from '../../../types/catalogue';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { useTreatmentMode } from './useTreatmentMode';

/** Opens the list of generics that can replace the product. */
export function SeeGenerics({ item }: { item: ProductSummary }) {
  // Both hooks run before the early return, because React needs the same hooks in each render,
  // even if `has_generic` changes.
  const navigation = useNavigation();
  const newTreatment = useTreatmentMode();
  if (!isOn(item.has_generic)) return null;
  // During a treatment the screen gets a copy of the product with `newTreatment` added; the item
  // of the list is not changed. Otherwise the field is absent rather than false.
  return (
    <TouchableOpacity
      row
      style={styles.pill}
      accessibilityLabel={`Ver genéricos de ${item.nome_medicamento ?? 'produto'}`}
      onPress={() =>
        navigation.navigate('UserGenericDrugsItems', newTreatment ? { ...item, newTreatment } : item)
      }
    >
      <Icon family="FontAwesome" name="search" size={13} color={appTheme.grey50} />
      <Text mediumTiny color={appTheme.grey50}>
        Ver genéricos
      </Text>
    </TouchableOpacity>
  );
}

/**
 * `flex-start` keeps the pill as wide as its content instead of stretching it across the parent.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 5,
    minHeight: 24,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: appTheme.generic,
  },
});
