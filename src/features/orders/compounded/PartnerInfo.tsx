/*
 * Draws a quote as a row with the pharmacy's logo, its name and a block on the right that depends
 * on the type. Without a type the block holds the price and an arrow, otherwise the state of the
 * quote or the request for another prescription. The row keeps no state and leaves the effect of a
 * press to its caller.
 */
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { CompoundedQuote } from '../../../types/orders';
import { amountToPay } from '../../../utils/formatMoney';

type Props = {
  item: CompoundedQuote;
  /**
   * Not called for a quote that is not ready, because the row is disabled then.
   */
  onPressPartner: () => void;
  /** A quote without a type is ready. */
  type?: 'notReady' | 'waitingUser';
};

/** One pharmacy's quote, or what is still missing for it. */
export function PartnerInfo({ item, onPressPartner, type }: Props) {
  // With large letters the price is shown below the name.
  const minWidth = useWordWidth(100);
  // The row may wrap: once the name's minimum width no longer fits beside the logo and the block
  // on the right, that block moves to the next line, where the automatic margin keeps it on the
  // right.
  return (
    <TouchableOpacity
      row
      flexWrap="wrap"
      gap={10}
      alignItems="center"
      py="10px"
      disabled={type === 'notReady'}
      onPress={onPressPartner}
    >
      <Image source={{ uri: item.logo }} width={60} height={60} resizeMode="contain" />
      <Text flex={1} color={type === 'notReady' ? appTheme.dimGray : appTheme.black} style={{ minWidth }}>
        {item.partner_name}
      </Text>
      <View row minWidth="35%" maxWidth="50%" ml="auto" gap={6} alignItems="center" justifyContent="flex-end">
        {!type && (
          <>
            <Text bold color={appTheme.economyGreen}>
              {amountToPay(item.order_value)}
            </Text>
            <ArrowButton />
          </>
        )}
        {type === 'notReady' && (
          <Text flex={1} bold center color={appTheme.grey60}>
            {item.st_name}
          </Text>
        )}
        {type === 'waitingUser' && (
          <Text flex={1} bold center color={appTheme.cinnabar}>
            {'Trocar\nreceita'}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}
