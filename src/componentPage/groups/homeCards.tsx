/*
 * Shows the cards and carousels of a home page with fixed texts and pictures. Presses go to a
 * handler that does nothing, so no sample navigates or loads data by way of these callbacks. The
 * partner entries and the info icon are defined at module level and passed to the horizontal list
 * as props.
 */
import { View } from 'react-native';
import { ServiceInfo } from '../../components/dialogs/ServiceInfo';
import { CouponIllustration } from '../../components/illustrations/CouponIllustration';
import { PaymentIllustration } from '../../components/illustrations/PaymentIllustration';
import { ScheduledPurchasePicture } from '../../components/illustrations/ScheduledPurchasePicture';
import { Carousel } from '../../components/lists/Carousel';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';
import { NoInternet } from '../../features/home/NoInternet';
import { NewsCard } from '../../features/home/shared/NewsCard';
import { HomeCarrouselItemsList } from '../../features/products/shared/HomeCarrouselItemsList';
import { settings } from '../../utils/settings';
import { Sample, Samples } from '../Sample';

/**
 * Stands in wherever a press handler is passed, so a tap has no effect.
 */
const ignore = () => undefined;
/**
 * Defined outside HomeCards so that its identity stays the same between renders. Created inline,
 * it would be a new component type each time and React would mount it again.
 */
const Info = () => (
  <ServiceInfo color={appTheme.blue} title="Entendendo" description="Uma [b]explicação[b]." />
);

/**
 * The entries cover different amounts of data: the first has a name and icPlus, the second adds a
 * description and a logo, and the third has just a name long enough to test wrapping or cutting.
 * Two of the three have no url_logo, and the list is also given a defaultImage.
 */
const partners = [
  { name: 'Nova Compra', icPlus: true },
  {
    name: 'Petvira Saúde',
    description: '20% de desconto em qualquer plano pet',
    url_logo: `${settings.IMAGE_HOST}/logos/petvira.png`,
  },
  { name: 'Um parceiro com um nome muito comprido mesmo' },
];

export default function HomeCards() {
  // The two lists stand outside Sample, in a View with a horizontal margin of -16, which widens
  // them by 16 units on each side beyond the space their parent gives them. The last NewsCard
  // passes both SVGComponent and image, unlike the other three, which pass a drawing alone. The
  // carousel runs endless over three items with a share of 0.85.
  return (
    <Samples>
      <Sample name="NewsCard">
        <View style={{ gap: 10 }}>
          <NewsCard
            SVGComponent={CouponIllustration}
            title="Você tem 3 cupons disponíveis!"
            description="Confira agora!"
            onPress={ignore}
          />
          <NewsCard
            SVGComponent={PaymentIllustration}
            title="Voce tem 12 pedidos com problema na receita"
            description="Confira agora!"
            onPress={ignore}
          />
          <NewsCard
            SVGComponent={ScheduledPurchasePicture}
            title="Sua compra programada será efetuada amanhã!"
            description="Confira seu agendamento!"
            onPress={ignore}
          />
          <NewsCard
            SVGComponent={CouponIllustration}
            image={`${settings.IMAGE_HOST}/products/1001.png`}
            title="Você ganha 1 Escova na sua próxima compra!"
            description="Compre agora!"
            onPress={ignore}
          />
        </View>
      </Sample>
      <View style={{ marginHorizontal: -16 }}>
        <HomeCarrouselItemsList
          renderSecondaryItem
          items={partners}
          title="Salu Manipulados"
          subtitle="Oferecido por"
          subtitleImage={`${settings.IMAGE_HOST}/longeva-logo.png`}
          icons={[{ Icon: Info, disabled: true }]}
          defaultImage={`${settings.IMAGE_HOST}/longeva-logo.png`}
          onPressSeeMore={ignore}
        />
      </View>
      <View style={{ marginHorizontal: -16 }}>
        <Carousel
          endless
          items={['um', 'dois', 'três']}
          share={0.85}
          renderItem={slide => (
            <View style={{ margin: 6, padding: 40, borderRadius: 10, backgroundColor: appTheme.lightBlue }}>
              <Text center>{slide}</Text>
            </View>
          )}
        />
      </View>
      <Sample name="NoInternet" height={640}>
        <NoInternet onPress={ignore} />
      </Sample>
    </Samples>
  );
}
