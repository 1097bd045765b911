/*
 * Shows the user's coupons in two tabs, usable and no longer usable, above a floating button that
 * leads to the promotions.
 */
import { View } from 'react-native';
import { FloatingGradientButton } from '../../components/buttons/FloatingGradientButton';
import { SaluviaTabs } from '../../components/headers/SaluviaTabs';
import type { ScreenProps } from '../../types/navigation';
import { useNavigation } from '../../utils/useNavigation';
import { showPromotions } from './shared/CouponDetailModal';
import { CouponList } from './shared/CouponList';

/**
 * Defined outside the screen so that each page keeps its identity between renders; a component
 * created inside would be mounted anew each time.
 */
const Actives = () => <CouponList actives navigation={useNavigation()} />;
const Unactives = () => <CouponList navigation={useNavigation()} />;

const tabs = [
  { key: 'actives', title: 'Ativos', Page: Actives },
  { key: 'unactives', title: 'Inativos', Page: Unactives },
];

export const Coupons = ({ navigation }: ScreenProps<'Coupons'>) => (
  <View style={{ flex: 1 }}>
    <SaluviaTabs routes={tabs} />
    <FloatingGradientButton text="IR PARA PROMOÇÕES" onPress={() => showPromotions(navigation)} />
  </View>
);
