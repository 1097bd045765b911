/**
 * Handlers of features that aren't built yet: their actions reach the reducers and start nothing more. Whoever
 * builds one takes its name out of here and puts the real one into the table of `effects.ts`.
 */
function* nothing() {}

// Answering an order that the pharmacy has changed.
export const getNegotiationInfo = nothing;
export const checkPrices = nothing;
export const calculateNegotiationTotal = nothing;
export const onAddNegotiation = nothing;
export const onSubstractNegotiation = nothing;
export const setAction = nothing;
export const setSelectedOption = nothing;
