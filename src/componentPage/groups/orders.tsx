/*
 * Shows the components of the order screens one below another, each in a named sample, so that
 * their looks can be compared without placing an order. The page holds no state: texts, prices and
 * colours are written into the markup, and callbacks that must be given go to one function without
 * effect. Components with several forms appear once for each form shown, such as the header with
 * and without `big`, or the success view with and without Pix.
 */
import { View } from 'react-native';
import { IconButton } from '../../components/buttons/IconButton';
import { InvitationButton } from '../../components/buttons/InvitationButton';
import { StatusHeader } from '../../components/headers/StatusHeader';
import { Icon } from '../../components/Icon';
import { images } from '../../components/images';
import { EmptyList } from '../../components/lists/EmptyList';
import { StackPage } from '../../components/pages/StackPage';
import { SuccessShareView } from '../../components/pages/SuccessShareView';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Stands in for navigation and payment, so pressing a button here changes nothing on the page.
 * Being created once, it also keeps the same identity in each render.
 */
const ignore = () => undefined;

/**
 * Samples with a `height` hold content that needs a bounded space: the stack page gets 640 for a
 * sheet whose content is 400 high, which leaves room for the first page behind it. `firstPage` and
 * `Image` are passed as functions, not as ready elements.
 */
export default function Orders() {
  return (
    <Samples>
      <Sample name="StackPage" height={640}>
        <StackPage firstPage={() => <Text center>A primeira página encolhe.</Text>}>
          <View style={{ height: 400 }}>
            <Text center>A folha sobe.</Text>
          </View>
        </StackPage>
      </Sample>
      <Sample name="StatusHeader, big and small">
        <StatusHeader
          big
          showBorder={false}
          Image={() => <Icon family="AntDesign" name="check-circle" size={50} />}
          title="Pedido confirmado"
          description="Estamos separando os produtos.<br>Avisaremos quando saírem."
        />
        <StatusHeader title="Pedido confirmado" description="Estamos separando os produtos." />
      </Sample>
      <Sample name="IconButton">
        <IconButton
          border
          icon="credit-card"
          label="Trocar cartão"
          color={appTheme.primary}
          onPress={ignore}
        />
        <IconButton
          border
          image={images.pix_big}
          label="Pagar com PIX"
          color={appTheme.third}
          onPress={ignore}
        />
        <IconButton
          icon="close-circle-outline"
          label="Cancelar pedido"
          color={appTheme.cinnabar}
          onPress={ignore}
        />
      </Sample>
      <Sample name="InvitationButton">
        <InvitationButton text="Convide um amigo" onPress={ignore} />
      </Sample>
      <Sample name="EmptyList" height={200}>
        <EmptyList icon="cart-arrow-down" message="Aqui estarão seus pedidos em andamento" />
      </Sample>
      <Sample name="SuccessShareView, Pix" height={760}>
        <SuccessShareView
          message="Código Pix gerado com sucesso!"
          total={59.9}
          economy
          isPix
          notNow={ignore}
        />
      </Sample>
      <Sample name="SuccessShareView" height={500}>
        <SuccessShareView message="Compra realizada com sucesso!" />
      </Sample>
    </Samples>
  );
}
