/*
 * Shows the postcode field and, below it, a spinner during a lookup, the other address fields once
 * the postcode has eight digits, or links that help to find a postcode. The values live in the
 * form of the surrounding AddressFormContext, not here, so they outlast the parts that come and go
 * while the postcode is typed. Edits go back through `change`, `setCEP`, `setState` and `setCity`.
 * The way to the next step leads through `validations`, which needs a number and a city.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { MaskedInput } from '../../../components/inputs/MaskedInput';
import { SelectField } from '../../../components/inputs/SelectField';
import { StatePicker } from '../../../components/inputs/StatePicker';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { openAddress } from '../../../platform/openAddress';
import { settings } from '../../../utils/settings';
import { useAddressContext } from './AddressFormContext';
import { formStyles, Label } from './AddressFormStyles';
import { digitsOf } from './addressForm';
import { InputWithHeightHandle } from './InputWithHeightHandle';
import { NextButton } from './NextButton';

/** First step: the postcode, from which the other fields are filled in. */
export function CEPForm({ nextStep }: { nextStep: () => void }) {
  const { cep, setCEP, isLookingUp } = useAddressContext();
  // The lookup is tested before the digits, because a postcode just completed is still being
  // looked up: '01305-00' shows the links, '01305-000' the spinner and then the fields. A lookup
  // that fails ends the spinner, too, and leaves the fields to be filled in by hand. A form that
  // opens with a full postcode shows the fields at once.
  return (
    <KeyboardAwareScrollView style={formStyles.scroll} contentContainerStyle={formStyles.content}>
      <Label>Insira o CEP</Label>
      <MaskedInput
        kind="cep"
        value={cep}
        onChangeText={setCEP}
        placeholder="Ex: 91000-000"
        placeholderTextColor={appTheme.nobel}
        accessibilityLabel="CEP"
        autoComplete="postal-code"
        style={formStyles.input}
      />
      {isLookingUp ? (
        <ActivityIndicator
          size="large"
          color={appTheme.third}
          accessibilityLabel="Carregando"
          style={{ marginTop: 40 }}
        />
      ) : digitsOf(cep).length === 8 ? (
        <AddressFields nextStep={nextStep} />
      ) : (
        <PostcodeLinks />
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * A tap on the suggested postcode goes through `setCEP`, as typing does, so that it starts the
 * same lookup; `change({ cep })` would fill in nothing else.
 */
function PostcodeLinks() {
  const { auxCep, setCEP } = useAddressContext();
  // The empty View stands in for a missing suggestion: with `space-between`, a single child would
  // move to the start of the row.
  return (
    <View row mt="25px" alignItems="center" justifyContent="space-between" gap={16} flexWrap="wrap">
      {auxCep ? (
        <TouchableOpacity onPress={() => setCEP(auxCep)}>
          <Text bold size={16} color={appTheme.blue}>
            Utilizar CEP {auxCep}
          </Text>
        </TouchableOpacity>
      ) : (
        <View />
      )}
      <TouchableOpacity onPress={() => openAddress(settings.POSTCODE_SEARCH_URL)}>
        <Text bold size={16} color={appTheme.cinnabar}>
          Não sei meu CEP
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Declared outside AddressFields, since a component created in each render would be a new type to
 * React, which would remount the input and drop the focus at every keystroke.
 */
const Field = ({ label, ...input }: { label: string } & ComponentProps<typeof InputWithHeightHandle>) => (
  <>
    <Label>{label}</Label>
    <InputWithHeightHandle accessibilityLabel={label} {...input} />
  </>
);

function AddressFields({ nextStep }: { nextStep: () => void }) {
  const form = useAddressContext();
  const { change } = form;
  // Reports one problem at a time, the number before the city. `cityObj` can be null, for instance
  // after a postcode from another state, until a city of that state is chosen. The other fields
  // may stay empty.
  const validations = () => {
    if (!form.number) showAlert('Atenção', 'É preciso preencher o número do seu endereço!');
    else if (!form.cityObj?.value) showAlert('Atenção', 'É preciso selecionar a cidade!');
    else nextStep();
  };
  // The picker hands over the state and its full name through two callbacks, and only `setState`
  // loads cities. The spinner replaces the city list just while the cities of the form's present
  // state load; after a failed load the list is back, disabled if it is empty.
  return (
    <>
      <Field
        label="Endereço"
        value={form.address}
        onChangeText={address => change({ address })}
        placeholder={'Rua, setor, quadra,\nbloco...'}
        maxLength={50}
      />
      <Field
        label="Número"
        value={form.number}
        onChangeText={number => change({ number })}
        placeholder={'Identificação do\nimóvel'}
        keyboardType="numeric"
        maxLength={6}
      />
      <Field
        label="Complemento"
        value={form.complement}
        onChangeText={complement => change({ complement })}
        placeholder={'Casa, apto, bloco,\nsala...'}
        maxLength={30}
      />
      <Field
        label="Bairro"
        value={form.district}
        onChangeText={district => change({ district })}
        placeholder={'Bairro, distrito,\nvila...'}
        maxLength={72}
      />
      <Field
        label="Ponto de referência"
        value={form.reference}
        onChangeText={reference => change({ reference })}
        placeholder={'Para facilitar a\nentrega'}
      />
      <Label>Telefone para contato</Label>
      <MaskedInput
        kind="phone"
        value={form.contact}
        onChangeText={contact => change({ contact })}
        placeholder="Ex: (61) 98282-8282"
        placeholderTextColor={appTheme.nobel}
        accessibilityLabel="Telefone para contato"
        style={formStyles.input}
      />
      <Field
        label="Nome para contato"
        value={form.contactName}
        onChangeText={contactName => change({ contactName })}
        placeholder="Seu nome ou de quem vai receber"
        autoCapitalize="words"
      />
      <Label>Estado</Label>
      <StatePicker
        showStateName
        withIcon
        selected={form.state}
        onSelect={form.setState}
        saveName={stateFullName => change({ stateFullName })}
        style={formStyles.picker}
        fontStyle={formStyles.pickerText}
      />
      <Label>Cidade</Label>
      {form.loadingCities ? (
        <ActivityIndicator color={appTheme.third} accessibilityLabel="Carregando" />
      ) : (
        <SelectField
          list={form.cityList}
          disabled={!form.cityList.length}
          selected={form.cityObj?.value}
          selectedText={form.cityObj?.name}
          onSelect={form.setCity}
          placeholder="Selecione sua cidade"
          label="Cidade"
          icon="keyboard-arrow-down"
          style={formStyles.picker}
          fontStyle={formStyles.pickerText}
        />
      )}
      <NextButton next={validations} />
    </>
  );
}
