/*
 * Shows a bottom sheet with one radio tile for each entry of `sortOrders`. The chosen order lives
 * with the caller: the sheet receives it as a number, highlights the matching tile and hands a new
 * number back through `setSortOrder`. The caller owns the ref too, so it can open the sheet from
 * outside while a tile closes it from within.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  ModalBottomSheetComponent,
  type SnapSheetHandle,
} from '../../../components/dialogs/ModalBottomSheetComponent';
import { Icon } from '../../../components/Icon';
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { sortOrders } from './searchRules';

type Props = {
  bottomSheetModalRef: React.RefObject<SnapSheetHandle | null>;
  sortOrder: number;
  setSortOrder: (order: number) => void;
};

/** The sheet in which the user chooses the order of the products. */
export function FilterModal({ bottomSheetModalRef, sortOrder, setSortOrder }: Props) {
  const minWidth = useWordWidth(92);
  return (
    <ModalBottomSheetComponent
      bottomSheetModalRef={bottomSheetModalRef as Ref<SnapSheetHandle>}
      label="Ordenar por"
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text bold subtitle color={appTheme.primary} accessibilityRole="header">
          Ordenar por
        </Text>
        <View row accessibilityRole="radiogroup" style={styles.grid}>
          {sortOrders.map(({ index, name, icon }) => {
            // The tile is matched by the entry's own `index`, not by its place in the array. If
            // `sortOrder` is 0, the entry whose `index` is 0 is marked, wherever it stands.
            const color = index === sortOrder ? appTheme.primary : appTheme.grey30;
            return (
              <TouchableOpacity
                key={index}
                accessibilityRole="radio"
                aria-checked={index === sortOrder}
                accessibilityLabel={name}
                style={[styles.cell, { minWidth }]}
                onPress={() => {
                  // If the ref is empty, the optional call does nothing and the order is still set
                  // on the next line.
                  bottomSheetModalRef.current?.close();
                  setSortOrder(index);
                }}
              >
                <Icon family="MaterialCommunityIcons" name={icon} size={60} color={color} />
                <Text center color={index === sortOrder ? appTheme.primary : appTheme.grey60}>
                  {name}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>
      </ScrollView>
    </ModalBottomSheetComponent>
  );
}

/**
 * Three cells fill a row, as 3 × 33.3% is 99.9%. When `minWidth` is more than a third of the row
 * it overrides the width, and `flexWrap` moves cells to further rows.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  grid: { flexWrap: 'wrap', marginTop: 10 },
  cell: { width: '33.3%', minHeight: 110, padding: 4, alignItems: 'center', justifyContent: 'center' },
});
