/*
 * Shows the treatment handed over by the route, in one of two modes. A listed treatment can only
 * be read; with `newTreatment` the page also offers to save it and, if it has a name, to add
 * another medicine. Saving and adding are left to `useMyTreatment`, whose `isSaving` swaps a new
 * treatment's page for the loading screen.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { ComponentFooter } from '../../../components/buttons/ComponentFooter';
import { Icon } from '../../../components/Icon';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { Divider } from '../../../components/pages/pageParts';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { Medicine } from './Medicine';
import { useMyTreatment } from './useMyTreatment';

/** A treatment with its medicines: a listed one, or a new one before it is saved. */
export function MyTreatment({ navigation, route }: ScreenProps<'MyTreatment'>) {
  // The whole record travels in the params, so the page loads nothing itself. The list passes no
  // `newTreatment`, which leaves it undefined there.
  const { treatment, newTreatment } = route.params;
  // Must stay above the early return, since React needs the same hooks in each render.
  const { isSaving, save, addMedicine } = useMyTreatment(treatment, navigation);
  const { treatment_name, medicines } = treatment;

  // `isSaving` stays true after a successful save, so the form doesn't reappear before the list
  // opens. It is also true while another treatment is being saved, and the second condition keeps
  // a listed one readable meanwhile.
  if (isSaving && newTreatment) return <LoadingScreen />;
  // An only medicine is `disabled` and therefore open; with two or more, each starts closed. The
  // save button sits outside the scroll view, so it stays in reach however long the list is.
  return (
    <View flex={1} bg={appTheme.white}>
      <ScrollView flex={1} contentContainerStyle={styles.page}>
        {!!treatment_name && (
          <>
            <Text big bold mb={10} accessibilityRole="header">
              {treatment_name}
            </Text>
            <Divider />
          </>
        )}
        {medicines.map((medicine, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and may hold a medicine twice
          <Fragment key={place}>
            <Medicine medicine={medicine} disabled={medicines.length === 1} />
            <Divider />
          </Fragment>
        ))}
        {!!treatment_name && newTreatment && (
          <>
            <TouchableOpacity
              row
              py={15}
              alignItems="center"
              justifyContent="space-between"
              onPress={addMedicine}
            >
              <Text bold>Adicionar medicamento</Text>
              <Icon family="AntDesign" name="plus" size={22} color={appTheme.black} />
            </TouchableOpacity>
            <Divider />
          </>
        )}
      </ScrollView>
      {newTreatment && (
        <>
          {/* Shows that the page goes on below. */}
          <Divider />
          <ComponentFooter label="Salvar" onPress={save} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
