/*
 * Shows the user's reminders, or the page that fits the present state: a permission to grant,
 * loading, failure, or an invitation to add the first medicine. `useAlarmPermissions` and
 * `useMyTreatments` supply the state, and the order of the checks in `MyTreatments` decides which
 * page wins. The permission pages and the empty list share one layout, `Message`.
 */
import { StyleSheet } from 'react-native';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { openAlarmSettings, requestDrawOverOtherAppsPermission } from '../../../platform/alarmLauncher';
import type { ScreenProps } from '../../../types/navigation';
import { Treatments } from './Treatments';
import { useAlarmPermissions } from './useAlarmPermissions';
import { useMyTreatments } from './useMyTreatments';

/** The pages that ask for the permissions without which no alarm can ring. */
const permissionPages = {
  alarms: {
    title: 'Ativação de alarmes para este aplicativo',
    description: 'Para usar esta funcionalidade, ative a permissão de alarme para este aplicativo',
    onPress: openAlarmSettings,
  },
  drawOver: {
    title: 'aparecer sobre outros aplicativos',
    description:
      'Para usar esta funcionalidade, ative a permissão de aparecer sobre outros para este aplicativo',
    onPress: requestDrawOverOtherAppsPermission,
  },
};

/** The list of medicines for which the user gets reminders. */
export function MyTreatments({ navigation }: ScreenProps<'MyTreatments'>) {
  const missing = useAlarmPermissions();
  const { loaded, isDeleting, ...list } = useMyTreatments();

  // A permission still to be granted goes before everything else, even a list that is already
  // loaded. `missing` is the key of its page.
  if (missing) return <Message {...permissionPages[missing]} label="Abrir configurações" />;
  // Loading hides the screen only while there is nothing to show: when a loaded list is fetched
  // again, it stays visible. Deleting always hides it.
  if (isDeleting || (!loaded && list.isLoading)) return <LoadingScreen />;
  // Reached with nothing loaded and no loading under way, which means that the load has failed.
  if (!loaded) return <LoadFailed onRetry={list.reload} />;
  // Tests whether there is a list, not its length: an empty array would still go to `Treatments`.
  return loaded.treatments ? (
    <Treatments navigation={navigation} treatments={loaded.treatments} {...list} />
  ) : (
    <FirstTreatment onPress={() => navigation.navigate('SearchTreatment', { newTreatment: true })} />
  );
}

/**
 * The press leads to the search with `newTreatment` set, the parameter by which `useTreatmentMode`
 * tells choosing a medicine from buying.
 */
const FirstTreatment = ({ onPress }: { onPress: () => void }) => (
  <Message
    title="Você ainda não adicionou nenhum medicamento"
    description="Este é o espaço para você colocar seus medicamentos e nós te lembramos de tomar"
    label="Adicionar Medicamento"
    onPress={onPress}
  />
);

type MessageProps = { title: string; description: string; label: string; onPress: () => void };

const Message = (props: MessageProps) => (
  <ScrollView bg={appTheme.white} contentContainerStyle={styles.message}>
    <PresentationScreen Image={images.newMedicine} textProps={{ center: true }} {...props} />
  </ScrollView>
);

/**
 * `flexGrow` lets a short message fill the screen, while a longer one can still scroll.
 */
const styles = StyleSheet.create({
  message: { flexGrow: 1, paddingVertical: 20 },
});
