/*
 * Loads the events of one tracking code and lists them with the newest entry, taken to be the last
 * one received, on top. Until they arrive there is a loading screen, and after a failure a page
 * that offers to try again. Tapping the code copies it.
 */
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { copyToClipboard } from '../../../platform/copyToClipboard';
import { fetchTracking, type TrackingEvent } from '../../../services/postalTracking';
import type { ScreenProps } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';

/** The events of a parcel. The key resets the screen for another tracking code. */
export const TrackingCode = ({ route }: ScreenProps<'TrackingCode'>) => (
  <Track key={route.params.trackingCode} trackingCode={route.params.trackingCode} />
);

/**
 * The code stays the same for the life of this component, because its key changes with the code.
 * The load below therefore never has to deal with a second parcel.
 */
function Track({ trackingCode }: { trackingCode: string }) {
  const { value: events, hasFailed, reload } = useLoad(() => fetchTracking(trackingCode));
  // The failure is checked before the missing value, or a first load that failed could look like
  // one that is still running.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!events) return <LoadingScreen />;
  // An empty list is truthy and gets here, where it shows a message. The events are copied before
  // they are reversed, since reverse would change the loaded array itself. Place 0 is then the
  // latest event, which is emphasised.
  return (
    <ScrollView flex={1} bg="white" contentContainerStyle={{ padding: 20, gap: 10 }}>
      <Heading>Código de Rastreio:</Heading>
      <TouchableOpacity
        alignSelf="flex-start"
        minHeight={24}
        onPress={() => copyToClipboard(trackingCode)}
        accessibilityLabel={`Copiar o código ${trackingCode}`}
      >
        <Text bold color={appTheme.primary}>
          {trackingCode}
        </Text>
      </TouchableOpacity>
      <Heading>Detalhes</Heading>
      {events.length === 0 && <Text>Ainda não existe detalhes sobre o seu pedido</Text>}
      {[...events].reverse().map((event, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list is read once, and two events may say the same
        <Event key={place} event={event} isLatest={place === 0} />
      ))}
    </ScrollView>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text middle bold accessibilityRole="header">
    {children}
  </Text>
);

/**
 * Date and time are filtered before they are joined, so that an event with only one of them shows
 * no stray dash.
 */
const Event = ({ event, isLatest }: { event: TrackingEvent; isLatest: boolean }) => (
  <View pl="16px" py="8px" gap={4} borderLeftWidth={isLatest ? 4 : 2} borderLeftColor={appTheme.secundary}>
    <Text bold={isLatest} color={isLatest ? appTheme.black : appTheme.grey60}>
      {event.status}
    </Text>
    <Text bold={isLatest} mediumTiny>
      {[event.data, event.hora].filter(Boolean).join(' - ')}
    </Text>
    {!!event.origem && <Text bold={isLatest} mediumTiny>{`Origem: ${event.origem}`}</Text>}
    {!!event.destino && <Text bold={isLatest} mediumTiny>{`Destino: ${event.destino}`}</Text>}
  </View>
);
