import { AppHeader } from '../components/headers/AppHeader';
import type { LoginRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';

const routes: RouteTable<keyof LoginRoutes> = {
  Login: { header: () => <AppHeader /> },
  CpfOrCode: standard,
  CreateAccount: standard,
  SignIn: standard,
  ForgotPassword: standard,
  Terms: standard,
  MedicineBottle: standard,
  ActivateBenefit: standard,
  ChangePassword: standard,
  SelectCompany: standard,
};

/** What a signed-out user sees. */
export const LoginStack = () => <AppStack routes={routes} />;
