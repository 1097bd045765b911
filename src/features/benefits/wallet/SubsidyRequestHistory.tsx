import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { getSubsidyRequests } from '../../../services/benefits';
import type { RequestRow } from '../../../types/benefits';
import type { ScreenProps } from '../../../types/navigation';
import { requestToExtractDTO } from '../requestRows';
import { ActivityList } from './ActivityList';

/** Everything that the user ever asked the benefit for. */
export function SubsidyRequestHistory({ navigation }: ScreenProps<'SubsidyRequestHistory'>) {
  const [isLoading, setLoading] = useState(true);
  const [requests, setRequests] = useState<RequestRow[]>();
  const load = useCallback(async () => {
    setLoading(true);
    setRequests(await getSubsidyRequests(null).then(requestToExtractDTO, () => undefined));
    setLoading(false);
  }, []);
  useFocusEffect(useCallback(() => void load(), [load]));
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ paddingBottom: 40 }}>
      <ActivityList
        title="Histórico de Solicitações"
        list={requests}
        rowOf={row => row}
        onPressRow={row => navigation.navigate('SubsidyDetails', row)}
        emptyText="Você não tem solicitações"
        loading={isLoading}
        onRetry={load}
      />
    </ScrollView>
  );
}
