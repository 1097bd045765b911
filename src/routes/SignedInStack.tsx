import { AppHeader } from '../components/headers/AppHeader';
import type { SignedInRoutes } from '../types/navigation';
import { AppStack, noHeader, type RouteTable } from './AppStack';
import { CartStack } from './CartStack';
import { CompoundedStack } from './CompoundedStack';
import { Tabs } from './Tabs';

/** Not a system modal: over one, an iPhone shows none of the application's dialogs and messages. */
const modal = { animation: 'slide_from_bottom' } as const;

const routes: RouteTable<keyof SignedInRoutes> = {
  Tabs: noHeader,
  Cart: { ...modal, ...noHeader },
  SaluClubCart: { ...modal, ...noHeader },
  CompoundedMedication: { ...modal, ...noHeader },
  Compare: { ...modal, header: () => <AppHeader back /> },
};

const screens = { Tabs, Cart: CartStack, CompoundedMedication: CompoundedStack };

/** What a signed-in user with a delivery place sees: the tabs, and the flows that cover them. */
export const SignedInStack = () => <AppStack routes={routes} screens={screens} />;
