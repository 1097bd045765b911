/*
 * Loads the generics of the medicine in the route parameters and shows them through
 * `PresentationList`, each row with its average price. The user's state is read from the key-value
 * store first, because the request needs it. The result then decides between four outcomes:
 * loading, failure with a retry, an empty message or the list.
 */
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { getItem } from '../../../platform/keyValueStore';
import { fetchGenerics } from '../../../services/priceCommunity';
import { requireList } from '../../../services/replies';
import type { ProductDetail } from '../../../types/catalogue';
import type { ScreenProps } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { PresentationList } from './PresentationList';
import { AveragePrice, PresentationRow } from './PresentationRow';

const PICTURE = require('../../../assets/genericos.png');

/** The generics of a medicine, listed by maker. */
export function GenericMedicines({ route }: ScreenProps<'GenericMedicines'>) {
  const { medicine, medicines } = route.params;
  const {
    value: generics,
    isLoading,
    reload,
  } = useLoad(async () => {
    // The service expects the text "null" if the user's state is unknown.
    const uf = String(await getItem('@Saluvia: ufc'));
    return requireList<ProductDetail>((await fetchGenerics(uf, medicine.id)).dd);
  });

  // Must come before the check for a missing value, which is also true during loading and would
  // show the failure page too early.
  if (isLoading) return <LoadingScreen noLogo color={appTheme.black} />;
  if (!generics) return <LoadFailed onRetry={reload} />;
  // An empty list is truthy and so passes the check above. It has to be caught here, because the
  // subtitle below reads `generics[0].nm` without a guard.
  if (generics.length === 0) {
    return (
      <View flex={1} justifyContent="center" p="20px">
        <Text center>Não encontramos genéricos para esse medicamento.</Text>
      </View>
    );
  }
  return (
    <PresentationList
      picture={PICTURE}
      caption="Génericos por Fabricante"
      title={medicine.nm}
      subtitle={generics[0].nm}
      presentations={generics}
      medicineList={medicines}
      renderRow={(generic, open) => (
        <PresentationRow medicine={generic} onPress={open}>
          <AveragePrice medicine={generic} />
        </PresentationRow>
      )}
    />
  );
}
