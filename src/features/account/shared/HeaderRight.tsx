/*
 * Draws the user's photo as a button for the header, with a pill that counts orders. Photo,
 * connection status and count are read from the store, so the button follows them without props. A
 * press opens the account menu, or explains that there is no connection.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '../../../components/images';
import { appTheme, customStyles, metrics } from '../../../components/theme';
import { ImageBackground, TouchableOpacity } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { useAppSelector } from '../../../store';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';

/** The user's photo, as a button that opens the account menu. */
export function HeaderRight({ black }: { black?: boolean }) {
  const navigation = useNavigation();
  const picture = useAppSelector(state => state.user.up);
  const isOnline = useAppSelector(state => state.app.networkStatus);
  const orders = useAppSelector(state => state.qtdOrder.qtd);

  // The status is checked on the press instead of disabling the button, so that the user learns
  // why the menu doesn't open.
  const openMenu = () => {
    if (isOnline) navigation.navigate('UserMenus');
    else showAlert('Saluvia', 'Ops! Aparentemente você está sem conexão com a internet.');
  };

  // The pill is left out at 0. An empty photo URL falls back to the default picture, just like a
  // missing one.
  return (
    <TouchableOpacity
      accessibilityLabel="Menu"
      accessibilityHint="Navega para o menu de opções do aplicativo"
      onPress={openMenu}
      mr={metrics.baseMargin}
    >
      <ImageBackground source={black ? images.saluviaWhite : images.saluvia} style={styles.brand}>
        <Image source={{ uri: picture || settings.DEFAULT_PROFILE_PHOTO_URL }} style={styles.person} />
      </ImageBackground>
      {orders > 0 && (
        <View style={[customStyles.positionNotificationPill, styles.pill]}>
          <Text style={styles.count}>{orders}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The photo of 32 is centred in the brand picture of 38, which leaves a ring of 3 around it, and a
 * radius of 16 makes it a circle. `pill` comes after the shared style in the array, so its
 * position and zero margins win.
 */
const styles = StyleSheet.create({
  brand: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
  },
  person: { width: 32, height: 32, borderRadius: 16 },
  pill: { position: 'absolute', top: -4, right: 4 - metrics.baseMargin, marginRight: 0, marginBottom: 0 },
  count: { color: appTheme.white, fontFamily: appTheme.MontserratBold, fontSize: 10 },
});
