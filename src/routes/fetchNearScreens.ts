import { fetchIcons } from '../components/Icon';
import { fetchPlaceChooser } from '../features/places/shared/ChooseLocation';
import { whenIdle } from '../utils/whenIdle';
import { fetchScreen } from './screens';

/** What people open most from the home, the search and the menu. */
const near = [
  // The arrow in most headers.
  () => fetchIcons('Ionicons'),
  () => fetchScreen('UserMyDrugsItems'),
  () => fetchScreen('UserMyPurchases'),
  () => fetchScreen('FAQ'),
  () => fetchScreen('UserMenus'),
  fetchPlaceChooser,
  () => fetchScreen('Card'),
  () => fetchScreen('Description'),
  () => fetchScreen('SubsidyMain'),
  () => fetchScreen('MySettings'),
];

/**
 * Fetches the code of the most opened screens while the home is idle, so that the first tap needn't wait for it.
 * Fetching one at a time leaves room for taps in between.
 */
export async function fetchNearScreens() {
  for (const fetchCode of near) {
    await new Promise<void>(whenIdle);
    // Opening the screen tries again, and shows a failure.
    await fetchCode()?.catch(() => undefined);
  }
}
