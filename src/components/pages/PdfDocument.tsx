/*
 * Shows a PDF behind a small state machine: `PdfView` reports success or failure, success fades
 * the document in, and failure replaces it with a message. A retry goes back to the loading state.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';
import { PdfView } from '../../platform/pdfView';
import { GradientButton } from '../buttons/GradientButton';
import { Text } from '../uiKit';

type State = 'loading' | 'ready' | 'failed';

/** Fills its parent with the PDF at `url`; a document that can't be loaded ends the wait and says so. */
export function PdfDocument({ url }: { url?: string }) {
  // Without a `url` there is nothing to wait for, so the state starts as failed.
  const [state, setState] = useState<State>(url ? 'loading' : 'failed');
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (state !== 'ready') return;
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: nativeDriver }).start();
  }, [state, opacity]);

  // The failure view takes `PdfView` off the screen, so a retry mounts a new one, which starts
  // again. Without a `url` no retry is offered.
  if (!url || state === 'failed') {
    return (
      <View style={styles.failure}>
        <Text middle center>
          Não foi possível abrir o documento.
        </Text>
        {!!url && <GradientButton text="Tentar novamente" onPress={() => setState('loading')} />}
      </View>
    );
  }
  // `PdfView` has to be mounted during the wait, still transparent, because its own callbacks end
  // that wait.
  return (
    <View style={styles.fill}>
      {state === 'loading' && (
        <ActivityIndicator
          size="large"
          color="black"
          accessibilityLabel="Carregando"
          style={styles.spinner}
        />
      )}
      <Animated.View style={[styles.fill, { opacity }]}>
        <PdfView url={url} onLoad={() => setState('ready')} onError={() => setState('failed')} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  spinner: { padding: 10 },
  failure: { flex: 1, justifyContent: 'center', padding: 20 },
});
