/*
 * Shows the main tab of a product's page: its details, a row of small buttons, three rows of
 * related products and the cart bar. About mounts Product only once useViewer gives a viewer, and
 * Product gets its data and handlers from useAbout and hands them down. The same isSubscriber
 * value goes to the details and to the related rows, so they agree on whose prices to show; it
 * also hides the panel for informing a price.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { appTheme } from '../../../components/theme';
import type { ProductDetail } from '../../../types/catalogue';
import { textTables } from '../../../utils/texts';
import { MyBottomCart } from '../../cart/shared/MyBottomCart';
import type { PageProps } from './Description';
import { DetailsPage } from './DetailsPage';
import { AnvisaAlerts, PartnerInfo, SmallButton } from './InfoButton';
import { SimilarProductsStrip } from './SimilarProductsStrip';
import { useAbout } from './useAbout';
import { useViewer, type Viewer } from './useViewer';

/** The tab "Sobre": the product, its price, and related products. */
export function About(props: PageProps) {
  // Until the viewer is known, only the page background shows. Product mounts afterwards, so the
  // hooks in useAbout have a viewer from their first run.
  const viewer = useViewer();
  return <View style={styles.page}>{viewer && <Product viewer={viewer} {...props} />}</View>;
}

function Product({ viewer, ...props }: PageProps & { viewer: Viewer }) {
  // The medicine used from here on comes from useAbout, with its effective status, not from the
  // props. Fields not named here collect in details and reach DetailsPage unchanged.
  const { medicine, isSubscriber, canShare, share, reportPrice, ...details } = useAbout(props, viewer);
  const strip = { medicine, viewer, subscriber: isSubscriber };
  return (
    <>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <DetailsPage medicine={medicine} isSubscriber={isSubscriber} {...details} />
        <SmallButtons medicine={medicine} onShare={canShare ? share : undefined} />
        <SimilarProductsStrip kind="generics" {...strip} />
        <SimilarProductsStrip kind="products-by-category" {...strip} />
        <SimilarProductsStrip kind="products-also-bought" {...strip} />
      </ScrollView>
      {!isSubscriber && (
        <View style={styles.community}>
          <BtnGradientDefault
            btnLabel="Ajude a comunidade"
            btnLabelSmall="Informe o preço deste produto"
            onPress={reportPrice}
          />
        </View>
      )}
      <MyBottomCart />
    </>
  );
}

/**
 * Without onShare the share button is left out; the other two decide for themselves whether they
 * have a text to show.
 */
const SmallButtons = ({ medicine, onShare }: { medicine: ProductDetail; onShare?: () => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.buttons}
    contentContainerStyle={styles.buttonRow}
  >
    {onShare && <SmallButton text={textTables.appTexts.share} onPress={onShare} />}
    <PartnerInfo medicine={medicine} />
    <AnvisaAlerts medicine={medicine} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { paddingBottom: 20 },
  buttons: { flexGrow: 0, backgroundColor: appTheme.white, marginBottom: 10 },
  buttonRow: { minHeight: 40, paddingLeft: 20, paddingBottom: 10, alignItems: 'center' },
  community: { paddingHorizontal: 15, paddingVertical: 10 },
});
