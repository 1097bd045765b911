import { RefundContextProvider } from '../features/benefits/reimbursement/RefundContext';
import type { RefundRoutes } from '../types/navigation';
import { AppStack, type RouteTable, standard } from './AppStack';

const routes: RouteTable<keyof RefundRoutes> = {
  SelectRefundUser: standard,
  RefundReadRecept: standard,
  AttachmentsScreen: standard,
  BankForm: standard,
};

/** The steps of one refund request, which is forgotten when they are left. */
export const RefundStack = () => (
  <RefundContextProvider>
    <AppStack routes={routes} />
  </RefundContextProvider>
);
