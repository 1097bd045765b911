import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

export type WebPageProps = {
  url: string;
  /** Whether the page may go there; what isn't shown here can be opened elsewhere. */
  mayOpen: (address: string) => boolean;
  /** The page may see and hear the user, and speaks unasked. */
  isCall?: boolean;
  /** Covers the page until it has come. */
  cover?: ReactElement;
  /** Told when the page didn't come; a browser shows that by itself. */
  onFail?: () => void;
};

const callProps: WebViewProps = {
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
  // The application may use camera and microphone already. An iPhone that asked once more would put it out of front.
  mediaCapturePermissionGrantType: 'grant',
};

/**
 * Android gives every page, unasked, what the application may use itself. `modules/guards` sees to it that the script
 * runs before the page's own.
 */
const pageProps: WebViewProps = {
  geolocationEnabled: false,
  injectedJavaScriptBeforeContentLoaded:
    "for (const name of ['mediaDevices', 'getUserMedia', 'webkitGetUserMedia']) delete Navigator.prototype[name];",
  injectedJavaScriptBeforeContentLoadedForMainFrameOnly: false,
};

const spinner = <ActivityIndicator size="large" color="#999" accessibilityLabel="Carregando" />;

/** Fills its parent with a page of the web. */
export const WebPage = ({ url, mayOpen, isCall, cover = spinner, onFail }: WebPageProps) => (
  <WebView
    source={{ uri: url }}
    // By default the library hands every other address to the phone, unasked.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url: address }) => mayOpen(address)}
    {...(isCall ? callProps : pageProps)}
    startInLoadingState
    renderLoading={() => <View style={styles.cover}>{cover}</View>}
    onError={onFail}
  />
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#ffffff' },
});
