import type { OrdersRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable, standard } from './AppStack';

export const ordersRoutes: RouteTable<keyof OrdersRoutes> = {
  UserMyPurchases: noHeader,
  UserDrugstorsStatus: standard,
  Negotiation: standard,
  CompoundedPartners: standard,
  TrackingCode: standard,
  LockerInstructions: standard,
  Feeds: { title: 'Página da web' },
  Telemedicine: standard,
  PharmacyEvaluation: standard,
  Chat: noHeader,
};

export const OrdersStack = () => <AppStack routes={ordersRoutes} />;

/** On these pages the user types or reads at length, so the tab bar makes room. */
export const routesWithoutTabBar: (keyof OrdersRoutes)[] = [
  'Negotiation',
  'CompoundedPartners',
  'TrackingCode',
  'LockerInstructions',
  'Chat',
];
