/*
 * Loads the partners for the delivery place, turns them into cards and shows them in a coloured
 * band. Until there is at least one card nothing is drawn, so the band takes no space while
 * loading or where no partner is found. A press on a card leads to that partner, with the club's
 * main screen beneath it.
 */
import { memo } from 'react';
import { appTheme } from '../../../components/theme';
import { SvgImage } from '../../../platform/svgImage';
import { getSaluclubProducts } from '../../../services/club';
import { useAppSelector } from '../../../store';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';
import { HomeCarrouselItemsList } from '../../products/shared/HomeCarrouselItemsList';
import { PartnerBand } from './PartnerBand';
import { useListAtRest } from './useListAtRest';

/** Partners that offer club plans at the delivery place. */
export const SaluclubProducts = memo(function SaluclubProducts() {
  const navigation = useNavigation();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  // Without a delivery place both arguments are undefined. The partner is spread last, so its own
  // fields stay available to the detail screen, and one called `name` or `description` would win
  // over the value set here.
  const cards = useListAtRest(async () =>
    (await getSaluclubProducts(delivery?.uf, delivery?.city_id)).map(partner => ({
      name: partner.partnerName,
      description: partner.partnerSubtitle,
      url_logo: partner.logoUrl,
      ...partner,
    })),
  );
  // Has to stay below the hooks, which must run at each render, with or without cards.
  if (!cards.length) return null;
  return (
    <PartnerBand
      color={appTheme.saluClubYellow}
      picture={<SvgImage uri={`${settings.IMAGE_HOST}/icons/btn-saluclube.svg`} width={60} height={60} />}
    >
      <HomeCarrouselItemsList
        renderSecondaryItem
        items={cards}
        title="SaluClube"
        itemImageStyle={{ width: 120, height: 70 }}
        seeMoreColor={appTheme.blue}
        onPressSeeMore={() => navigation.navigate('SaluClubMain')}
        onPressItem={partner => {
          // Opens the club first, so that going back from the partner leads there.
          navigation.navigate('SaluClubMain');
          // `item` is the whole card: the partner's fields together with the three added for the
          // list.
          navigation.navigate('SaluClubDetail', { item: partner });
        }}
      />
    </PartnerBand>
  );
});
