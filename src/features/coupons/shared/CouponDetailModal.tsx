/*
 * Shows one coupon over the whole screen, with its pictures, title, minimum purchase and rules,
 * and a button that leads to where it can be spent. The coupon's `type` picks both the button's
 * label and its destination from one table, with the promotions as the fallback. Pressing the
 * button also chooses the coupon if it is active, then closes the modal.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { CoinHandIllustration } from '../../../components/illustrations/CoinHandIllustration';
import { PageDots } from '../../../components/lists/PageDots';
import { Pager } from '../../../components/lists/Pager';
import { TextList } from '../../../components/texts/TextList';
import { appTheme } from '../../../components/theme';
import { Image, ScrollView, Text, View } from '../../../components/uiKit';
import type { Coupon } from '../../../types/coupons';
import type { AppNavigation } from '../../../types/navigation';
import { firstGiftPictures, fullTitle, giftPictures, minimumText } from './couponWording';

type Props = {
  /**
   * May be missing, for instance while nothing is selected; an empty coupon then stands in, so the
   * modal can still render.
   */
  item?: Coupon;
  open: boolean;
  close: () => void;
  /** True if the coupon can be used; the button then chooses it. */
  active?: boolean | number;
  setCoupon: (coupon: Coupon) => void;
  /** What the coupon is for: a letter of `places`, or anything else for products. */
  type?: string;
  navigation: Pick<AppNavigation, 'navigate'>;
};

/**
 * Keeps a label and its destination together, so the button can't announce one place and open
 * another.
 */
type Place = { label: string; show: (navigation: Props['navigation']) => void };

const places: Record<string, Place> = {
  C: { label: 'VER CONSULTAS', show: ({ navigate }) => navigate('EspecialityChoose') },
  E: { label: 'VER EXAMES', show: ({ navigate }) => navigate('Exams') },
  I: { label: 'VER VACINAS', show: ({ navigate }) => navigate('Vaccines') },
};

/**
 * Serves as the fallback destination here and as the action of the coupon list's floating button,
 * so it asks for nothing but `navigate`.
 */
export const showPromotions: Place['show'] = ({ navigate }) =>
  navigate('Search', { screen: 'UserMyDrugsItems' });

/** The page of one coupon, over the whole screen. */
export function CouponDetailModal({
  item = {},
  open,
  close,
  active,
  setCoupon,
  type = '',
  navigation,
}: Props) {
  // Type "E" gives "VER EXAMES" and opens the exams. A type without an entry gives "VER
  // PROMOÇÕES".
  const { label, show } = places[type] ?? { label: 'VER PROMOÇÕES', show: showPromotions };
  // Only coupons of type "B" have gift pictures. An empty list, also from such a coupon without
  // pictures, brings up the illustration instead.
  const pictures = item.coupon_type === 'B' ? giftPictures(item) : [];
  // An inactive coupon isn't passed to `setCoupon`, but the button still opens the place and
  // closes the modal.
  const use = () => {
    if (active) setCoupon(item);
    show(navigation);
    close();
  };
  // The key made from the picture addresses mounts the gallery anew when the coupon's pictures
  // change. The minimum is left out for types "C" and "E" but shown for "I", as it is for
  // products.
  return (
    <SafeAreaModal visible={open} animationType="slide" onRequestClose={close} accessibilityLabel="Cupom">
      <AppHeader modal back leftFunc={close} customText="CUPOM" customTextCenter />
      <ScrollView flex={1} contentContainerStyle={styles.page}>
        {pictures.length > 0 ? (
          <GiftPictures
            key={pictures.join()}
            pictures={pictures}
            withDots={firstGiftPictures(item).length > 1}
          />
        ) : (
          <CoinHandIllustration width={250} height={100} style={styles.coin} />
        )}
        <Text bold big center mt={20} accessibilityRole="header">
          {fullTitle(item, 'Cupom de')}
        </Text>
        {type !== 'C' && type !== 'E' && (
          <Text center mt={10}>
            {minimumText(item)}
          </Text>
        )}
        <GradientButton text={label} onPress={use} />
        <Text big mt={30} accessibilityRole="header">
          Regras
        </Text>
        {item.rules?.map((rule, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rules may read the same
          <TextList key={place} item={rule} />
        ))}
      </ScrollView>
    </SafeAreaModal>
  );
}

function GiftPictures({ pictures, withDots }: { pictures: string[]; withDots: boolean }) {
  // Follows the pager through `onPage` and only marks the active dot. It starts at 0 for each new
  // set of pictures thanks to the key set by the modal; without that, the dot could point to a
  // page of the former coupon.
  const [page, setPage] = useState(0);
  return (
    <View style={styles.pictures}>
      <Pager
        items={pictures}
        onPage={setPage}
        renderItem={(uri, place) => (
          <Image
            source={{ uri }}
            resizeMode="contain"
            accessibilityLabel={`Brinde, foto ${place + 1}`}
            style={styles.picture}
          />
        )}
      />
      {withDots && <PageDots count={pictures.length} active={page} />}
    </View>
  );
}

/**
 * The gallery's margin of -20 cancels the page's padding of 20, so the pictures can be swiped
 * across the full width. Change the two together.
 */
const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 30, backgroundColor: appTheme.white },
  coin: { alignSelf: 'center' },
  pictures: { marginHorizontal: -20 },
  picture: { height: 150, marginHorizontal: 5, marginBottom: 20, borderRadius: 10 },
});
