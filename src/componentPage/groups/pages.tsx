/*
 * Collects the full-page states a screen can be in, such as nothing to show, loading and failed,
 * and draws each inside a sample of limited height. Data flows one way, from literal props into
 * the components; there is no state and no request, so the loading samples stay loading for as
 * long as the page is open.
 */
import { PresentationScreen } from '../../components/dialogs/PresentationScreen';
import { images } from '../../components/images';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { Loading } from '../../components/pages/Loading';
import { LoadingComponent } from '../../components/pages/LoadingComponent';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { Pulse } from '../../components/pages/Pulse';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Retry and back both end here, so the failed state stays on view after a press.
 */
const ignore = () => undefined;

/**
 * The two presentation samples differ on purpose: the first passes a list of two paragraphs, with
 * `[b]` around the words to stress, while the second leaves the description out and sets
 * `loading`.
 */
export default function Pages() {
  return (
    <Samples>
      <Sample name="PresentationScreen" height={520}>
        <PresentationScreen
          Image={images.newMedicine}
          title="Nenhum exame"
          description={['Você não tem nenhum [b]exame agendado[b].', 'Agende quando quiser.']}
          textProps={{ center: true, color: appTheme.grey60 }}
          description2="Seus exames aparecem aqui."
          label="Agendar exame"
        />
      </Sample>
      <Sample name="PresentationScreen: loading" height={400}>
        <PresentationScreen Image={images.online_pharmacy} title="Tente de novo" label="Tentar" loading />
      </Sample>
      <Sample name="LoadFailed" height={480}>
        <LoadFailed onRetry={ignore} onBack={ignore} />
      </Sample>
      <Sample name="LoadingScreen with a message" height={300}>
        <LoadingScreen message="Aguarde enquanto realizamos seu pedido" />
      </Sample>
      <Sample name="LoadingScreen without logo, in blue" height={120}>
        <LoadingScreen noLogo color={appTheme.blue} />
      </Sample>
      <Sample name="LoadingComponent" height={220}>
        <LoadingComponent />
      </Sample>
      <Sample name="Loading" height={100}>
        <Loading />
      </Sample>
      <Sample name="Pulse">
        <Pulse>
          <View height={20} borderRadius={10} bg={appTheme.gainsboro} />
        </Pulse>
      </Sample>
    </Samples>
  );
}
