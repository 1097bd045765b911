/*
 * Draws the medicines of a request as rows with their quantities, and the total that is still
 * owed. One component serves both the authorised and the rejected medicines: a single flag changes
 * the heading, the source of the quantity and whether there is a column of amounts. The total is a
 * separate part, so the page decides on its own when to show it.
 */
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { RequestItem } from '../../../types/benefits';
import type { Numeric } from '../../../types/values';
import { readAmount } from '../../../utils/amounts';
import { amountToPay, formatMoney } from '../../../utils/formatMoney';
import { SmallDivisor } from './ListOfFiles';

type Props = {
  data: RequestItem[];
  /** True if the user has to pay these medicines back. */
  hasPendentValues?: boolean;
};

/** The authorised medicines of a request, or the rejected ones. */
export function ListOfEans({ data, hasPendentValues = false }: Props) {
  // Two medicines give "Medicamentos Autorizados"; one or none gives the singular.
  const s = data.length > 1 ? 's' : '';
  // Rejected medicines show qt_return instead of qt. A missing amount or the number 0 appears as
  // '--'.
  return (
    <View gap={8} my="10px">
      <View row gap={10}>
        <Text bold flex={1} accessibilityRole="header">
          {hasPendentValues ? `Medicamento${s} Inválido${s}` : `Medicamento${s} Autorizado${s}`}
        </Text>
        <Text bold>Qtd</Text>
        {hasPendentValues && (
          <Text bold right style={valueColumn}>
            {'Valor\n a pagar'}
          </Text>
        )}
      </View>
      {data.map(item => (
        <View key={item.nu_ean} row gap={10}>
          <View flex={1}>
            <Text bold>{item.nm}</Text>
            <Text mediumTiny>{item.ap}</Text>
          </View>
          <Text>{hasPendentValues ? item.qt_return : item.qt}</Text>
          {hasPendentValues && (
            <Text right style={valueColumn}>
              {item.vl_return ? formatMoney(readAmount(item.vl_return)) : '--'}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by the heading and the cells, so that the amounts line up under their title.
 */
const valueColumn = { minWidth: '22%' } as const;

/**
 * Shows the total as the caller passes it; it isn't added up from the rows.
 */
export const TotalPendentValue = ({ totalPendentValue }: { totalPendentValue?: Numeric | null }) => (
  <View my="10px" gap={10}>
    <SmallDivisor />
    <View row alignItems="center" justifyContent="space-between" gap={10}>
      <Text bold color={appTheme.redOrange} flex={1}>
        Valor total pendente:
      </Text>
      <View bg={appTheme.redOrange} borderRadius={20} px="12px" py="6px">
        <Text bold color={appTheme.white}>
          {amountToPay(totalPendentValue)}
        </Text>
      </View>
    </View>
    <SmallDivisor />
  </View>
);
