import { ClockIllustration } from '../../../components/illustrations/ClockIllustration';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { Loading } from '../../../components/pages/Loading';
import { deleteViewedProduct, fetchViewedProducts, type HistoryEntry } from '../../../services/savedProducts';
import { useNavigation } from '../../../utils/useNavigation';
import { ProductLoadingModal } from '../shared/ProductLoadingModal';
import { SavedProductList } from './SavedProductList';
import { useSavedProducts } from './useSavedProducts';

const source = {
  fetchList: fetchViewedProducts,
  deleteEntry: ({ id }: HistoryEntry) => deleteViewedProduct(id),
  failure: 'Ocorreu um erro ao carregar produto',
};

/** The products that the user has viewed. */
export function MySearch() {
  const navigation = useNavigation();
  const { list, isFailed, reload, deleteItem, openEntry, isLoading, cancel } = useSavedProducts(source);
  if (isFailed) return <LoadFailed onRetry={reload} />;
  if (!list) return <Loading />;
  return (
    <>
      <ProductLoadingModal loading={isLoading} onClose={cancel} />
      <SavedProductList
        list={list}
        deleteItem={deleteItem}
        onPress={openEntry}
        title="Minhas pesquisas"
        emptyText="Você ainda não pesquisou!"
        emptyLabel="Pesquise agora"
        isSvg
        emptyImage={ClockIllustration}
        onPressEmpty={() => navigation.navigate('Search', { screen: 'UserMyDrugsItems' })}
      />
    </>
  );
}
