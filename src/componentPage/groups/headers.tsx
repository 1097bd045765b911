/*
 * Lays out header variants and two floating-style controls with fixed props, holding no state and
 * passing no handlers. The AppHeader samples go from the bare logo to a back arrow, colours,
 * titles and a custom centre, each changing a few props from the one before.
 */
import { AppHeader } from '../../components/headers/AppHeader';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { HeaderRight } from '../../features/account/shared/HeaderRight';
import { WppButton } from '../../features/account/shared/WppButton';
import { AnimatedSearchHeader } from '../../features/products/shared/AnimatedSearchHeader';
import { Sample, Samples } from '../Sample';

/**
 * CustomCenter is an inline component, so its identity changes whenever this function runs and
 * React then mounts the centre afresh. That costs nothing for plain text, but a centre with its
 * own state would lose it.
 */
export default function Headers() {
  // Samples with a height reserve that much room for their content: WppButton gets 70 alone and
  // 190 when cartLength is 2, the case shown above the cart bar. HeaderRight with black sits on a
  // blue View, which supplies the coloured ground that its sample name promises.
  return (
    <Samples>
      <Sample name="Logo">
        <AppHeader />
      </Sample>
      <Sample name="Back arrow, account entry">
        <AppHeader back profileImage />
      </Sample>
      <Sample name="Coloured">
        <AppHeader back color={appTheme.blue148} />
      </Sample>
      <Sample name="Title">
        <AppHeader back customText="Minha Carteira" />
      </Sample>
      <Sample name="Centred title, coloured">
        <AppHeader back customText="Minha Carteira" customTextCenter color={appTheme.purple} />
      </Sample>
      <Sample name="Long title">
        <AppHeader back customText="Acompanhamento de solicitações de reembolso" profileImage />
      </Sample>
      <Sample name="Own centre">
        <AppHeader back CustomCenter={() => <Text bold>Entregador</Text>} />
      </Sample>
      <Sample name="HeaderRight on colour">
        <View bg={appTheme.blue} alignItems="flex-end" p={2}>
          <HeaderRight black />
        </View>
      </Sample>
      <Sample name="AnimatedSearchHeader" height={150}>
        <AnimatedSearchHeader />
      </Sample>
      <Sample name="AnimatedSearchHeader with a search, coloured" height={150}>
        <AnimatedSearchHeader color={appTheme.blue} placeholder="dipirona" showIcon />
      </Sample>
      <Sample name="WppButton" height={70}>
        <WppButton wppNumber="5511900000000" />
      </Sample>
      <Sample name="WppButton above the cart bar" height={190}>
        <WppButton wppNumber="5511900000000" cartLength={2} />
      </Sample>
    </Samples>
  );
}
