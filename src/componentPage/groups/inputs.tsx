/*
 * Shows form fields that can really be typed into and chosen from. Input and Select wrap one field
 * each and keep its value in their own state, so samples do not affect one another. The InputList
 * sample instead keeps its four values in one object in the page component, and reports each
 * change with the apiName of the field.
 */
import { type ComponentProps, useState } from 'react';
import { ComponentCheckbox } from '../../components/inputs/ComponentCheckbox';
import { FormInput } from '../../components/inputs/FormInput';
import { InputList } from '../../components/inputs/InputList';
import { SelectField } from '../../components/inputs/SelectField';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Turns FormInput, which is driven by its value prop, into a field that remembers what was typed.
 */
function Input(props: Partial<ComponentProps<typeof FormInput>>) {
  // props.value is just the starting value; later changes to that prop are ignored. Without one
  // the field starts as an empty string, so it never receives undefined.
  const [value, setValue] = useState(props.value ?? '');
  // value and changeValue must follow the spread. Otherwise a sample such as the CPF one would
  // keep passing its fixed value and typing would change nothing.
  return <FormInput {...props} value={value} changeValue={setValue} />;
}

function Select({ count }: { count: number }) {
  // Holds the option's name, not its value, and stays undefined until something is chosen.
  const [selected, setSelected] = useState<unknown>();
  // Each option's value is its index: with count 10 the list runs from São Paulo, 0, to Jaú, 9. A
  // count above 13 would still give 13 options.
  const list = cities.slice(0, count).map((name, value) => ({ name, value }));
  return (
    <SelectField
      list={list}
      selected={selected}
      onSelect={option => setSelected(option.name)}
      placeholder="Selecione sua cidade"
      icon="keyboard-arrow-down"
      iconColor={appTheme.blue}
    />
  );
}
/**
 * Split on bare commas, so a space after a comma would become part of the next name. Being
 * declared below Select is harmless, since Select reads it when rendering, after the module has
 * loaded.
 */
const cities =
  'São Paulo,Campinas,Santos,Osasco,Sorocaba,Bauru,Franca,Limeira,Itu,Jaú,Marília,Ourinhos,Votuporanga'.split(
    ',',
  );

export default function Inputs() {
  // The keys must match the apiName of each entry in the list, because a change is written under
  // that name and read back through form.
  const [form, setForm] = useState<Record<string, string>>({ name: '', cpf: '', birth: '', state: '' });
  // One flag drives both checkboxes, the second with its inverse, so a press on either swaps them
  // and one is always checked.
  const [isChecked, setChecked] = useState(true);
  // A change arrives as a string from text fields or as an option object from the select. For an
  // option the name is stored: choosing Bahia puts 'Bahia' in form.state, not 'BA', and a missing
  // name becomes an empty string.
  return (
    <Samples>
      <Sample name="FormInput">
        <Input label="E-mail" email placeholder="nome@empresa.com.br" />
        <Input label="Data de nascimento" date value="30/02/2000" />
        <Input label="CPF" cpf value="52998224725" />
        <Input label="Telefone" phone value="11988887777" big />
        <Input label="Comentário" multiline hasError />
        <Input label="Bloqueado" value="Ana" disable />
      </Sample>
      <Sample name="InputList, sent with missing data">
        <View bg={appTheme.background} pb={3}>
          <InputList
            error
            onChangeText={(value, apiName) =>
              setForm({ ...form, [apiName]: typeof value === 'string' ? value : (value.name ?? '') })
            }
            list={[
              {
                label: 'Nome',
                value: form.name,
                apiName: 'name',
                placeholder: 'Nome completo',
                errorLabel: 'Informe o nome',
              },
              { label: 'CPF', value: form.cpf, apiName: 'cpf', type: 'cpf', placeholder: '000.000.000-00' },
              {
                label: 'Nascimento',
                value: form.birth,
                apiName: 'birth',
                type: 'date',
                placeholder: 'DD/MM/AAAA',
              },
              {
                label: 'Estado',
                value: form.state,
                apiName: 'state',
                type: 'select',
                placeholder: 'Selecione o estado',
                errorLabel: 'Informe o estado',
                list: [
                  { name: 'São Paulo', value: 'SP' },
                  { name: 'Bahia', value: 'BA' },
                ],
              },
            ]}
          />
        </View>
      </Sample>
      <Sample name="SelectField, 10 options">
        <Select count={10} />
      </Sample>
      <Sample name="SelectField, 13 options">
        <Select count={13} />
      </Sample>
      <Sample name="ComponentCheckbox">
        <View row gap={20}>
          <ComponentCheckbox checked={isChecked} onPress={() => setChecked(!isChecked)} />
          <ComponentCheckbox checked={!isChecked} onPress={() => setChecked(!isChecked)} />
        </View>
      </Sample>
    </Samples>
  );
}
