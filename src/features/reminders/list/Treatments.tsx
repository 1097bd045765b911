/*
 * Lays out the treatments as a list that can be pulled to reload, with a button to add one below
 * it and a sheet that confirms a deletion. The data and the deletion itself come in as props. The
 * dots of a card call `askToDelete` with its record, and the sheet's confirm button later calls
 * `remove` without naming one, so the hook has to remember the choice in between. Both sides share
 * the `sheet` ref: the hook opens the sheet through it, and "Não" closes it here.
 */
import { RefreshControl, StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { ConfirmSheet } from '../../../components/dialogs/ConfirmSheet';
import { FlatList } from '../../../components/lists/FlatList';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { tracker } from '../../../services/tracking';
import type { ScreenProps } from '../../../types/navigation';
import type { TreatmentRecord } from '../../../types/treatments';
import { Treatment } from './Treatment';
import type { useMyTreatments } from './useMyTreatments';

/**
 * Derived from what the hook returns, so a changed signature there shows up here as a type error.
 */
type Actions = Pick<
  ReturnType<typeof useMyTreatments>,
  'isLoading' | 'reload' | 'sheet' | 'askToDelete' | 'remove'
>;

/**
 * `treatments` is required here, while the hook's loaded value may hold undefined, so the caller
 * must settle that case before it renders this list.
 */
type Props = Actions & {
  navigation: ScreenProps<'MyTreatments'>['navigation'];
  treatments: TreatmentRecord[];
};

/**
 * `list` gathers the remaining props: `isLoading`, `reload`, `askToDelete` and `remove`. Rows are
 * keyed by their first medicine's id, since a single medicine outside a treatment has no
 * `treatment_id`.
 */
export function Treatments({ navigation, treatments, sheet, ...list }: Props) {
  const add = () => {
    tracker('add_treatment', {}, {});
    navigation.navigate('SearchTreatment', { newTreatment: true });
  };
  return (
    <View flex={1} bg={appTheme.white}>
      <FlatList
        flex={1}
        data={treatments}
        keyExtractor={({ medicines }) => String(medicines[0]?.user_medicine_id)}
        refreshControl={<RefreshControl refreshing={list.isLoading} onRefresh={() => void list.reload()} />}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Text big bold accessibilityRole="header">
            Meus medicamentos
          </Text>
        }
        renderItem={({ item }) => (
          <Treatment
            item={item}
            onPress={() => navigation.push('MyTreatment', { treatment: item })}
            onPressOptions={() => list.askToDelete(item)}
          />
        )}
      />
      <View style={styles.footer}>
        <GradientButton text="Adicionar Medicamento" style={{ marginTop: 0 }} onPress={add} />
      </View>
      <ConfirmSheet
        reference={sheet}
        question="Você deseja apagar tratamento?"
        textConfirm="Apagar"
        onPressConfirm={list.remove}
        textCancel="Não"
        onPressCancel={() => sheet.current?.close()}
      />
    </View>
  );
}

/**
 * The specific paddings replace the general one on their side: the list gets 90 at the bottom
 * instead of 20, the footer 10 at the top.
 */
const styles = StyleSheet.create({
  list: { padding: 20, gap: 15, paddingBottom: 90 },
  footer: { padding: 20, paddingTop: 10 },
});
