/*
 * Draws one signed plan as a card with picture, price, place, payment facts and, if there is one,
 * the reason for a payment error. The price goes through planPriceText with totalValue alone, so a
 * free plan reads R$ 0,00 and a missing price R$ -. Optional texts are tested with !! because an
 * empty string would otherwise be rendered itself, and React Native allows no bare text outside a
 * Text.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { renderImage } from '../../../components/renderImage';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ClubSignature } from '../../../types/club';
import { locationInfo } from '../place';
import { planPriceText } from '../planRules';

/**
 * Given to both kinds of image, so that a bitmap and an SVG take up the same space.
 */
const picture = { width: 90, height: 80 };

/**
 * Without onPress the card has no button at all, which suits a place that already shows the
 * details.
 */
type Props = { signature: ClubSignature; onPress?: () => void };

/** A signed plan; with `onPress` its button leads to the details. */
export const SignedPlanCard = ({ signature, onPress }: Props) => (
  <View elevation={2} style={styles.card}>
    <View row gap={10}>
      <View style={styles.picture}>
        {renderImage({ url: signature.imgUrl, imageProps: picture, svgProps: picture })}
      </View>
      <View flex={1} gap={3}>
        <Text bold>{signature.productName}</Text>
        <Text mediumTiny color={appTheme.economyGreen}>
          {signature.productDescription}
        </Text>
        <Text mediumTiny>{locationInfo(signature)}</Text>
        <Text>
          <Text bold>Valor total: </Text>
          {planPriceText({ totalValue: signature.totalValue })}
        </Text>
      </View>
    </View>
    {!!signature.productObservation && <Text mediumTiny>{signature.productObservation}</Text>}
    <View row flexWrap="wrap" gap={10}>
      <Fact label="Forma de Pagamento">{signature.brandPaymentId}</Fact>
      <Fact label="Assinatura">{signature.created}</Fact>
    </View>
    {!!signature.petName && <Fact label="Nome do pet">{signature.petName}</Fact>}
    {!!signature.reasonPaymentError && (
      <Text bold center color={appTheme.redOrange}>
        {signature.reasonPaymentError}
      </Text>
    )}
    {onPress && <GradientButton text="Ver Detalhes" onPress={onPress} style={{ marginTop: 5 }} />}
  </View>
);

/**
 * Defined below its use, which works because the card's body first runs when it is rendered, after
 * the whole module has been loaded. flexGrow lets two facts share a row's free width, and the row
 * wraps when they don't fit.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View flexGrow={1}>
    <Text bold>{label}</Text>
    <Text>{children}</Text>
  </View>
);

/**
 * The picture's frame takes 35% of the row, whatever the image measures. overflow cuts off what is
 * wider than the frame and gives the image its round corners.
 */
const styles = StyleSheet.create({
  card: { margin: 15, padding: 15, gap: 12, borderRadius: 10, backgroundColor: appTheme.white },
  picture: {
    width: '35%',
    height: 90,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
