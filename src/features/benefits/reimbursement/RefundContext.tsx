/*
 * Joins the attachments, the payout data and the submission of one reimbursement into a single
 * context value for its screens.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import type { RefundPerson } from '../../../types/user';
import { useAttachments } from './useAttachments';
import { usePayout } from './usePayout';
import { useSubmission } from './useSubmission';

function RefundHooks() {
  const [employee, setEmployee] = useState<RefundPerson>();
  const attachments = useAttachments();
  const payout = usePayout();
  // Comes last because it needs the employee, the files and the payout data of the current render.
  const submission = useSubmission({ employee, ...attachments, ...payout });
  return { setEmployee, ...attachments, ...payout, ...submission };
}

/**
 * Null marks a missing provider, which `useRefundContext` turns into an error.
 */
const RefundContext = createContext<ReturnType<typeof RefundHooks> | null>(null);

/** Holds one reimbursement while its screens are open: leaving them forgets it. */
export const RefundContextProvider = ({ children }: { children: ReactNode }) => (
  <RefundContext.Provider value={RefundHooks()}>{children}</RefundContext.Provider>
);

export function useRefundContext() {
  const state = useContext(RefundContext);
  if (!state) throw new Error('The screen stands outside a RefundContextProvider');
  return state;
}
