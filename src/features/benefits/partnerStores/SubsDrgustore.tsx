/*
 * Renders what `usePartnerStores` reports: an error page, a request for the location or the list
 * of stores. The hook's single `load` serves as retry and, at the end of the list, fetches the
 * next page.
 */
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { images } from '../../../components/images';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';
import { Authorazation } from '../../products/shared/Authorazation';
import { PictureHeader } from '../information/PictureHeader';
import { SubsDrugstoreItem } from './SubsDrugstoreItem';
import { usePartnerStores } from './usePartnerStores';

/** The pharmacies near the user that take part in the benefit. */
export function SubsDrgustore() {
  const { page, title, load, authorize, goToPharmacy } = usePartnerStores();
  if (page === 'failed') return <LoadFailed onRetry={load} />;
  // This is also the state before the first answer, so the request for the location can be seen
  // while the stores are still loading.
  if (page === 'noPosition') {
    return (
      <View flex={1} justifyContent="center" bg={appTheme.white}>
        <Authorazation message="Nos desculpe! Para listar as farmácias próximas a você, precisamos que você ative sua localização. Obrigado." />
        <View row px="20px">
          <ComponentButtonOutline label="Autorizar" onPress={authorize} />
        </View>
      </View>
    );
  }
  // From here on `page` is an array. It may be empty, which leaves just the header with its
  // picture and title.
  return (
    <FlatList
      bounces={false}
      bg={appTheme.background}
      contentContainerStyle={{ paddingBottom: 20 }}
      data={page}
      onEndReached={load}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={<PictureHeader picture={images.pharmacy} title={title} />}
      renderItem={({ item }) => <SubsDrugstoreItem drugstore={item} onPress={() => goToPharmacy(item)} />}
    />
  );
}
