/*
 * Loads the categories of free treatments and shows them as cards in a coloured band, which is
 * left out while there are none. A card and the "see more" link lead to the same screen; only the
 * card passes a category along. An information icon in the header explains clinical research.
 */
import { memo } from 'react';
import { ServiceInfo } from '../../../components/dialogs/ServiceInfo';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Image } from '../../../components/uiKit';
import { getSpecialProductCategories } from '../../../services/specialProducts';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';
import { HomeCarrouselItemsList } from '../../products/shared/HomeCarrouselItemsList';
import { clinicalResearch } from './explanations';
import { PartnerBand } from './PartnerBand';
import { useListAtRest } from './useListAtRest';

/**
 * Used twice below: beside the subtitle that names who offers the treatments, and as the default
 * picture of the list.
 */
const partnerLogo = settings.RESEARCH_PARTNER_LOGO_URL;

const ResearchInfo = () => (
  <ServiceInfo
    color={appTheme.blue}
    title="Entendendo Pesquisas Clínicas"
    description={clinicalResearch}
    size="95%"
    textAlignment="left"
  />
);

/**
 * Adds the `name` that the list's cards need and keeps the category's own fields, because the
 * pressed card is passed on as `item`. It uses nothing from the component, so it can stand outside
 * it.
 */
const loadCards = async () =>
  (await getSpecialProductCategories()).map(category => ({
    name: category.nm_product_category,
    ...category,
  }));

/** Free treatments, offered through clinical research. */
export const SpecialProductCategories = memo(function SpecialProductCategories() {
  const navigation = useNavigation();
  const cards = useListAtRest(loadCards);
  // An empty list hides the whole band, title included, not only the row of cards.
  if (!cards.length) return null;
  return (
    <PartnerBand
      color={appTheme.longevaColor}
      picture={<Image source={images.locationPin} size={70} resizeMode="contain" />}
    >
      <HomeCarrouselItemsList
        renderSecondaryItem
        items={cards}
        title="Tratamentos Gratuitos"
        subtitle="Oferecido por"
        subtitleImage={partnerLogo}
        icons={[{ Icon: ResearchInfo, disabled: true }]}
        defaultImage={partnerLogo}
        seeMoreColor={appTheme.blue}
        onPressSeeMore={() => navigation.navigate('SpecialProducts')}
        onPressItem={category => navigation.navigate('SpecialProducts', { item: category })}
      />
    </PartnerBand>
  );
});
