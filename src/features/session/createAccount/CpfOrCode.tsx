/*
 * Asks which kinds of identification exist and shows a button for each one found. Type 1 leads
 * straight to the account form, while another type goes through the choice of a company first,
 * with its id added to the route's parameters. If none is found, the screen gives way to the form
 * by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { BtnDefault } from '../../../components/buttons/BtnDefault';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { baseStyles } from '../../../components/theme';
import { ScrollView, Text } from '../../../components/uiKit';
import { type ActivationType, getActivationTypes } from '../../../services/companies';
import type { ScreenProps } from '../../../types/navigation';

/**
 * This id skips `SelectCompany`; choosing id 2, say, opens that screen with `type_id: 2`.
 */
const BY_CPF = 1;

/** Lets the user choose how their company identifies them. */
export function CpfOrCode({ navigation, route }: ScreenProps<'CpfOrCode'>) {
  // Stays empty until types arrive, so an empty list means "still loading" to the render below.
  const [types, setTypes] = useState<ActivationType[]>([]);

  // `replace` takes this screen out of the history: with `navigate`, going back from the form
  // would lead to a spinner that nothing ends.
  const load = useEffectEvent(async () => {
    const found = await getActivationTypes();
    if (found.length) setTypes(found);
    else navigation.replace('CreateAccount', route.params);
  });
  useEffect(() => {
    load();
  }, []);

  const choose = (id: number) =>
    id === BY_CPF
      ? navigation.navigate('CreateAccount', route.params)
      : navigation.navigate('SelectCompany', { ...route.params, type_id: id });

  if (!types.length) return <LoadingScreen />;
  return (
    <ScrollView style={baseStyles.bgWhite} contentContainerStyle={{ flexGrow: 1, paddingBottom: 20 }}>
      <PresentationScreen title="Escolha a forma de criar sua conta" Image={images.addUser} withoutButton>
        {types.map(({ id, ds_integration_type }) => (
          <BtnDefault
            key={id}
            btnLabel={ds_integration_type}
            btnbBorderColor={baseStyles.borderGreyLighten5}
            btnRadius={baseStyles.radius_10}
            onPress={() => choose(id)}
          />
        ))}
        <Text bold center mt={3}>
          Atenção
        </Text>
        <Text center>
          Se está com dúvidas sobre qual opção escolher, selecione a criação de conta por CPF
        </Text>
      </PresentationScreen>
    </ScrollView>
  );
}
