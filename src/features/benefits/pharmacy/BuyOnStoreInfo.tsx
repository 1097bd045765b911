import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { ScreenProps } from '../../../types/navigation';

const steps = [
  '1. Envie a receita médica',
  '2. Aguarde a aprovação da receita para utilização do subsídio [b](2 horas úteis)[b]',
  '3. Após aprovação, vá até a farmácia e compre seu medicamento por PIX usando o aplicativo Saluvia',
  '4. Envie o comprovante da compra (cupom ou nota fiscal) para a Saluvia',
];

/** Explains how a purchase at a pharmacy is paid from the subsidy. */
export function BuyOnStoreInfo({ navigation }: ScreenProps<'BuyOnStoreInfo'>) {
  // The list always contains the user. If it is empty, it wasn't loaded, and the user may have a family.
  const isAlone = useAppSelector(state => state.refund.refund_people.length === 1);
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingBottom: 20 }}>
      <PresentationScreen
        Image={images.online_pharmacy}
        title="Como funciona a compra por PIX na farmácia"
        description={steps}
        textProps={{ mb: '10px' }}
        label="Continuar"
        onPress={() => navigation.navigate(isAlone ? 'BuyOnStoreSendPrescription' : 'BuyOnStoreSelectUser')}
      />
    </ScrollView>
  );
}
