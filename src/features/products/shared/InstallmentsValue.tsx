import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import type { CardProduct } from './productCardRules';
import { useItemPrice } from './useItemPrice';

/** The longest payment in instalments that the pharmacy takes for the price. */
export function InstallmentsValue({ item }: { item: CardProduct }) {
  const { qtdParcelas, formattedParcelaValue } = useItemPrice({ item });
  if (!qtdParcelas) return null;
  return (
    <Text mediumTiny>
      em{' '}
      <Text mediumTiny bold color={appTheme.economyGreen}>
        {`${qtdParcelas}x ${formattedParcelaValue}`}
      </Text>
    </Text>
  );
}
