/*
 * Lists the pages of the signed-out flow, which opens with `Login`.
 */
import { AppHeader } from '../components/headers/AppHeader';
import type { LoginRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';

/**
 * A `title` reaches screen readers through the stack's default header. `Login` replaces that
 * header, so it passes `unseenTitle` itself.
 */
const routes: RouteTable<keyof LoginRoutes> = {
  Login: { header: () => <AppHeader unseenTitle="Boas-vindas" /> },
  CpfOrCode: standard,
  CreateAccount: { title: 'Cadastro' },
  SignIn: { title: 'Acesso à conta' },
  ForgotPassword: { title: 'Recuperar senha' },
  Terms: { title: 'Termos de uso' },
  MedicineBottle: standard,
  ActivateBenefit: standard,
  ChangePassword: standard,
  SelectCompany: { title: 'Empresa' },
};

/** What a signed-out user sees. */
export const LoginStack = () => <AppStack routes={routes} />;
