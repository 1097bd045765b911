import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebPageProps } from './webPage';

const spinner = <ActivityIndicator size="large" color="#999" accessibilityLabel="Carregando" />;

/** `mayOpen` isn't used: browsers don't tell where a framed page goes, and ask before they open another application. */
export function WebPage({ url, isCall, cover = spinner }: WebPageProps) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <iframe
        src={url}
        title="Página"
        // Allows what pages need, but not replacing the application's own page.
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads"
        // All addresses (`*`): the call may take place on another one than it begins at.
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
