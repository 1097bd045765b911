import type { RefundRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';

const routes: RouteTable<keyof RefundRoutes> = {
  SelectRefundUser: standard,
  RefundReadRecept: standard,
  AttachmentsScreen: standard,
  BankForm: standard,
};

/** The steps of one refund request. */
export const RefundStack = () => <AppStack routes={routes} />;
