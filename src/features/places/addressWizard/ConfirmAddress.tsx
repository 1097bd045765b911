/*
 * Shows the values of the shared form without a way to change them, and a map if the form has a
 * position. `Info` renders nothing for an empty value, so a missing complement or reference leaves
 * no bare label behind. The button hands over to the next step; nothing is saved here.
 */
import { ScrollView, Text, View } from '../../../components/uiKit';
import { useAddressContext } from './AddressFormContext';
import { formStyles } from './AddressFormStyles';
import { AddressMap } from './AddressMap';
import { NextButton } from './NextButton';

/** `half`: takes half of the row, or all of it if the row is too narrow for two. */
const Info = ({ label, value, half }: { label: string; value?: string; half?: boolean }) =>
  value ? (
    <View mt="15px" {...(half && { flexGrow: 1, flexShrink: 1, flexBasis: 120 })}>
      <Text bold>{label}</Text>
      <Text big>{value}</Text>
    </View>
  ) : null;

/** Second step: the user checks the whole address and its position on the map. */
export function ConfirmAddress({ nextStep }: { nextStep: () => void }) {
  const form = useAddressContext();
  // The state falls back from its full name to its code, such as 'SP', and then to '-', so its
  // line is shown in any case. The map gets no `onMove`, so dragging it doesn't change the form's
  // position. AddressMap fills its parent, which therefore needs the fixed height.
  return (
    <ScrollView style={formStyles.scroll} contentContainerStyle={formStyles.content}>
      <Text bold big accessibilityRole="header">
        Por favor, verifique o endereço cadastrado
      </Text>
      <Info label="Endereço" value={form.address} />
      <View row gap={10} flexWrap="wrap">
        <Info half label="Número" value={form.number} />
        <Info half label="Complemento" value={form.complement} />
      </View>
      <View row gap={10} flexWrap="wrap">
        <Info half label="Bairro" value={form.district} />
        <Info half label="Cidade" value={form.cityObj?.name} />
      </View>
      <Info label="Estado" value={form.stateFullName || form.state || '-'} />
      <Info label="Ponto de referência" value={form.reference} />
      <Info label="Telefone para contato" value={form.contact} />
      <Info label="Nome para contato" value={form.contactName} />
      {form.coordinate && (
        <>
          <Text bold mt="15px">
            Localização no mapa
          </Text>
          <View height={200} mt="5px" overflow="hidden">
            <AddressMap center={form.coordinate} span={{ lat: 0.01, lng: 0.01 }} />
          </View>
        </>
      )}
      <NextButton next={nextStep} label="Cadastrar endereço" />
    </ScrollView>
  );
}
