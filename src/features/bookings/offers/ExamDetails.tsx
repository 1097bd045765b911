/*
 * Opens the details shared by all offers with the route's exam.
 */
import type { ScreenProps } from '../../../types/navigation';
import { OfferDetails } from './OfferDetails';

export const ExamDetails = ({ route }: ScreenProps<'ExamDetails'>) => (
  <OfferDetails kind="exam" itemId={route.params.exam_id} />
);
