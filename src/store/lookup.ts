/** A list, or the service's whole response. */
export type LookupData = unknown[] | Record<string, unknown>;

/** State of a slice that sends one kind of request and keeps the last response. */
export interface LookupState {
  data: LookupData;
  loading: boolean;
  error: string | null;
}

export const emptyLookup: LookupState = { data: [], loading: false, error: null };

export const lookupTypes = <Prefix extends string>(prefix: Prefix) =>
  ({
    GET_REQUEST: `${prefix}/GET_REQUEST`,
    GET_SUCCESS: `${prefix}/GET_SUCCESS`,
    GET_FAILURE: `${prefix}/GET_FAILURE`,
  }) as const;

/** Creators of the success and failure actions; each slice exports them under names of its own. */
export const lookupAnswers = (prefix: string) => {
  const types = lookupTypes(prefix);
  return {
    success: (data: LookupData) => ({ type: types.GET_SUCCESS, payload: { data } }),
    failure: (error: string) => ({ type: types.GET_FAILURE, payload: { error } }),
  };
};

export interface LookupAction {
  type: string;
  payload?: { data?: LookupData; error?: string };
}

export const lookupReducer = (prefix: string) => {
  const types = lookupTypes(prefix);
  return (state: LookupState = emptyLookup, { type, payload }: LookupAction): LookupState => {
    switch (type) {
      case types.GET_REQUEST:
        return { ...state, loading: true };
      case types.GET_SUCCESS:
        return { data: payload?.data ?? [], loading: false, error: null };
      case types.GET_FAILURE:
        return { ...state, loading: false, error: payload?.error ?? null };
      default:
        return state;
    }
  };
};
