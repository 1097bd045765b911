import type { AddressRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable } from './AppStack';

const routes: RouteTable<keyof AddressRoutes> = { ChooseLocation: noHeader };

/** Shown until the user has said where to deliver. */
export const AddressStack = () => <AppStack routes={routes} />;
