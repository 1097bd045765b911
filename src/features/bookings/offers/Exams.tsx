/*
 * Opens the choice of an item for exams, without route params.
 */
import { ItemChoice } from './ItemChoice';

export const Exams = () => <ItemChoice kind="exam" />;
