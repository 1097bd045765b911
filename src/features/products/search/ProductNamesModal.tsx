/*
 * Connects the general name window with the product suggestions. The store supplies the section,
 * sponsor, delivery place and user, which go to `suggestNames` along with the typed text. The past
 * searches in `info.historic` are the names to begin with.
 */
import { SearchNamesModal } from '../../../components/inputs/SearchNamesModal';
import { type PastSearch, suggestNames } from '../../../services/productSearch';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';

type Props = {
  info: { historic?: PastSearch[] };
  /** Closes the window and searches for the name. */
  selectName: (name: string) => void;
  onClose: () => void;
  openSearch: boolean;
  /** The current search term. */
  outsideTerm: string;
};

/**
 * One shared array, so that a missing `historic` gives the same `beginNames` in each render
 * instead of a new empty list.
 */
const none: PastSearch[] = [];

/** Suggests product names while the user types. */
export function ProductNamesModal({ info, selectName, onClose, openSearch, outsideTerm }: Props) {
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const sponsor = useAppSelector(({ cart }) => cart.sponsor);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const user = useAppSelector(state => state.user);
  // Serves a suggested name and the help text alike, so both start the search first and are then
  // reported to the tracker.
  const select = (name: string) => {
    selectName(name);
    tracker('search_term', { name });
  };
  return (
    <SearchNamesModal<PastSearch>
      openSearch={openSearch}
      onClose={onClose}
      onPress={select}
      beginNames={info.historic ?? none}
      title="Mais comprados"
      helpText={(term = '') => `Pesquisar por "${term}"`}
      onPressHelpText={select}
      itemName="nome_medicamento"
      secondaryItemName="history_product"
      outsideTerm={outsideTerm}
      emptyListText="Não encontramos o produto que você procura"
      filterFunction={text => suggestNames({ delivery, section, user }, sponsor, text)}
    />
  );
}
