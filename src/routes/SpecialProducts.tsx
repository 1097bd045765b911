import { AppHeader } from '../components/headers/AppHeader';
import { appTheme } from '../components/theme/appTheme';
import type { ScreenProps, SpecialProductsRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable, standard } from './AppStack';

const routes: RouteTable<keyof SpecialProductsRoutes> = {
  Main: { header: () => <AppHeader back customText="Tratamentos Gratuitos" color={appTheme.lightBlue} /> },
  SpecialProductsList: noHeader,
  SpecialProductDetail: standard,
  SpecialProductForm: standard,
};

/** The free treatments; their first screen gets the parameters that the area was opened with. */
export const SpecialProducts = ({ route }: ScreenProps<'SpecialProducts'>) => (
  <AppStack routes={routes} firstParams={route.params} />
);
