import type { ComponentType } from 'react';
import { FlatList, type ImageSourcePropType, StyleSheet } from 'react-native';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { SavedProduct } from '../../../services/savedProducts';
import { SavedProductRow } from './SavedProductRow';

type Picture =
  | { isSvg: true; emptyImage: ComponentType<{ width?: number; height?: number }> }
  | { isSvg?: false; emptyImage: ImageSourcePropType };

type Props<Entry> = Picture & {
  list: Entry[];
  deleteItem: (entry: Entry) => Promise<void>;
  onPress: (id: number, partnerId: number) => void;
  title: string;
  emptyText: string;
  emptyLabel: string;
  onPressEmpty: () => void;
};

/** A titled list of saved products; if it is empty, a button that opens the search. */
export function SavedProductList<Entry extends SavedProduct>({
  list,
  deleteItem,
  onPress,
  title,
  emptyText,
  emptyLabel,
  onPressEmpty,
  ...picture
}: Props<Entry>) {
  if (list.length === 0) {
    const drawing = picture.isSvg
      ? { isSvg: true as const, Image: picture.emptyImage }
      : { Image: picture.emptyImage };
    return <PresentationScreen {...drawing} title={emptyText} label={emptyLabel} onPress={onPressEmpty} />;
  }
  return (
    <FlatList
      data={list}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      keyExtractor={({ ia }) => String(ia)}
      ListHeaderComponent={
        <View p="15px" bg={appTheme.white}>
          <Text big fontFamily={appTheme.MontserratExtraBold} accessibilityRole="header">
            {title}
          </Text>
        </View>
      }
      renderItem={({ item }) => (
        <SavedProductRow
          medicine={item}
          onPress={() => onPress(item.ia, item.pid)}
          onPressDelete={deleteItem}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: appTheme.white } });
