import { AppHeader } from '../components/headers/AppHeader';
import type { OnboardingRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';
import { userMenuRoutes } from './userMenuRoutes';

const routes: RouteTable<keyof OnboardingRoutes> = {
  B2C: { header: () => <AppHeader profileImage /> },
  SelectCompany: { title: 'Empresa' },
  CreateAccount: { title: 'Cadastro' },
  ...userMenuRoutes,
  MedicineBottle: standard,
};

/** The onboarding of a signed-in user whom no company has taken in yet. */
export const B2CStack = () => <AppStack routes={routes} />;
