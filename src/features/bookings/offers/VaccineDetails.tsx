/*
 * Opens the shared offer screen for the vaccine whose id came with the route.
 */
import type { ScreenProps } from '../../../types/navigation';
import { OfferDetails } from './OfferDetails';

export const VaccineDetails = ({ route }: ScreenProps<'VaccineDetails'>) => (
  <OfferDetails kind="vaccine" itemId={route.params.vaccine_id} />
);
