import { formButton } from '../formButton';

/** The shape of the welcome screen's buttons, which are stacked. */
export const buttonShape = { ...formButton, btnSize: { minHeight: 52, margin: 0, marginBottom: 14 } };
