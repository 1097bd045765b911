import { BookedList } from './BookedList';

/** The user's booked exams. */
export const ExamAppointments = () => <BookedList kind="exam" />;
