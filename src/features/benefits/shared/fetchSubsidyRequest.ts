/*
 * Fetches one request by its id, converts it into a row and shows its details, while it tells the
 * caller when the loading starts and ends.
 */
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequest } from '../../../services/benefits';
import { tellFailure } from '../../../services/replies';
import type { AppNavigation } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { requestToExtractDTO } from '../requestRows';

/** Loads a request and opens it above the wallet, unless `isWanted` returns false by then. */
export async function fetchSubsidyRequest(
  id: Numeric,
  navigation: Pick<AppNavigation, 'navigate'>,
  setLoading: (isLoading: boolean) => void = () => undefined,
  isWanted = () => true,
) {
  setLoading(true);
  try {
    const [row] = requestToExtractDTO(await getSubsidyRequest(id));
    if (!isWanted()) return;
    if (!row) return showAlert('Saluvia', 'Não encontramos esta solicitação.');
    // Comes first, so that going back from the details leads to the wallet.
    navigation.navigate('SubsidyMain');
    navigation.navigate('SubsidyDetails', row);
  } catch (cause) {
    if (isWanted()) tellFailure(cause);
  } finally {
    // Runs after the early returns and failures too, so the loading state always ends.
    setLoading(false);
  }
}
