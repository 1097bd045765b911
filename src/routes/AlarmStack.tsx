import type { AlarmRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable } from './AppStack';

const routes: RouteTable<keyof AlarmRoutes> = { AlarmScreen: noHeader };

/** Takes the place of every flow while a medicine alarm rings. */
export const AlarmStack = () => <AppStack routes={routes} />;
