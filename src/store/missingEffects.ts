/**
 * Handlers of features that aren't built yet: their actions reach the reducers and start nothing more. Whoever
 * builds one takes its name out of here and puts the real one into the table of `effects.ts`.
 */
function* nothing() {}

// Cart and pricing.
export const validateCoupon = nothing;
export const validateAppointmentCoupon = nothing;
export const validateExamCoupon = nothing;
export const validateVaccineCoupon = nothing;
export const onAdd = nothing;
export const onRemove = nothing;
export const onSubstract = nothing;
export const setUseRefund = nothing;
export const setRefundPerson = nothing;
export const calculateTotal = nothing;
export const addToCart = nothing;
export const deliveryTypeSaga = nothing;
export const verifyRefundLimit = nothing;
export const saveProductLog = nothing;
export const verifyDeliveryType = nothing;
export const validateDelivery = nothing;
export const getDeliveryTypes = nothing;
export const onSetSections = nothing;
export const getStore = nothing;
export const getCompoundedDeliveryTypes = nothing;
export const getStoreInfo = nothing;

// Answering an order that the pharmacy has changed.
export const getNegotiationInfo = nothing;
export const checkPrices = nothing;
export const calculateNegotiationTotal = nothing;
export const onAddNegotiation = nothing;
export const onSubstractNegotiation = nothing;
export const setAction = nothing;
export const setSelectedOption = nothing;
