import type { ComponentType } from 'react';
import { Login } from '../pages/SignIn/Login';
import type { RouteName, ScreenProps } from '../types/navigation';
import { screen } from './lazyScreen';
import { PlannedScreen } from './PlannedScreen';

/**
 * The screen of each route, one line each, with `screen` from ./lazyScreen:
 * `Coupons: screen(() => import('../pages/Coupons/Coupons'), 'Coupons'),`
 * A route that is missing here shows a plain page with its name.
 */
const screens: { [Name in RouteName]?: ComponentType<ScreenProps<Name>> } = {
  // The first screen comes with the application: fetched on its own, it would show half a second later.
  Login,
  SignIn: screen(() => import('../pages/SignIn/SignIn'), 'SignIn'),
  ForgotPassword: screen(() => import('../pages/SignIn/ForgotPassword'), 'ForgotPassword'),
  ChangePassword: screen(() => import('../pages/SignIn/ChangePassword'), 'ChangePassword'),
  SelectCompany: screen(() => import('../pages/SignIn/SelectCompany'), 'SelectCompany'),
  CreateAccount: screen(() => import('../pages/CreateAccount/CreateAccount'), 'CreateAccount'),
  CpfOrCode: screen(() => import('../pages/CreateAccount/CpfOrCode'), 'CpfOrCode'),
  B2C: screen(() => import('../pages/Onboarding/B2C'), 'B2C'),
  ActivateBenefit: screen(() => import('../pages/Onboarding/ActivateBenefit'), 'ActivateBenefit'),
  ChooseLocation: screen(() => import('../pages/ChooseLocation/ChooseLocation'), 'ChooseLocation'),
  TimeoutErrorScreen: screen(() => import('../pages/Home/TimeoutErrorScreen'), 'TimeoutErrorScreen'),
  Feeds: screen(() => import('../pages/Feeds/Feeds'), 'Feeds'),
  MedicineBottle: screen(() => import('../pages/Documents/MedicineBootle'), 'MedicineBootle'),
  Terms: screen(() => import('../pages/Documents/Terms'), 'Terms'),
};

export const screenOf = (name: RouteName) => (screens[name] ?? PlannedScreen) as ComponentType<object>;
