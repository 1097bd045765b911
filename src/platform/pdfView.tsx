import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';

export type PdfViewProps = { url: string; onLoad: () => void; onError: () => void };

/** Fills its parent with a PDF from the network. */
export const PdfView = ({ url, onLoad, onError }: PdfViewProps) => (
  <Pdf
    // By default the library would accept forged certificates.
    trustAllCerts={false}
    source={{ uri: url, cache: false }}
    onLoadComplete={onLoad}
    onError={onError}
    renderActivityIndicator={() => <View />}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
