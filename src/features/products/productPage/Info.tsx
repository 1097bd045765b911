/*
 * Feeds a product's description and its leaflet into the shared InformationPage. useLeaflet loads
 * the leaflet from the medicine, and its loading flag holds back the whole page, description
 * included, until the request has ended.
 */
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import type { InformationItem } from '../../../types/information';
import { InformationPage } from '../../documents/shared/InformationPage';
import type { PageProps } from './Description';
import { useLeaflet } from './useLeaflet';

/** The tab "Informações": what the product is, and its leaflet. */
export function Info({ medicine, navigation }: PageProps) {
  const { leaflet, loading } = useLeaflet(medicine);
  // Past this point leaflet may still be undefined, when there is none to show. The page then
  // appears without the footer link. In the link, bl falls back to '' so that the target screen
  // gets a string.
  if (loading) return <LoadingScreen />;
  return (
    <InformationPage
      title={medicine.nm}
      subtitle={medicine.ap}
      description={medicine.desc}
      itemsTitle="Bula"
      items={leaflet}
      searchPlaceholder="Pesquisar na bula"
      trackerName="bula_item_clicked"
      trackerObject={({ description }: InformationItem) => ({
        medicine_ean: medicine.ean,
        item: description,
      })}
      FooterComponent={
        leaflet && (
          <Text
            bold
            center
            mt={20}
            color={appTheme.blue}
            onPress={() =>
              navigation.navigate('MedicineBottle', { medicine: { ...medicine, bl: medicine.bl ?? '' } })
            }
          >
            Acesse o arquivo da bula da Anvisa
          </Text>
        )
      }
    />
  );
}
