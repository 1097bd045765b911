/*
 * Renders a partner's plans as pressable cards, or a short notice if there are none. The heading
 * depends on `portability`, but a press is handled alike in both cases: the card hands its plan to
 * `onPressItem`, and the caller decides what follows. Prices come from `planRules` and are
 * formatted here.
 */
import { StyleSheet } from 'react-native';
import { renderImage } from '../../../components/renderImage';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ClubPlan } from '../../../types/club';
import { formatMoney } from '../../../utils/formatMoney';
import { DefaultContainer } from '../DefaultContainer';
import { planPrice, verifyFullValue } from '../planRules';

type Props = {
  partnerProduct: ClubPlan[];
  onPressItem: (plan: ClubPlan) => void;
  /** True if the chosen plan will replace a signed one. */
  portability: boolean;
};

/**
 * `partnerProduct` has to be an array even before anything is loaded, because its length is read
 * here. Plan ids serve as keys, so they must be unique within the list.
 */
export const ClubPlanList = ({ partnerProduct, onPressItem, portability }: Props) => (
  <View pb="20px">
    <Text bold middle color={appTheme.poorOrange} accessibilityRole="header" style={styles.heading}>
      {portability ? 'Escolha o plano para portabilidade' : 'Conheça os planos'}
    </Text>
    {partnerProduct.map(plan => (
      <PlanCard key={plan.id} plan={plan} onPress={() => onPressItem(plan)} />
    ))}
    {!partnerProduct.length && (
      <Text center color={appTheme.gray48} m="20px">
        Nenhum plano encontrado
      </Text>
    )}
  </View>
);

const picture = { width: 90, height: 90 };

function PlanCard({ plan, onPress }: { plan: ClubPlan; onPress: () => void }) {
  // The result is either an amount to strike through or `false`. It is compared with `false`
  // itself, so an amount of 0 would still be shown.
  const fullValue = verifyFullValue(plan);
  return (
    <DefaultContainer row style={styles.card} onPress={onPress}>
      <View style={styles.picture}>
        {renderImage({ url: plan.imgUrl, imageProps: picture, svgProps: picture })}
      </View>
      <View flex={1} gap={4}>
        <Text bold>{plan.productName}</Text>
        <Text mediumTiny color={appTheme.economyGreen}>
          {plan.productDescription}
        </Text>
        {fullValue !== false && (
          <Text color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
            {formatMoney(fullValue)}
          </Text>
        )}
        <Text bold>{formatMoney(planPrice(plan))}</Text>
        <Text mediumTiny numberOfLines={3}>
          {plan.productObservation}
        </Text>
      </View>
    </DefaultContainer>
  );
}

/**
 * The picture takes 35% of the card and the texts fill the rest through `flex={1}`. `overflow`
 * clips the image to the rounded corners.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 20, marginHorizontal: 20 },
  card: { marginVertical: 10, marginHorizontal: 20, padding: 10, gap: 10 },
  picture: {
    width: '35%',
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
