import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { UserMenuRoutes } from '../types/navigation';
import { noHeader, standard } from './stack';

/** The account routes, which both the home stack and the onboarding take into their own tables. */
export const userMenuRoutes: Record<keyof UserMenuRoutes, NativeStackNavigationOptions> = {
  UserMenus: noHeader,
  MyProfile: standard,
  ChangePassword: standard,
  Sorry: standard,
  Success: standard,
  MySettings: noHeader,
  HealthInfoB2B: standard,
};
