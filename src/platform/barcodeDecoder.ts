/** Phones decode in their camera service. */
export const prepareDecoder = async () => undefined;
