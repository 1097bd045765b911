import { useEffect, useRef } from 'react';
import { showAlert } from '../../../platform/alert';
import type { SavedProduct } from '../../../services/savedProducts';
import { useAppSelector } from '../../../store';
import { openInTab } from '../../../utils/openInTab';
import { useFocusLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useOpenProduct } from '../shared/useOpenProduct';

type Source<Entry> = {
  fetchList: () => Promise<Entry[]>;
  /** Returns the remaining entries. */
  deleteEntry: (entry: Entry) => Promise<Entry[]>;
  /** Alert text if a product can't be opened. */
  failure: string;
  /** Alert text if the list can't be reloaded and so stays unchanged. */
  reloadFailure?: string;
};

/** A list of products that the service stores for the user; reloaded whenever the screen is shown. */
export function useSavedProducts<Entry extends SavedProduct>({
  fetchList,
  deleteEntry,
  failure,
  reloadFailure,
}: Source<Entry>) {
  const navigation = useNavigation();
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const { value: list, hasFailed, cause, reload, take } = useFocusLoad(fetchList);
  const { open, ...lookUp } = useOpenProduct(failure);
  useEffect(() => {
    if (cause && list && reloadFailure) showAlert(reloadFailure);
  }, [cause, list, reloadFailure]);

  const remove = async (entry: Entry) => {
    try {
      take(await deleteEntry(entry));
    } catch {
      // The deletion may still have succeeded: check the list.
      const left = await fetchList().catch(() => undefined);
      if (left) take(left);
      if (left && !left.some(({ ia }) => ia === entry.ia)) return;
      showAlert('Saluvia', 'Não foi possível excluir o item. Verifique sua conexão e tente novamente.');
    }
  };
  /** Runs deletions one after the other, so that each returned list takes all earlier ones into account. */
  const deletions = useRef(Promise.resolve());
  const deleteItem = (entry: Entry) => {
    deletions.current = deletions.current.then(() => remove(entry));
    return deletions.current;
  };

  return {
    list,
    /** The first load failed. If a later one fails, the previous list stays. */
    isFailed: hasFailed && !list,
    reload,
    deleteItem,
    /** Loads the product from the pharmacy section in use, because the cart charges that section's price. */
    openEntry: (id: number, pid: number) =>
      open(id, section?.partner_id, medicine =>
        openInTab(navigation, 'Search', 'Description', { medicine, fromProm: pid, partner_id: pid }),
      ),
    ...lookUp,
  };
}
