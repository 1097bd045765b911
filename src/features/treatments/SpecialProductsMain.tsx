/*
 * Shows two tabs, the categories of treatments and the user's own enrolments. When the route
 * carries a category in `item`, the screen stores it in the shared context and goes straight on to
 * the list of products. The list gets its category through that context, not through route
 * parameters.
 */
import { useEffect, useEffectEvent } from 'react';
import { SaluviaTabs } from '../../components/headers/SaluviaTabs';
import { appTheme } from '../../components/theme';
import type { ScreenProps } from '../../types/navigation';
import type { SpecialProductCategory } from '../../types/treatments';
import { MySubscriptions } from './MySubscriptions';
import { useSpecialProductsContext } from './SpecialProductsContext';
import { SpecialTreatmentsCategories } from './SpecialTreatmentsCategories';

// "MySuscriptions" is the route's name, which is spelled so.
const tabs = [
  { key: 'Categories', title: 'Disponíveis', Page: SpecialTreatmentsCategories },
  { key: 'MySuscriptions', title: 'Inscrições', Page: MySubscriptions },
];

/** The free treatments by disease, and the user's enrolments. */
export function SpecialProductsMain({ navigation, route }: ScreenProps<'Main'>) {
  const { setSelectedCategory } = useSpecialProductsContext();
  const openFirstCategory = useEffectEvent(() => {
    const { item } = (route.params ?? {}) as { item?: SpecialProductCategory };
    if (!item) return;
    setSelectedCategory(item);
    navigation.navigate('SpecialProductsList');
  });
  // Runs on mount only, so coming back from the list doesn't open it again. The effect event still
  // reads the current route and navigation without making them dependencies.
  useEffect(() => openFirstCategory(), []);
  return (
    <SaluviaTabs
      routes={tabs}
      activeColor={appTheme.white}
      inactiveColor={appTheme.white}
      backgroundColor={appTheme.lightBlue}
    />
  );
}
