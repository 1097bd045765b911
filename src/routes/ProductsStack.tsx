/*
 * Defines the stack of the search tab, which opens with `UserMyDrugsItems`; the stack draws a
 * header on all but two of its routes.
 */
import type { ProductsRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable, standard } from './AppStack';

export const productsRoutes: RouteTable<keyof ProductsRoutes> = {
  UserMyDrugsItems: noHeader,
  Scanner: standard,
  Description: standard,
  GenericMedicines: standard,
  Manufacturer: standard,
  UserMenus: noHeader,
  MedicineBottle: standard,
  UserGenericDrugsItems: standard,
};

export const ProductsStack = () => <AppStack routes={productsRoutes} />;
