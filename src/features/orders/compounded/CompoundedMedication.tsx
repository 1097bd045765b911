/*
 * Shows a picture, the steps of ordering a compounded medicine and a button that opens the form
 * for the prescription. The page is static: it loads nothing, and its one action is the navigation
 * to PrescriptionCompoundedMedication.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { images } from '../../../components/images';
import { Image, ScrollView, Text } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';

/**
 * Each text also serves as its React key, so no two may be equal. The numbers are part of the
 * texts and must be changed by hand when a step is added or moved.
 */
const steps = [
  '1) Envie a receita',
  '2) O recebimento da sua receita será confirmado pela nossa equipe',
  '3) Em seguida, informaremos o preço e quando o seu pedido será entregue',
  '4) Após você aceitar o orçamento, apresentaremos a forma de pagamento',
];

/** Explains how to order a compounded medicine. */
export const CompoundedMedication = ({ navigation }: ScreenProps<'CompoundedMedicationDescription'>) => (
  <ScrollView flex={1} bg="white" contentContainerStyle={{ padding: 20, gap: 14, alignItems: 'center' }}>
    <Image
      source={images.compounded_medication}
      resizeMode="cover"
      style={{ width: '100%', maxWidth: 300, aspectRatio: 1 }}
    />
    <Text subtitle bold center accessibilityRole="header">
      Como funciona?
    </Text>
    {steps.map(step => (
      <Text key={step} center>
        {step}
      </Text>
    ))}
    <GradientButton
      text="Anexar receita"
      style={{ minWidth: 200 }}
      onPress={() => navigation.navigate('PrescriptionCompoundedMedication')}
    />
  </ScrollView>
);
