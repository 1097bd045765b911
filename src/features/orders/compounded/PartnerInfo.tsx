import { appTheme } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { CompoundedQuote } from '../../../types/orders';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  item: CompoundedQuote;
  onPressPartner: () => void;
  /** A quote without a type is ready. */
  type?: 'notReady' | 'waitingUser';
};

/** One pharmacy's quote, or what it still waits for. */
export const PartnerInfo = ({ item, onPressPartner, type }: Props) => (
  <TouchableOpacity row alignItems="center" py="10px" disabled={type === 'notReady'} onPress={onPressPartner}>
    <View row flex={1} gap={10} alignItems="center">
      <Image source={{ uri: item.logo }} width={60} height={60} resizeMode="contain" />
      <Text flex={1} color={type === 'notReady' ? appTheme.dimGray : appTheme.black}>
        {item.partner_name}
      </Text>
    </View>
    <View row minWidth="35%" maxWidth="50%" gap={6} alignItems="center" justifyContent="flex-end">
      {!type && (
        <>
          <Text bold color={appTheme.economyGreen}>
            {formatMoney(item.order_value)}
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
