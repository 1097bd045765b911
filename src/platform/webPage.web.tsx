import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebPageProps } from './webPage';

const spinner = <ActivityIndicator size="large" color="#999" accessibilityLabel="Carregando" />;

/** A browser tells nobody where a framed page goes; it asks by itself before another application opens. */
export function WebPage({ url, isCall, cover = spinner }: WebPageProps) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <iframe
        src={url}
        title="Página"
        // Everything but taking over the application's own window.
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads"
        // The call may be held on another address than the one that it begins at.
        allow={isCall ? 'camera *; microphone *; autoplay *; fullscreen *' : undefined}
        onLoad={() => setLoading(false)}
        style={{ flex: 1, border: 0 }}
      />
      {isLoading && <View style={styles.cover}>{cover}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
