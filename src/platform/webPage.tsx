import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

export type WebPageProps = {
  url: string;
  /** Returns whether the page may open an address. Before it refuses one, it may open it outside this page. */
  mayOpen: (address: string) => boolean;
  /** Lets the page use camera and microphone, and play sound without a tap. */
  isCall?: boolean;
  /** Covers the page until it has loaded. */
  cover?: ReactElement;
  /** Called when the page fails to load; never in a browser, which shows that by itself. */
  onFail?: () => void;
};

const callProps: WebViewProps = {
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
  // The application already has both permissions. On an iPhone, asking again would put it in the background.
  mediaCapturePermissionGrantType: 'grant',
};

/**
 * Android lets every page use what the application itself may use, without asking: position, camera and microphone
 * are taken from the page here. `modules/guards` makes the script run before the page's own.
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
    // By default the library opens addresses other than http(s) outside the application, without asking `mayOpen`.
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
