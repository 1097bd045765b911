/*
 * Supplies the pressable row for one maker's presentation and the average price block that can go
 * inside it. The row shows the maker, then `cc` and `fm` as far as they hold text after
 * `withoutGaps`, and last whatever price the caller nests in it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme, elevation } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import { readAmount } from '../../../utils/amounts';
import { withoutGaps } from '../shared/productCardRules';

type Props = { medicine: ProductDetail; onPress: () => void; children: ReactNode };

/** One maker's presentation of a medicine, with its price as `children`. */
export const PresentationRow = ({ medicine, onPress, children }: Props) => (
  <TouchableOpacity row onPress={onPress} style={styles.row}>
    <View flex={1}>
      <Text bold>{medicine.fab}</Text>
      {[medicine.cc, medicine.fm]
        .map(withoutGaps)
        .filter(Boolean)
        .map(text => (
          <Text key={text}>{text}</Text>
        ))}
      {children}
    </View>
    <ArrowButton size={24} />
  </TouchableOpacity>
);

/**
 * `readAmount` just tests whether there is a price; the text itself is shown unchanged. So
 * "1.234,56" gives "R$ 1.234,56", and an amount of 0 gives the dash.
 */
export const averagePrice = ({ justo }: ProductDetail) => (readAmount(justo) ? `R$ ${justo}` : 'R$ -');

/**
 * A fragment, so both texts take part directly in the layout of the surrounding row.
 */
export const AveragePrice = ({ medicine }: { medicine: ProductDetail }) => (
  <>
    <Text mediumTiny color={appTheme.primary}>
      Preço médio
    </Text>
    <Text bold color={appTheme.primary}>
      {averagePrice(medicine)}
    </Text>
  </>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderRadius: appTheme.border,
    backgroundColor: appTheme.white,
    ...elevation(2),
  },
});
