/*
 * Lays out a scrolling page with a picture, caption, title and subtitle above one row per
 * presentation. The caller decides how a row looks through `renderRow`, and receives a ready-made
 * function that opens the product page for it.
 */
import type { ReactElement } from 'react';
import type { ImageRequireSource } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Image, ScrollView, Text, View } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import { useNavigation } from '../../../utils/useNavigation';
import { useOpenProduct } from '../shared/useOpenProduct';

type Props = {
  picture: ImageRequireSource;
  caption: string;
  title?: string;
  subtitle?: string;
  presentations: ProductDetail[];
  /**
   * `open` is already bound to the row's medicine, so the row can pass it on as its `onPress`.
   */
  renderRow: (medicine: ProductDetail, open: () => void) => ReactElement;
  /** Passed on to the product page that a row opens. */
  medicineList: ProductDetail[];
};

/** The presentations of a medicine below a heading; a press opens the presentation's product page. */
export function PresentationList({ presentations, renderRow, medicineList, ...heading }: Props) {
  const navigation = useNavigation();
  const { open } = useOpenProduct();
  // Hands on just the id. The page gets the medicine that `open` passes to the callback, not the
  // row's own object.
  const openPage = ({ id }: ProductDetail) =>
    open(id, undefined, medicine => navigation.push('Description', { medicine, medicineList }));
  // The rows are mapped directly in a scroll view, so all are drawn at once. Their key joins `id`
  // and `partner_id`, which keeps the same id from two partners apart.
  return (
    <ScrollView flex={1} bg={appTheme.background} bounces={false}>
      <View bg={appTheme.white} alignItems="center" p="20px" gap={5}>
        <Image source={heading.picture} size={30} resizeMode="contain" />
        <Text mediumTiny>{heading.caption}</Text>
        <Text bold subtitle center accessibilityRole="header">
          {heading.title}
        </Text>
        <Text center>{heading.subtitle}</Text>
      </View>
      <View p="10px" gap={10}>
        {presentations.map(medicine => (
          <View key={`${medicine.id} ${medicine.partner_id}`}>
            {renderRow(medicine, () => openPage(medicine))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
