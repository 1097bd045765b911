import type { ScreenProps } from '../../types/navigation';
import { MyPurchases } from './purchases/MyPurchases';

/** The orders of compounded medicines. */
export const MyManipulatedPurchases = ({ navigation, route }: ScreenProps<'MyManipulatedPurchases'>) => (
  <MyPurchases type="Z" manipulated hasCompounded={route.params.hasCompounded} navigation={navigation} />
);
