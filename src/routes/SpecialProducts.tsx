import { AppHeader } from '../components/headers/AppHeader';
import { appTheme } from '../components/theme/appTheme';
import { SpecialProductsProvider } from '../features/treatments/SpecialProductsContext';
import type { ScreenProps, SpecialProductsRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable, standard } from './AppStack';
import { screen } from './lazyScreen';

const routes: RouteTable<keyof SpecialProductsRoutes> = {
  Main: { header: () => <AppHeader back customText="Tratamentos Gratuitos" color={appTheme.lightBlue} /> },
  SpecialProductsList: noHeader,
  SpecialProductDetail: standard,
  SpecialProductForm: standard,
};

// "Main" is also the name of a tab, so `screens.ts` can't hold this screen.
const screens = {
  Main: screen(() => import('../features/treatments/SpecialProductsMain'), 'SpecialProductsMain'),
};

/** The free treatments; their first screen gets the parameters that the area was opened with. */
export const SpecialProducts = ({ route }: ScreenProps<'SpecialProducts'>) => (
  <SpecialProductsProvider>
    <AppStack routes={routes} screens={screens} firstParams={route.params} />
  </SpecialProductsProvider>
);
