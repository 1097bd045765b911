/*
 * Shows the makers handed over in the route parameters, without loading anything itself.
 * `PresentationList` draws the heading and the rows, and `renderRow` fills each row with one of
 * two price blocks, chosen by the user's `ic` in the store.
 */
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import type { ScreenProps } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { PresentationList } from './PresentationList';
import { AveragePrice, averagePrice, PresentationRow } from './PresentationRow';

const PICTURE = require('../../../assets/industry.png');

/** The makers of a medicine, with their prices. */
export function Manufacturer({ route }: ScreenProps<'Manufacturer'>) {
  // The list may be empty: the heading reads its first entry with `?.` and then stays without
  // title and subtitle.
  const { manufacturers } = route.params;
  const hasCompany = useAppSelector(state => state.user.ic > 0);
  return (
    <PresentationList
      picture={PICTURE}
      caption="Laboratórios"
      title={manufacturers[0]?.nm}
      subtitle={manufacturers[0]?.pa}
      presentations={manufacturers}
      medicineList={manufacturers}
      renderRow={(medicine, open) => (
        <PresentationRow medicine={medicine} onPress={open}>
          {hasCompany ? <FormerPrice medicine={medicine} /> : <AveragePrice medicine={medicine} />}
        </PresentationRow>
      )}
    />
  );
}

/** The price elsewhere, if it is higher by at least a whole real. */
function FormerPrice({ medicine }: { medicine: ProductDetail }) {
  // The cents are dropped before comparing: 10.90 against 10.10 becomes 10 > 10 and shows the
  // dash, while 11.00 against 10.90 becomes 11 > 10 and counts as higher.
  const isHigher = Math.floor(readAmount(medicine.pc)) > Math.floor(readAmount(medicine.custo));
  return (
    <>
      <Text mediumTiny color={appTheme.gray48}>
        De
      </Text>
      <Text color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
        {isHigher ? averagePrice(medicine) : 'R$ -'}
      </Text>
    </>
  );
}
