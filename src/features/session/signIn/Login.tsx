/*
 * Lays out the entry page: sign-in through a company, Google or Apple above the divider, then
 * creating an account or entering an existing one. The component keeps no state of its own. All
 * navigation, both federated logins and the loading flag come from useLogin, while the Google and
 * Apple buttons obtain their account or grant themselves and only report it to the hook's
 * handlers.
 */
import {
  Dimensions,
  Image,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { BtnDefault } from '../../../components/buttons/BtnDefault';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { images } from '../../../components/images';
import { appTheme, baseColors, baseFonts, baseStyles } from '../../../components/theme';
import { AppleSignInButton } from './AppleSignInButton';
import { buttonShape } from './buttonShape';
import { GoogleButton } from './GoogleButton';
import { useLogin } from './useLogin';

/** The first screen, with all ways to sign in or sign up. */
export function Login() {
  const page = useLogin();
  // Loading shows only as a spinner in the button for a new account. The shared button shape is
  // spread before onPress, so it can't replace a handler. The two texts at the bottom form one
  // button and are read out as one label.
  return (
    <ScrollView
      style={baseStyles.bgWhite}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      <Image source={images.pessoas} style={styles.picture} accessible={false} />
      <BtnDefault
        btnLabel="Continuar com Empresa"
        btnIcon="suitcase"
        btnIconColor={appTheme.white}
        btnLabelColor={baseStyles.textWhite}
        btnColor={{ backgroundColor: appTheme.blue }}
        {...buttonShape}
        onPress={page.navigateToSelectCompany}
      />
      <GoogleButton handleGoogleLogin={page.handleGoogleLogin} />
      <AppleSignInButton handleAppleLogin={page.handleAppleLogin} />
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>OU</Text>
        <View style={styles.line} />
      </View>
      <BtnGradientDefault
        btnLabel="Crie sua conta"
        isLoading={page.isLoading}
        isLoadingColor={appTheme.white}
        {...buttonShape}
        onPress={page.navigateToRegister}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Já possui uma conta? Entrar"
        style={styles.signIn}
        onPress={page.navigateToSignIn}
      >
        <Text style={styles.question}>Já possui uma conta?</Text>
        <Text style={styles.enter}>Entrar</Text>
      </TouchableOpacity>
    </ScrollView>
  );
}

/**
 * The picture's largest height, so that the buttons fit on small phones. The browser's first page is drawn at the
 * build, when no window height is known, and needs a CSS unit.
 */
const quarter = Platform.OS === 'web' ? ('25dvh' as `${number}%`) : Dimensions.get('window').height / 4;

/**
 * The same limit applies to width and height, so the picture stays square while it shrinks. On a
 * phone with a window height of 640 the limit is 160 and the picture becomes 160 by 160; from a
 * height of 880 on, the limit reaches 220 and the full size is used. The native limit is
 * calculated once, when the module is loaded, and doesn't follow a later rotation.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 16 },
  picture: {
    alignSelf: 'center',
    width: 220,
    height: 220,
    maxWidth: quarter,
    maxHeight: quarter,
    marginBottom: 28,
    resizeMode: 'contain',
  },
  divider: { flexDirection: 'row', alignItems: 'center', marginTop: 6, marginBottom: 20 },
  line: { flex: 1, height: 1, backgroundColor: appTheme.grey10 },
  or: { ...baseFonts.FONT_13_BOLD, color: appTheme.gray44, marginHorizontal: 14 },
  signIn: { alignSelf: 'center', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 24 },
  question: { ...baseFonts.FONT_15_MEDIUM, color: appTheme.grey60 },
  enter: { ...baseFonts.FONT_18_BOLD, color: baseColors.INFO, marginTop: 2 },
});
