import { formButton } from '../formButton';

/** The welcome screen's buttons lie one under the other. */
export const buttonShape = { ...formButton, btnSize: { minHeight: 52, margin: 0, marginBottom: 14 } };
