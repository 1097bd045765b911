/*
 * Feeds two fixed price records, one from a store and one reported by a user, to the items that
 * display them, and adds the loader for similar products.
 */
import { ColabCommunityItem } from '../../features/products/nearbyPrices/ColabCommunityItem';
import { MedicineSaleItem } from '../../features/products/nearbyPrices/MedicineSaleItem';
import { SimilarProductLoader } from '../../features/products/productPage/SimilarProductLoader';
import type { NearbyPrice } from '../../types/nearbyPrice';
import { Sample, Samples } from '../Sample';

/**
 * Prices are strings with a decimal comma, so they cannot go through Number() as they are:
 * Number('12,90') is NaN.
 */
const offer: NearbyPrice = {
  id: 1,
  store_id: 501,
  nmf: 'Farmácia Pitangueira Paulista',
  fab: 'Laboratório Serrano',
  cc: '750 mg',
  fm: 'Comprimido',
  pc: '15,48',
  custo: '12,90',
  pcf: '12,90',
  st_compra: 1,
};

/**
 * store_id is null here, and the record carries idpav, a date and a user instead, the shape given
 * to ColabCommunityItem.
 */
const report: NearbyPrice = {
  id: 2,
  store_id: null,
  idpav: 10010,
  dte: '05/03/2026',
  nmf: 'Farmácia do Largo',
  pcf: '12,51',
  usr: 'Aurora Lima',
  qtd_curt: 3,
  qtd_coment: 1,
};

const nothing = () => undefined;

/** Components that no screen uses yet: offers and reported prices around the delivery place. */
export default function NearbyPrices() {
  // The best-price samples pass index 0 together with a bestPriceFlag, 'drugstore' for the offer
  // and 'community' for the report. The third sample copies the offer and sets three fields to
  // '-1', the mark for a missing value, while pc and st_compra keep theirs.
  return (
    <Samples>
      <Sample name="MedicineSaleItem, the best price">
        <MedicineSaleItem medicine={offer} addCart={nothing} index={0} bestPriceFlag="drugstore" />
      </Sample>
      <Sample name="MedicineSaleItem for a company's employee">
        <MedicineSaleItem medicine={offer} addCart={nothing} isSubscriber />
      </Sample>
      <Sample name="MedicineSaleItem without a price, form or sale">
        <MedicineSaleItem medicine={{ ...offer, fm: '-1', custo: '-1', pcf: '-1' }} addCart={nothing} />
      </Sample>
      <Sample name="ColabCommunityItem, the best price">
        <ColabCommunityItem colaboration={report} onPress={nothing} index={0} bestPriceFlag="community" />
      </Sample>
      <Sample name="SimilarProductLoader">
        <SimilarProductLoader />
      </Sample>
    </Samples>
  );
}
