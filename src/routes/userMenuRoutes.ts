import type { UserMenuRoutes } from '../types/navigation';
import { noHeader, type RouteTable, standard } from './AppStack';

/** The account routes, which both the home stack and the onboarding take into their own tables. */
export const userMenuRoutes: RouteTable<keyof UserMenuRoutes> = {
  UserMenus: noHeader,
  MyProfile: standard,
  ChangePassword: standard,
  Sorry: { title: 'Produto não encontrado' },
  Success: standard,
  MySettings: noHeader,
  HealthInfoB2B: standard,
};
