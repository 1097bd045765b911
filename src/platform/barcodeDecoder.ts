/** Phones decode in their camera service. */
export {};
