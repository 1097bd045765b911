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
  /** Answers what is left. */
  deleteEntry: (entry: Entry) => Promise<Entry[]>;
  /** Said when a product can't be opened. */
  failure: string;
  /** Said when the list can't be loaded again, and the old one stays. */
  reloadFailure?: string;
};

/** A list of products that the service keeps for the user; loaded again whenever it comes into view. */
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
      // An answer that didn't come says nothing: the list does.
      const left = await fetchList().catch(() => undefined);
      if (left) take(left);
      if (left && !left.some(({ ia }) => ia === entry.ia)) return;
      showAlert('Saluvia', 'Não foi possível excluir o item. Verifique sua conexão e tente novamente.');
    }
  };
  /** One after the other: each answers what is left after all before it. */
  const deletions = useRef(Promise.resolve());
  const deleteItem = (entry: Entry) => {
    deletions.current = deletions.current.then(() => remove(entry));
    return deletions.current;
  };

  return {
    list,
    /** Nothing could be loaded yet; later the last list stays. */
    isFailed: hasFailed && !list,
    reload,
    deleteItem,
    /** At the pharmacy in use now: its price is the one that the cart takes. */
    openEntry: (id: number, pid: number) =>
      open(id, section?.partner_id, medicine =>
        openInTab(navigation, 'Search', 'Description', { medicine, fromProm: pid, partner_id: pid }),
      ),
    ...lookUp,
  };
}
