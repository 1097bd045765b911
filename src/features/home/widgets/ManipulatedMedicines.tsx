/*
 * Shows the user's orders of compounded medicines as a row of cards, led by a card for a new
 * purchase. Orders are turned into cards when the list is loaded, and a pressed card is told apart
 * by its id: an order has one, the new purchase doesn't. Since the first card doesn't depend on
 * loading, the band is there even without orders.
 */
import { memo } from 'react';
import { ServiceInfo } from '../../../components/dialogs/ServiceInfo';
import type { PartnerCard } from '../../../components/lists/SecondaryItem';
import { appTheme } from '../../../components/theme';
import { SvgImage } from '../../../platform/svgImage';
import { getManipulatedOrders } from '../../../services/orders';
import { getUserId } from '../../../services/userData';
import type { Order } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';
import { HomeCarrouselItemsList } from '../../products/shared/HomeCarrouselItemsList';
import { openCompounded } from '../shared/openers';
import { compoundedMedicines } from './explanations';
import { PartnerBand } from './PartnerBand';
import { useListAtRest } from './useListAtRest';

const icons = `${settings.IMAGE_HOST}/icons`;

/** The picture that represents an order: its first prescription. */
export function prescriptionPicture({ prescriptions }: Order): string | undefined {
  // No prescriptions, or an empty list, gives the placeholder picture. A digital prescription gets
  // a fixed icon in place of its own `url`; otherwise the first prescription's `url` is used, even
  // if there are several.
  const first = prescriptions?.[0];
  if (!first) return settings.NO_PHOTO_URL;
  return isOn(first.st_digital_pdf) ? `${icons}/pdf-image-digital-prescription.png` : first.url;
}

/**
 * The order's fields are optional because `newPurchase` has none of them. Giving that card an `id`
 * would make a press on it open an order.
 */
type OrderCard = PartnerCard & Partial<Order>;
const newPurchase: OrderCard = { name: 'Nova Compra', icPlus: true };

/**
 * The order is spread last, so that its `id` reaches `open`. This also means that a field of the
 * order named like one of the card's, such as `name`, would replace the value set here.
 */
const loadCards = async (): Promise<OrderCard[]> =>
  (await getManipulatedOrders(await getUserId())).map(order => ({
    name: order.status_name,
    nameLines: 3,
    description: order.dt_time,
    url_logo: prescriptionPicture(order),
    ...order,
  }));

const CompoundedInfo = () => (
  <ServiceInfo
    color={appTheme.blue}
    title="Entendendo Medicamentos Manipulados"
    description={compoundedMedicines}
    size="95%"
    textAlignment="left"
  />
);

/** The orders of compounded medicines, after the card that starts a new one. */
export const ManipulatedMedicines = memo(function ManipulatedMedicines({
  hasCompounded,
}: {
  /**
   * Only passed on to the screen behind "see more"; it doesn't affect which cards are shown here.
   */
  hasCompounded: boolean;
}) {
  const navigation = useNavigation();
  const orders = useListAtRest(loadCards);

  // A card with id 12 opens that purchase in the orders tab; the card without an id starts a new
  // compounded order.
  const open = ({ id }: OrderCard) => {
    if (id) return openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: id });
    return openCompounded(navigation);
  };

  return (
    <PartnerBand
      color={appTheme.manipulatedColor}
      picture={<SvgImage uri={`${icons}/manipulado.svg`} width={60} height={60} />}
    >
      <HomeCarrouselItemsList
        renderSecondaryItem
        items={[newPurchase, ...orders]}
        title="Salu Manipulados"
        icons={[{ Icon: CompoundedInfo, disabled: true }]}
        itemImageStyle={{ width: 120, height: 80 }}
        seeMoreColor={appTheme.blue}
        onPressSeeMore={() => navigation.navigate('MyManipulatedPurchases', { hasCompounded })}
        onPressItem={open}
      />
    </PartnerBand>
  );
});
