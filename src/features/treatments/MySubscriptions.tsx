/*
 * Shows the enrolments as a failure with a retry, a loading screen or a list. Focus decides
 * whether the list is mounted at all, so what it loaded is dropped when the user leaves the tab.
 * The success message sits outside that choice and stays mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { EmptyList } from '../../components/lists/EmptyList';
import { FlatList } from '../../components/lists/FlatList';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { getSpecialProductSubscriptions } from '../../services/specialProducts';
import { weekDay } from '../../utils/dates';
import { useLoad } from '../../utils/useLoad';
import { SubscriptionItem } from '../benefits/shared/SubscriptionItem';
import { CHAT_HEIGHT, PartnerChat } from './PartnerChat';
import { SuccessMessage } from './SuccessMessage';

/** The user's enrolments for free treatments, loaded again each time that the tab is shown. */
export const MySubscriptions = () => (
  <>
    {useIsFocused() ? <Subscriptions /> : <LoadingScreen />}
    <SuccessMessage />
  </>
);

function Subscriptions() {
  const { value: subscriptions, hasFailed, reload } = useLoad(getSpecialProductSubscriptions);
  // Comes before the check for a value: a failed first load may leave none, and the loading screen
  // would then hide the retry.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  // An empty array is truthy, so a user without enrolments gets past this line to the list's empty
  // message.
  if (!subscriptions) return <LoadingScreen />;
  // The chat button floats over the list, and the bottom padding of `CHAT_HEIGHT` lets the last
  // item scroll clear of it. The status is a fixed text, the same for each enrolment, and isn't
  // read from the item.
  return (
    <View flex={1} bg={appTheme.background}>
      <FlatList
        data={subscriptions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SubscriptionItem
            leftInfoList={[
              { label: 'Doença', value: item.nm_product_category },
              { label: 'Tipo', value: item.nm_product },
            ]}
            rightInfoList={[
              { label: 'Data da inscrição', value: weekDay(item.created) },
              { label: 'Status', value: 'Inscrito', bold: true, color: appTheme.blue },
            ]}
          />
        )}
        ListEmptyComponent={
          <EmptyList icon="user-md" message="Aqui estarão suas inscrições para tratamentos gratuitos" />
        }
        flex={1}
        contentContainerStyle={{ flexGrow: 1, gap: 12, padding: 12, paddingBottom: CHAT_HEIGHT }}
      />
      <PartnerChat />
    </View>
  );
}
