import { images } from '../../../components/images';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { type FavoriteEntry, fetchFavorites, saveFavorite } from '../../../services/savedProducts';
import { useNavigation } from '../../../utils/useNavigation';
import { ProductLoadingModal } from '../shared/ProductLoadingModal';
import { SavedProductList } from './SavedProductList';
import { useSavedProducts } from './useSavedProducts';

const source = {
  fetchList: fetchFavorites,
  deleteEntry: async (entry: FavoriteEntry) => {
    await saveFavorite(entry.ia, false, entry);
    return fetchFavorites();
  },
  failure: 'Ocorreu um erro ao carregar favorito',
  reloadFailure: 'Verifique sua conexão',
};

/** The products that the user starred. */
export function MyFavorites() {
  const navigation = useNavigation();
  const { list, isFailed, reload, deleteItem, openEntry, isLoading, cancel } = useSavedProducts(source);
  if (isFailed) return <LoadFailed onRetry={reload} />;
  if (!list) return <LoadingScreen />;
  return (
    <>
      <ProductLoadingModal loading={isLoading} onClose={cancel} />
      <SavedProductList
        list={list}
        deleteItem={deleteItem}
        onPress={openEntry}
        title="Meus favoritos"
        emptyText="Você ainda não adicionou nenhum favorito"
        emptyLabel="Adicionar favorito"
        emptyImage={images.starFavorite}
        onPressEmpty={() => navigation.navigate('Search', { screen: 'UserMyDrugsItems' })}
      />
    </>
  );
}
