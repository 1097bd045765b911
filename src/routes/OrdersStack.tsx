import type { OrdersRoutes } from '../types/navigation';
import { createStack, noHeader, standard } from './stack';

export const OrdersStack = createStack<keyof OrdersRoutes>({
  UserMyPurchases: noHeader,
  UserDrugstorsStatus: standard,
  Negotiation: standard,
  CompoundedPartners: standard,
  TrackingCode: standard,
  LockerInstructions: standard,
  Feeds: standard,
  Telemedicine: standard,
  PharmacyEvaluation: standard,
  Chat: standard,
});

/** On these pages the user types or reads at length, so the tab bar makes room. */
export const routesWithoutTabBar: (keyof OrdersRoutes)[] = [
  'Negotiation',
  'CompoundedPartners',
  'TrackingCode',
  'LockerInstructions',
  'Chat',
];
