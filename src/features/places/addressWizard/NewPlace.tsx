/*
 * Shows the whole address form on one page that switches between a large map, the form and a
 * loading screen. NewPlace puts the form into a context, and the parts below read and change that
 * one form, so its values survive the switches. Confirming checks the required fields, stores the
 * phone number and then passes the nickname to `save`. The cart sheet stays mounted beside
 * whichever part is shown.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ComponentFooter } from '../../../components/buttons/ComponentFooter';
import { FloatingGradientButton } from '../../../components/buttons/FloatingGradientButton';
import { type Glyph, Icon } from '../../../components/Icon';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { StatePicker } from '../../../components/inputs/StatePicker';
import { TextField } from '../../../components/inputs/TextField';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { CancelCart } from '../shared/CancelCart';
import { AddressFormContext, useAddressContext } from './AddressFormContext';
import { AddressMap } from './AddressMap';
import { type AddressForm, type AddressSource, digitsOf } from './addressForm';
import type { Visit } from './savedAddress';
import { useNickname } from './useNickname';
import { useSaveAddress, type WizardExits } from './useSaveAddress';

/**
 * Given to both the large map and the preview in the form. As a constant outside the components,
 * it stays the same object in each render.
 */
const mapSpan = { lat: 0.0028653786862982145, lng: 0.002011656761141012 };

type Props = AddressSource & WizardExits & Visit;

/** The wizard's form on a single page, after a map on which the user places the address. No screen uses it. */
export const NewPlace = ({ editPlace, userLocal, chosedPlace, ...exits }: Props) => (
  <AddressFormContext {...{ editPlace, userLocal, chosedPlace }}>
    <SinglePage {...exits} />
  </AddressFormContext>
);

/**
 * Separate from NewPlace because `useAddressContext` throws unless the provider is above the
 * calling component.
 */
function SinglePage(exits: WizardExits & Visit) {
  const { coordinate } = useAddressContext();
  // Called here and not in Form, which is unmounted as soon as `isSaving` is true: the saving
  // state and the reference to the sheet have to outlive it.
  const { isSaving, waitingText, save, sheet, eraseCart, cancel } = useSaveAddress(exits);
  // Read once, at the first render: a form that opens with a position starts on the map. A
  // position that arrives later, from a postcode lookup, only makes the preview appear in the
  // form.
  const [isMapFull, setMapFull] = useState(Boolean(coordinate));
  return (
    <View flex={1} bg={appTheme.background}>
      {isSaving ? (
        <LoadingScreen message={waitingText} />
      ) : isMapFull ? (
        <FullMap onConfirm={() => setMapFull(false)} />
      ) : (
        <Form save={save} openMap={() => setMapFull(true)} />
      )}
      <CancelCart reference={sheet} onPressConfirm={eraseCart} onPressCancel={cancel} />
    </View>
  );
}

/** The user moves the map under a pin that stays in the middle. */
function FullMap({ onConfirm }: { onConfirm: () => void }) {
  // Each move writes the position straight into the shared form, so confirming has nothing left to
  // store and only closes the map. Moving the map changes neither the postcode nor the address
  // text.
  const { coordinate, change } = useAddressContext();
  return (
    <View flex={1}>
      {coordinate && (
        <AddressMap
          center={coordinate}
          span={mapSpan}
          onMove={position => change({ coordinate: position })}
        />
      )}
      <Text bold center color={appTheme.third} style={styles.mapTitle}>
        Arraste com o dedo no mapa para ajustar sua posição
      </Text>
      <View style={styles.bubbleLine}>
        <Text bold style={styles.bubble}>
          Você está aqui
        </Text>
      </View>
      <FloatingGradientButton text="Confirmar localização" onPress={onConfirm} />
    </View>
  );
}

/** The message for the first required field that is missing, if any. */
const missingIn = (form: AddressForm) =>
  (!form.contactName && 'Por favor, preencha o nome para contato') ||
  (!form.contact && 'Por favor, preencha o número de telefone para contato') ||
  (!form.state && 'Por favor, selecione uma UF') ||
  (digitsOf(form.cep).length !== 8 && 'Por favor, preencha um CEP válido') ||
  (!form.address && 'Por favor, preencha seu endereço') ||
  (!form.number && 'Por favor, preencha o número do endereço') ||
  (!form.addressName.trim() && 'Por favor, escolha a identificação do endereço');

type FormProps = { save: (addressName: string) => void; openMap: () => void };

function Form({ save, openMap }: FormProps) {
  const form = useAddressContext();
  const { change } = form;
  // The order matters: nothing is stored or saved while a field is missing, and `save` waits until
  // the phone number is written.
  const confirm = async () => {
    // Either a message or false. With both the contact name and the postcode missing, only the one
    // about the name is shown; the other follows at the next attempt.
    const missing = missingIn(form);
    if (missing) {
      showAlert('Contato Inválido!', missing);
      return;
    }
    await setItem('@Saluvia: user_nt', form.contact);
    // `missingIn` trims the nickname only for its check; it is handed over here as typed.
    save(form.addressName);
  };
  // The preview ignores touches so that a tap reaches the button around it and opens the large map
  // instead of dragging the small one. District and city have no field on this page, so the user
  // can't edit them directly here.
  return (
    <>
      <KeyboardAwareScrollView contentContainerStyle={{ padding: 20 }}>
        {form.coordinate && (
          <TouchableOpacity accessibilityLabel="Ajustar no mapa" onPress={openMap} height={200}>
            <View flex={1} style={{ pointerEvents: 'none' }}>
              <AddressMap center={form.coordinate} span={mapSpan} />
            </View>
          </TouchableOpacity>
        )}
        <Text big color={appTheme.third} fontFamily={appTheme.MontserratExtraBold} my="15px">
          Qual endereço para entrega?
        </Text>
        <Text mb="10px">Caso necessário, a gente liga pra você</Text>
        <Field
          placeholder="Nome para contato"
          value={form.contactName}
          onChangeText={contactName => change({ contactName })}
        />
        <Field
          mask="phone"
          placeholder="Telefone de contato para este endereço"
          value={form.contact}
          onChangeText={contact => change({ contact })}
        />
        <StatePicker
          selected={form.state}
          onSelect={form.setState}
          style={[styles.field, { marginBottom: 16 }]}
        />
        <Field mask="cep" placeholder="CEP" value={form.cep} onChangeText={form.setCEP} />
        <Field
          placeholder="Rua, avenida, quadra, nome do condomínio/edifício, etc"
          value={form.address}
          onChangeText={address => change({ address })}
        />
        <View row gap={10}>
          <View flex={1}>
            <Field placeholder="Número" value={form.number} onChangeText={number => change({ number })} />
          </View>
          <View flex={2}>
            <Field
              placeholder="Apto, bloco, sala, lote, etc"
              value={form.complement}
              onChangeText={complement => change({ complement })}
            />
          </View>
        </View>
        <Field
          placeholder="Ponto de referência (opcional)"
          value={form.reference}
          onChangeText={reference => change({ reference })}
        />
        <Nickname />
      </KeyboardAwareScrollView>
      <ComponentFooter label="Confirmar" onPress={confirm} />
    </>
  );
}

/**
 * The shared style comes after the props and replaces a `style` from the caller.
 */
const Field = (props: ComponentProps<typeof TextField>) => <TextField {...props} style={styles.field} />;

/**
 * `confirm` reads the nickname from the shared form, so a choice made here counts only through
 * what `choose` puts there.
 */
function Nickname() {
  const { addressName, isOther, choose, isChosen } = useNickname();
  // The name serves as both the chip's text and the nickname: `chip('Casa')` is selected if
  // `isChosen('Casa')` and calls `choose('Casa')` when pressed.
  const chip = (name: string) => ({
    name,
    selected: isChosen(name),
    onPress: () => choose(name),
  });
  // 'Outros' starts with an empty nickname, which `missingIn` rejects until something other than
  // blanks is typed. Its text field passes `true` as well, with each change of the text.
  return (
    <>
      <View row gap={10} my="10px">
        <AddressTypeChip icon="home" {...chip('Casa')} />
        <AddressTypeChip icon="computer" {...chip('Trabalho')} />
        <AddressTypeChip
          icon="location-on"
          name="Outros"
          selected={isOther}
          onPress={() => choose('', true)}
        />
      </View>
      {isOther && (
        <Field
          placeholder="Identificação (ex: casa, trabalho)"
          value={addressName}
          onChangeText={name => choose(name, true)}
        />
      )}
    </>
  );
}

type ChipProps = { icon: Glyph<'MaterialIcons'>; name: string; selected: boolean; onPress: () => void };

function AddressTypeChip({ icon, name, selected, onPress }: ChipProps) {
  // Shared by icon and text, to stand out from the chip: white on blue if selected, otherwise
  // black on white.
  const color = selected ? appTheme.white : appTheme.black;
  return (
    <TouchableOpacity
      row
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.chip, selected && { backgroundColor: appTheme.blue }]}
    >
      <Icon family="MaterialIcons" name={icon} color={color} />
      <Text bold color={color} ml="5px">
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * In `bubbleLine`, the bottom padding of 135 moves the centre of the bubble up by half of that,
 * 67.5. The pin in AddressMap takes up the 48 above the centre of the map, so the bubble clears it
 * as long as it is less than 39 high. A change of the pin's size needs a new padding here.
 */
const styles = StyleSheet.create({
  mapTitle: { position: 'absolute', top: 20, left: 20, right: 20 },
  /** Places the bubble above the pin. */
  bubbleLine: {
    ...StyleSheet.absoluteFill,
    paddingBottom: 135,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  bubble: { padding: 8, borderRadius: 7, backgroundColor: appTheme.white },
  field: {
    minHeight: 44,
    marginTop: 0,
    paddingVertical: 10,
    borderWidth: 0,
    borderRadius: 10,
    backgroundColor: appTheme.white,
  },
  chip: { padding: 10, borderRadius: 20, alignItems: 'center', backgroundColor: appTheme.white },
});
