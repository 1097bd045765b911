/*
 * Draws one offer from top to bottom: photos, name, tag, price, laboratory, description and then
 * its days. How a day looks is left to the caller through `renderDay`, so nothing here depends on
 * slots or on the chosen hour. The photos keep the number of the page in view as their own state,
 * which the pager sets and the dots read.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PageDots } from '../../../components/lists/PageDots';
import { Pager } from '../../../components/lists/Pager';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';
import type { HealthOffer, OfferDay } from '../../../types/bookings';
import { formatMoney } from '../../../utils/formatMoney';

type Props = { offer: HealthOffer; renderDay: (day: OfferDay) => ReactNode };

/** A laboratory's offer, with its free hours. */
export const OfferItem = ({ offer, renderDay }: Props) => (
  <View alignItems="center" py="20px">
    <Photos photos={offer.photos} />
    <View alignSelf="stretch" alignItems="center" px="15px" gap={10}>
      <Text middle bold center accessibilityRole="header">
        {offer.name}
      </Text>
      {!!offer.tag && (
        <Text center color={appTheme.electricBlue} style={styles.tag}>
          {offer.tag}
        </Text>
      )}
      <Text middle bold center>
        {formatMoney(offer.price)}
      </Text>
      <Text center>
        Procedimento realizado por <Text bold>{offer.lab_name}</Text>
      </Text>
      {!!offer.description && <Text center>{offer.description}</Text>}
      <View alignItems="center" mt="10px">
        <Text bold>Horários disponíveis</Text>
        <Text color={appTheme.grey60}>Horário de Brasília</Text>
      </View>
      {offer.days.map((day, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the days stay as they were loaded
        <View key={place} alignSelf="stretch" alignItems="center" gap={5}>
          {renderDay(day)}
        </View>
      ))}
    </View>
  </View>
);

/**
 * The hooks run before the early return for an offer without photos, since React needs them in the
 * same order on each render. The dots appear from two photos on. Each picture is 10 narrower than
 * the window, so a width of 390 gives 380, and it follows a rotation of the device.
 */
function Photos({ photos }: Pick<HealthOffer, 'photos'>) {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  if (!photos.length) return null;
  return (
    // Without `stretch`, the row of photos takes all the available height on phones.
    <View alignSelf="stretch" mb="10px">
      <Pager
        items={photos}
        onPage={setShown}
        renderItem={({ ds_url }) => (
          <Image
            source={{ uri: ds_url }}
            resizeMode="contain"
            style={[styles.photo, { width: width - 10 }]}
          />
        )}
      />
      {photos.length > 1 && <PageDots count={photos.length} active={shown} />}
    </View>
  );
}

/**
 * `photo` has no width here because that depends on the window and is added while rendering.
 */
const styles = StyleSheet.create({
  photo: { height: 130, borderRadius: 10, alignSelf: 'center' },
  tag: { padding: 8, borderWidth: 1, borderRadius: 8, borderColor: appTheme.blue },
});
