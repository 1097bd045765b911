/*
 * Gives the compounded medication flow its two pages, both under the standard header, opening with
 * the description.
 */
import type { CompoundedRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';

const routes: RouteTable<keyof CompoundedRoutes> = {
  CompoundedMedicationDescription: standard,
  PrescriptionCompoundedMedication: standard,
};

export const CompoundedStack = () => <AppStack routes={routes} />;
