/*
 * The booked list, fixed to exams.
 */
import { BookedList } from './BookedList';

export const ExamAppointments = () => <BookedList kind="exam" />;
