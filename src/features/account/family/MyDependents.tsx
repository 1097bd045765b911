/*
 * Shows the family list in one of four forms: waiting, failed, an introduction when nobody is
 * registered, or the cards with a footer. `useMyDependents` supplies the data, the loading and the
 * deletion; this component chooses the form and navigates to adding a member or to the rules.
 */
import { RefreshControl, StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { settings } from '../../../utils/settings';
import { IntroDependent } from './IntroDependent';
import { DependentCard, OwnCard } from './UserCard';
import { useMyDependents } from './useMyDependents';

/**
 * Compared with `>=`, so a list that is already longer also blocks adding. `IntroDependent` names
 * the same number in its text.
 */
const MOST = 5;

/** The family members who share the user's benefit. */
export function MyDependents({ navigation }: ScreenProps<'MyDependents'>) {
  const { dependents, cardInfo, loading, load, showAlertToDelete } = useMyDependents();
  const addDependent = () => navigation.navigate('AddDependent');
  // The rules open in the screen for medicine leaflets, so title and address travel in the fields
  // of a medicine, `nm` and `bl`.
  const openRegulation = () =>
    navigation.navigate('MedicineBottle', {
      medicine: { nm: 'Regulamento', bl: settings.FAMILY_REGULATION_URL },
      term: true,
    });

  // Asked first, so that a missing list counts as failed only when no load is running.
  if (loading) return <LoadingScreen />;
  if (!dependents) return <LoadFailed onRetry={load} />;
  // An empty array is truthy and passes the check above. That keeps "nobody registered" apart from
  // "could not be loaded".
  if (!dependents.length)
    return <IntroDependent AddDependent={addDependent} openRegulation={openRegulation} />;
  // `refreshing` can stay false: whenever `loading` is set, the waiting screen replaces this whole
  // tree. The footer lies outside the scrolled part, so its buttons stay in view however long the
  // list is.
  return (
    <View flex={1} bg={appTheme.white}>
      <ScrollView
        flex={1}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void load()} />}
      >
        <OwnCard info={cardInfo} />
        <Text bold subtitle color={appTheme.gray48} my={10} accessibilityRole="header">
          Familiares adicionados
        </Text>
        <View style={styles.family}>
          {dependents.map(dependent => (
            <DependentCard
              key={dependent.id}
              info={dependent}
              onDelete={() => showAlertToDelete(dependent)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        {dependents.length >= MOST ? (
          <GradientButton text="Limite máximo excedido" disable color={appTheme.gray48} style={styles.add} />
        ) : (
          <GradientButton text="Adicionar mais familiares" onPress={addDependent} style={styles.add} />
        )}
        <UnderlineBtn btnLabel="Regulamento" onPress={openRegulation} />
      </View>
    </View>
  );
}

/**
 * Both forms of the add button share `add`, so reaching the limit doesn't shift the footer.
 */
const styles = StyleSheet.create({
  content: { padding: 20 },
  family: { paddingHorizontal: 10, borderRadius: 15, backgroundColor: appTheme.gray97 },
  footer: { paddingTop: 10, paddingHorizontal: 20, paddingBottom: 20 },
  add: { marginTop: 0 },
});
