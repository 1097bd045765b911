/*
 * Draws a picture, a title with a line of advice, and a button that calls `onRetry`; the link back
 * appears only with `onBack`. It keeps no state and loads nothing itself, so the parent must
 * replace it once a retry succeeds.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { MainButton } from '../buttons/MainButton';
import { UnderlineBtn } from '../buttons/UnderlineBtn';
import { NoInternetPicture } from '../illustrations/NoInternetPicture';
import { appTheme } from '../theme';
import { ScrollView, Text, View } from '../uiKit';

type Props = {
  /**
   * Both default texts speak of the connection; pass others when the cause is a different one.
   */
  title?: string;
  subtitle?: string;
  onRetry: () => void;
  /** For a screen whose header has no arrow. */
  onBack?: () => void;
};

/** Replaces content that couldn't be loaded: says so, and offers to try again or to go back. */
export function LoadFailed({
  title = 'Parece que você não está conectado à internet',
  subtitle = 'Verifique sua conexão e tente novamente',
  onRetry,
  onBack,
}: Props) {
  // The picture follows the window's size: in a window of 400 by 800 it gets 320 by 240.
  const { width, height } = useWindowDimensions();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <NoInternetPicture width={width * 0.8} height={height * 0.3} />
      <View gap={10} px="30px" accessibilityLiveRegion="polite">
        <Text middle bold center accessibilityRole="header">
          {title}
        </Text>
        <Text center color={appTheme.gray48}>
          {subtitle}
        </Text>
      </View>
      <View>
        <MainButton label="Tentar de novo" color={appTheme.primary} onPress={onRetry} style={styles.retry} />
        {onBack && <UnderlineBtn btnLabel="Voltar" onPress={onBack} />}
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` lets short content spread over the whole page, while content higher than the page can
 * still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: 20, gap: 20 },
  retry: { paddingHorizontal: 40 },
});
