import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  url: string;
  /** Whether the page may go there; what isn't shown here can be opened elsewhere. */
  mayOpen: (address: string) => boolean;
};

/** Fills its parent with a page of the web. */
export const WebPage = ({ url, mayOpen }: WebPageProps) => (
  <WebView
    source={{ uri: url }}
    // By default the library hands every other address to the phone, unasked.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url: address }) => mayOpen(address)}
    startInLoadingState
    renderLoading={() => (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color="#999" accessibilityLabel="Carregando" />
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
});
