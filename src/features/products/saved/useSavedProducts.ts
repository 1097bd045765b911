import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import type { SavedProduct } from '../../../services/savedProducts';
import { useAppSelector } from '../../../store';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { useOpenProduct } from '../shared/useOpenProduct';

type Source<Entry> = {
  fetchList: () => Promise<Entry[]>;
  /** Answers what is left. */
  deleteEntry: (entry: Entry) => Promise<Entry[]>;
  /** Said when a product can't be opened. */
  failure: string;
};

/** A list of products that the service keeps for the user; loaded again whenever it comes into view. */
export function useSavedProducts<Entry extends SavedProduct>({
  fetchList,
  deleteEntry,
  failure,
}: Source<Entry>) {
  const navigation = useNavigation();
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const [list, setList] = useState<Entry[]>();
  const [isFailed, setFailed] = useState(false);
  const { open, ...lookUp } = useOpenProduct(failure);

  /** Of a load and a deletion that cross, the later one tells how the list is now. */
  const turn = useRef(0);
  const load = useCallback(async () => {
    const mine = ++turn.current;
    setFailed(false);
    try {
      const found = await fetchList();
      if (mine === turn.current) setList(found);
    } catch {
      if (mine === turn.current) setFailed(true);
    }
  }, [fetchList]);
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );

  const deleteItem = async (entry: Entry) => {
    const mine = ++turn.current;
    try {
      const left = await deleteEntry(entry);
      if (mine === turn.current) setList(left);
    } catch {
      // An answer that didn't come says nothing: the list does.
      const left = await fetchList().catch(() => undefined);
      if (left && mine === turn.current) setList(left);
      if (left && !left.some(({ ia }) => ia === entry.ia)) return;
      showAlert('Saluvia', 'Não foi possível excluir o item. Verifique sua conexão e tente novamente.');
    }
  };

  return {
    list,
    /** Nothing could be loaded yet; later the last list stays. */
    isFailed: isFailed && !list,
    load,
    deleteItem,
    /** At the pharmacy in use now: its price is the one that the cart takes. */
    openEntry: (id: number, pid: number) =>
      open(id, section?.partner_id, medicine =>
        openInTab(navigation, 'Search', 'Description', { medicine, fromProm: pid, partner_id: pid }),
      ),
    ...lookUp,
  };
}
