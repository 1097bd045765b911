/*
 * Shows one group of files as a labelled row that ends in a thin line. A group with a link gets a
 * text that opens the address outside this list, and other groups get a strip of small pictures
 * that scrolls sideways. Pressing a picture only hands its file to the caller, which decides how
 * to show it.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ScrollView, SmallImage, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import type { FileGroup, RequestFile } from '../../../types/benefits';
import { settings } from '../../../utils/settings';
import { invoiceAddress } from './invoiceAddress';

type Props = FileGroup & { onPress: (file: RequestFile) => void };

/**
 * Compared after Number, so a type of 1 or '1' both get the PDF icon; other files serve as their
 * own preview.
 */
const PDF = 1;

/** The files of one kind. A digital invoice isn't a file: its link opens a web page. */
export function ListOfFiles({ items, label, url, onPress }: Props) {
  // A link takes precedence: if url is filled, the items aren't drawn. The spoken labels count
  // from one, so the file at place 0 is "abrir arquivo 1".
  return (
    <View>
      <View row alignItems="center" gap={10} py="10px" minHeight={60}>
        <Text bold flex={1}>
          {label}
        </Text>
        {url ? (
          <Text
            color={appTheme.electricBlue}
            style={styles.link}
            onPress={() => openAddress(invoiceAddress(url))}
          >
            Visualizar
          </Text>
        ) : (
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.pictures}
          >
            {items.map((file, place) => (
              <TouchableOpacity
                key={file.url}
                accessibilityLabel={`${label}: abrir arquivo ${place + 1}`}
                onPress={() => onPress(file)}
              >
                <SmallImage source={{ uri: Number(file.type) === PDF ? settings.PDF_ICON_URL : file.url }} />
              </TouchableOpacity>
            ))}
          </ScrollView>
        )}
      </View>
      <SmallDivisor />
    </View>
  );
}

export const SmallDivisor = () => <View width="100%" height={1} bg={appTheme.gray83} />;

/**
 * The limit of 65% keeps room for the label when there are many pictures.
 */
const styles = StyleSheet.create({
  link: { paddingVertical: 10, textDecorationLine: 'underline' },
  strip: { maxWidth: '65%' },
  /** Reversed, so that the first file is at the right edge. */
  pictures: { flexGrow: 1, flexDirection: 'row-reverse' },
});
