/*
 * Draws the card from the service's answer, in which the first entry of `cartao` supplies the
 * personal data and the outer object the logo and the start date. Each value has a fallback, so
 * the card can be drawn even when nothing was loaded.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { MemberCard } from '../../../services/memberCard';
import { dateInWords } from '../../../utils/dates';
import { maskCpf } from '../../../utils/masks';
import { settings } from '../../../utils/settings';

type Props = { card?: MemberCard; isSubscriber: boolean };

/** The member card; it is dark for subscribers of the premium plan. */
export function Card({ card = {}, isSubscriber }: Props) {
  // Without a card or with an empty `cartao` all three are undefined: the name stays blank, the
  // default photo is shown and the CPF is an empty text.
  const { nm, cp, up } = card.cartao?.[0] ?? {};
  return (
    <View p="20px" borderRadius={15} bg={isSubscriber ? '#343434' : '#009ee7'}>
      <View row alignItems="center" gap={10}>
        <Image source={{ uri: up || settings.DEFAULT_PROFILE_PHOTO_URL }} size={40} borderRadius={20} />
        <Text flex={1} fontFamily={appTheme.MontserratExtraBold} color={appTheme.white}>
          {nm}
        </Text>
        {!!card.logo && <SvgImage uri={card.logo} width={40} height={40} />}
      </View>
      {isSubscriber && (
        <Text right bold mt="4px" color={appTheme.white}>
          ONYX
        </Text>
      )}
      <View mt={isSubscriber ? '40px' : '60px'} style={styles.data}>
        <Entry label="CPF" value={maskCpf(cp) || ''} />
        <Entry label="Assinante desde" value={dateInWords(card.dts) || (card.dts ?? '')} />
      </View>
    </View>
  );
}

/**
 * A label above its value; an empty value leaves the label standing alone.
 */
const Entry = ({ label, value }: { label: string; value: string }) => (
  <View>
    <Text mediumTiny color={appTheme.white}>
      {label}
    </Text>
    <Text bold color={appTheme.white}>
      {value}
    </Text>
  </View>
);

/**
 * On a narrow card the second entry wraps below the first instead of being squeezed.
 */
const styles = StyleSheet.create({
  data: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
});
