/*
 * Shows the user's requests in one list and opens the details of the one that is pressed. The list
 * is loaded when the screen gets the focus, and again after a change to the benefit or a press on
 * retry.
 */
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { getSubsidyRequests } from '../../../services/benefits';
import { useAfterChange } from '../../../services/changes';
import type { ScreenProps } from '../../../types/navigation';
import { useFocusLoad } from '../../../utils/useLoad';
import { requestToExtractDTO } from '../requestRows';
import { ActivityList } from './ActivityList';

/**
 * No maximum is passed, unlike in the wallet, which asks for two. Defined outside the component,
 * the function stays the same between renders.
 */
const load = async () => requestToExtractDTO(await getSubsidyRequests(null));

/** All requests that the user has ever made to the benefit. */
export function SubsidyRequestHistory({ navigation }: ScreenProps<'SubsidyRequestHistory'>) {
  const { value, isLoading, hasFailed, reload } = useFocusLoad(load);
  useAfterChange('benefit', reload);
  // A failure hides any value left from an earlier load, so that the list offers the retry. The
  // entries already have the row shape and pass through `rowOf` unchanged.
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ paddingBottom: 40 }}>
      <ActivityList
        title="Histórico de Solicitações"
        list={hasFailed ? undefined : value}
        rowOf={row => row}
        onPressRow={row => navigation.navigate('SubsidyDetails', row)}
        emptyText="Você não tem solicitações"
        loading={isLoading}
        onRetry={reload}
      />
    </ScrollView>
  );
}
