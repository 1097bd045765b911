/*
 * The booked list, fixed to vaccines.
 */
import { BookedList } from './BookedList';

export const VaccineAppointments = () => <BookedList kind="vaccine" />;
