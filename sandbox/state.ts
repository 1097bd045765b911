import { seedAccounts } from './data/accounts';

export type StoredFile = { content: Buffer; contentType: string };

/** Everything that requests change. Fixed tables (products, streets) stay in `data/`. */
export const seed = () => ({
  accounts: seedAccounts(),
  /** Uploaded files by the path under which they can be fetched again. */
  files: new Map<string, StoredFile>(),
  acceptedTerms: [] as { user_id: number; term_id: number; st_accept: number }[],
  /** Prescription files linked to orders, as posted. */
  prescriptions: [] as Record<string, unknown>[],
  lastDeviceId: 500,
  lastId: 9000,
});

export type State = ReturnType<typeof seed>;

/** A new id, larger than any of the seeds. */
export const nextId = (state: State) => ++state.lastId;

export const findAccount = (state: State, id: unknown) =>
  state.accounts.find(account => account.record.id === Number(id));
