/*
 * Shows the texts about the member's subscription above a button that cancels it. The texts come
 * from a load and the cancellation from `useCancellation`, and the two are independent: the button
 * is there even if the texts could not be loaded.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import { fetchSubscriptionTopics } from '../../../services/membership';
import { useLoad } from '../../../utils/useLoad';
import { useCancellation } from './useCancellation';

/** Describes the member's subscription, with a button to cancel it. */
export function Signature() {
  const { value: topics, hasFailed, reload } = useLoad(fetchSubscriptionTopics);
  const { alertToCancel, phase } = useCancellation();
  // Waits only while there is neither a value nor a failure. A failure must not return early here,
  // since it would take the cancel button away with the texts.
  if (!topics && !hasFailed) return <LoadingScreen />;
  // `phase` is set while a cancellation is under way; the button then shows its loading state and
  // the matching text. It lies outside the `ScrollView`, so long texts don't push it out of view.
  return (
    <View style={styles.page}>
      {topics ? (
        <ScrollView flex={1} bounces={false} bg={appTheme.white} contentContainerStyle={styles.content}>
          <Text big bold accessibilityRole="header">
            Assinatura
          </Text>
          {topics.map(({ title, info }) => (
            <View key={title}>
              <Text fontFamily={appTheme.MontserratExtraBold}>{title}</Text>
              <Text>{info}</Text>
            </View>
          ))}
        </ScrollView>
      ) : (
        <LoadFailed onRetry={reload} />
      )}
      <View p="15px">
        <GradientButton
          danger
          text="Cancelar assinatura"
          loading={Boolean(phase)}
          loadingText={busyText(phase)}
          onPress={alertToCancel}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { padding: 20, gap: 15 },
  button: { marginTop: 0 },
});
