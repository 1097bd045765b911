import { store } from '../../../store';
import type { RouteName } from '../../../types/navigation';
import { isOn } from '../../../utils/amounts';
import { type Navigator, openWallet, seeMorePromotions } from './openers';

type Destination = {
  /** Name in links, push messages, banners and the services' texts. */
  action?: string;
  /** Id of the home's tile. */
  tile?: string;
  opens: RouteName | ((navigation: Navigator) => unknown);
};

/**
 * What links, messages, banners and tiles open. The names are stored on servers, so they can't be changed. Destinations with
 * arguments are in home/actions/feedOperations.ts and home/tiles/tileActions.ts.
 */
const destinations: Destination[] = [
  { action: 'treatments', tile: 'my_treatment', opens: 'MyTreatments' },
  { action: 'coupons', opens: 'Coupons' },
  { action: 'invitation', tile: 'recommendation', opens: 'Invitation' },
  { action: 'exam', tile: 'exam', opens: 'Exams' },
  { action: 'exams_appointments', tile: 'exams_appointments', opens: 'ExamAppointments' },
  { action: 'vaccine', tile: 'vaccine', opens: 'Vaccines' },
  { action: 'vaccines_appointments', tile: 'vaccines_appointments', opens: 'VaccineAppointments' },
  { action: 'appointments', tile: 'my_appointments', opens: 'MySettings' },
  { action: 'schedule_appointment', tile: 'consultation', opens: 'EspecialityChoose' },
  { action: 'favorites', tile: 'favorites', opens: 'MyFavorites' },
  { action: 'search_history', tile: 'historic', opens: 'MySearch' },
  { action: 'help', opens: 'FAQ' },
  { action: 'scheduled_purchases', tile: 'scheduled_purchases', opens: 'ScheduledPurchases' },
  { action: 'edit_profile', opens: 'MyProfile' },
  { action: 'health', tile: 'health', opens: 'HealthInfoB2B' },
  {
    action: 'dependents',
    tile: 'dependents',
    // Dependents could remove one another from the benefit there.
    opens: navigation => !isOn(store.getState().user.st_dependent) && navigation.navigate('MyDependents'),
  },
  { tile: 'club', opens: 'Wallet' },
  { tile: 'saluclub', opens: 'SaluClubMain' },
  { action: 'search_name', tile: 'search_name', opens: seeMorePromotions },
  { action: 'refund', tile: 'refund', opens: openWallet },
  {
    action: 'my_requests',
    tile: 'request',
    opens: navigation => navigation.navigate('Orders', { screen: 'UserMyPurchases' }),
  },
  { action: 'payments', opens: navigation => navigation.navigate('MyCards', { at_menu: true }) },
];

/** Returns the function that opens a destination; undefined if the name isn't in the table. */
export function findDestination(source: 'action' | 'tile', name: string) {
  const opens = destinations.find(each => each[source] === name)?.opens;
  return typeof opens === 'string' ? (navigation: Navigator) => navigation.navigate(opens as string) : opens;
}
