/*
 * Shows one popup of the home's configuration as a picture in a fading dialog, with a close button
 * laid over its upper right corner. A tap on the picture first calls `closeButton` and then hands
 * the popup's `ds_action` to `onPress`. The component keeps no state: the parent decides through
 * `open` whether the dialog is visible.
 */
import { StyleSheet } from 'react-native';
import { CloseButton } from '../../../components/buttons/CloseButton';
import { FadeModal } from '../../../components/dialogs/FadeModal';
import { Image, TouchableOpacity, View } from '../../../components/uiKit';
import type { FeedAction } from '../../../types/feedAction';
import type { HomeConfig } from '../../../types/home';

type Props = {
  open: boolean;
  popupsData: NonNullable<HomeConfig['popups']>[number];
  closeButton: () => void;
  /** Carries out the popup's action. */
  onPress: (action: FeedAction, isLaunch: true, source: 'banner') => unknown;
};

/** A picture that the marketplace shows above the home. Only the cross closes it. */
export function BackgroundModal({ open, popupsData, closeButton, onPress }: Props) {
  const { ds_url_img, ds_action } = popupsData;
  const follow = () => {
    // The picture is already disabled when there is no action. This check also narrows the type,
    // so that `onPress` gets a defined action.
    if (!ds_action) return;
    closeButton();
    onPress({ action: ds_action }, true, 'banner');
  };
  return (
    <FadeModal open={open} label="Aviso" style={styles.card}>
      <TouchableOpacity
        activeOpacity={1}
        disabled={!ds_action}
        accessibilityLabel="Abrir o aviso"
        onPress={follow}
      >
        <Image source={{ uri: ds_url_img }} style={styles.picture} />
      </TouchableOpacity>
      <View style={styles.cross}>
        <CloseButton onPress={closeButton} />
      </View>
    </FadeModal>
  );
}

const styles = StyleSheet.create({
  card: { flex: 0, padding: 0, backgroundColor: 'transparent' },
  picture: { width: '100%', height: 465, borderRadius: 10, resizeMode: 'stretch' },
  cross: { position: 'absolute', top: 8, right: 8 },
});
