/*
 * Renders the shared `ItemChoice` with its kind fixed to vaccines.
 */
import { ItemChoice } from './ItemChoice';

export const Vaccines = () => <ItemChoice kind="vaccine" />;
