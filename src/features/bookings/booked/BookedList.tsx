/*
 * Shows the bookings of one kind and connects three hooks: one loads the list, one handles a
 * cancellation, and one opens a result. The cards only report presses; the list binds each press
 * to its booking and hands it to the matching hook. One cancel sheet serves all cards, so the
 * booking asked about lives in the cancellation's state. Titles, the empty page and its next
 * screen come from `bookedKinds`, which keeps exams and vaccines on the same code.
 */
import { ActivityIndicator, RefreshControl, StyleSheet } from 'react-native';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme, colors } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { HelpLink } from '../parts/HelpLink';
import { BookedCard } from './BookedCard';
import { bookedKinds } from './bookedKinds';
import { CancelSheet } from './CancelSheet';
import { useBookings } from './useBookings';
import { useCancellation } from './useCancellation';
import { useResult } from './useResult';

/** The user's booked exams or vaccines, with their results. */
export function BookedList({ kind }: { kind: OfferKind }) {
  const navigation = useNavigation();
  const { value: bookings, isLoading, reload } = useBookings(kind);
  // `ask` receives the booking from a card, and the remaining fields drive the sheet at the
  // bottom.
  const cancellation = useCancellation(kind);
  const result = useResult(kind);
  // `empty` holds the props of the page for no bookings, and `next` is the screen that its button
  // opens.
  const { title, empty, next } = bookedKinds[kind];

  // Loading takes over the page only while there is no list yet. During a later reload the list
  // stays, with spinners at its top and bottom. Opening a result hides the list in any case, which
  // also prevents a second press.
  if (result.isOpening || (!bookings && isLoading)) return <LoadingScreen />;
  // Reached with no list and nothing loading, so the load has ended without a result.
  if (!bookings) return <LoadFailed onRetry={reload} />;
  // The help link needs at least one booking; an empty list shows the presentation page instead,
  // never both. The sheet stands outside the list, so it doesn't scroll away or get removed with a
  // card.
  return (
    <View flex={1} bg={colors.moreLight}>
      <Text size={22} bold accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <FlatList
        flex={1}
        data={bookings.list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <BookedCard
            kind={kind}
            booking={item}
            onSeeResult={() => result.open(item)}
            onCancel={() => cancellation.ask(item)}
          />
        )}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={() => void reload()} />}
        ListHeaderComponent={
          bookings.list.length > 0 ? (
            <View px={13} pt={10}>
              <HelpLink
                kind={kind}
                label="Aperte aqui"
                nu_whatsapp={bookings.nu_whatsapp}
                help_url={bookings.help_url}
              />
            </View>
          ) : undefined
        }
        ListEmptyComponent={
          <PresentationScreen
            isSvg
            {...empty}
            textProps={{ center: true }}
            onPress={() => navigation.navigate(next)}
          />
        }
        ListFooterComponent={
          isLoading ? <ActivityIndicator accessibilityLabel="Carregando" style={styles.spinner} /> : undefined
        }
        contentContainerStyle={styles.list}
      />
      <CancelSheet {...cancellation} />
    </View>
  );
}

/**
 * `flexGrow` lets the content fill the screen's height even without bookings, which gives the
 * empty page its room.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 13, paddingVertical: 8, backgroundColor: appTheme.white },
  list: { flexGrow: 1, paddingBottom: 20 },
  spinner: { marginVertical: 20 },
});
