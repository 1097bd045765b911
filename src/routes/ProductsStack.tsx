import type { ProductsRoutes } from '../types/navigation';
import { createStack, noHeader, standard } from './stack';

export const ProductsStack = createStack<keyof ProductsRoutes>({
  UserMyDrugsItems: noHeader,
  Scanner: standard,
  Description: standard,
  GenericMedicines: standard,
  Manufacturer: standard,
  UserMenus: noHeader,
  MedicineBottle: standard,
  UserGenericDrugsItems: standard,
});
