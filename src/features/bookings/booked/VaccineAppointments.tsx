import { BookedList } from './BookedList';

/** The user's booked vaccines. */
export const VaccineAppointments = () => <BookedList kind="vaccine" />;
