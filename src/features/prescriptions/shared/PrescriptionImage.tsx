/*
 * Draws one attached file as a tile with its picture, the reasons for a rejection and a delete
 * button laid over the corner. A tap on the picture takes one of three paths, chosen by file type
 * and by whether `showImage` was given. The tile keeps no state: opening and deleting are left to
 * the callbacks, and the rejection box follows `reasons` on the item.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { PrescriptionFile } from '../../../types/cart';
import { isRejected, pictureOf } from './fileRules';

type Props = {
  /**
   * `name` may be empty: the labels then fall back to general words, and a PDF loses the line
   * under its icon.
   */
  item: PrescriptionFile;
  /** Deletes the file. */
  onPress: () => void;
  /** Opens a PDF. */
  getBase64: (file: PrescriptionFile) => void;
  /** Opens the photos in full screen. */
  setIsImageVisible: (isVisible: boolean) => void;
  /** True in the strip of a refund's attachments. */
  isRefund?: boolean;
  /** Opens the photo of this file; called in place of `setIsImageVisible` if given. */
  showImage?: (file: PrescriptionFile) => void;
};

/** One attached file and, if it was rejected, the reasons. */
export function PrescriptionImage({
  item,
  onPress,
  getBase64,
  setIsImageVisible,
  isRefund = false,
  showImage,
}: Props) {
  const isPdf = item.type === 'pdf';
  const show = () => {
    // The PDF test comes first, so `showImage` is never called for a PDF. `setIsImageVisible`
    // doesn't say which photo was tapped, whereas `showImage` receives the file.
    if (isPdf) getBase64(item);
    else if (showImage) showImage(item);
    else setIsImageVisible(true);
  };
  // Each reason shows `tx_note` if it has text, otherwise `nm_action_message`. An unsigned PDF
  // marked by `sendAndCheck` therefore reads "Assinatura digital inválida."
  return (
    <View style={isRefund ? styles.stripTile : undefined}>
      <TouchableOpacity
        onPress={show}
        accessibilityLabel={isPdf ? `Abrir ${item.name || 'receita em PDF'}` : 'Ver foto'}
      >
        <Image
          source={{ uri: pictureOf(item) }}
          resizeMode="contain"
          style={isRefund ? styles.stripPicture : styles.picture}
        />
        {isPdf && !!item.name && (
          <Text center color={appTheme.electricBlue} numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
        )}
      </TouchableOpacity>
      {isRejected(item) && (
        <View style={styles.reasons} accessibilityLiveRegion="polite">
          <Text bold>Sua receita foi invalidada pelo(s) motivo(s) abaixo:</Text>
          {item.reasons?.map(({ tx_note, nm_action_message }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two reasons may read the same
            <Text key={place}>{tx_note || nm_action_message}</Text>
          ))}
        </View>
      )}
      <TouchableOpacity
        onPress={onPress}
        accessibilityLabel={`Apagar ${item.name || 'arquivo'}`}
        style={[styles.trash, isRefund && styles.stripTrash]}
      >
        <Icon family="FontAwesome" name="trash" size={22} color={appTheme.white} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `stripTrash` follows `trash` in the style array, so its offsets of 5 replace the 10. The radius
 * of 18 is half of the 36 by 36 button, which makes it a circle.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 200, backgroundColor: appTheme.gray93 },
  stripTile: { width: 130 },
  stripPicture: { width: 130, height: 110, backgroundColor: appTheme.gray93 },
  name: { padding: 5, textDecorationLine: 'underline' },
  reasons: {
    gap: 5,
    marginTop: 5,
    padding: 10,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: appTheme.cinnabar,
    backgroundColor: appTheme.background_red,
  },
  trash: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.cinnabar,
  },
  stripTrash: { top: 5, right: 5 },
});
