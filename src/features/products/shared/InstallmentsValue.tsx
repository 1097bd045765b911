import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import type { CardProduct } from './productCardRules';
import { useItemPrice } from './useItemPrice';

/** The highest number of instalments that the pharmacy allows for the price, and their amount. */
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
