/*
 * Draws the top of the menu on a gradient: a back button, the company's logo and the user's photo
 * with the name. Logo and person are separate touch targets, and both go through the function from
 * `useMenuNavigation`. Photo, name and logo are read through store selectors, so they follow
 * changes while the menu is open, whereas `hasCompany` is decided by the parent.
 */
import { StyleSheet, View } from 'react-native';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { HeaderLeft } from '../../../components/headers/HeaderLeft';
import { useStatusBar } from '../../../components/headers/useStatusBar';
import { useStatusBarHeight } from '../../../components/headers/useStatusBarHeight';
import { MenuHeaderPicture } from '../../../components/illustrations/MenuHeaderPicture';
import { renderImage } from '../../../components/renderImage';
import { UnseenTitle } from '../../../components/texts/unseen';
import { appTheme, baseColors } from '../../../components/theme';
import { Image, Text, TouchableOpacity } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { settings } from '../../../utils/settings';
import { useMenuNavigation } from './useMenuNavigation';

/**
 * The first colour is also used for the status bar and for the back button, so changing it here
 * changes all three.
 */
const fill = ['#0b7ba7', '#12caae'] as const;
/** Small enough for a wide logo to fit into the white disc behind it. */
const logoSize = { width: 44, height: 44 };

/** The user's photo and name, which lead to the profile, and the company's logo, which leads to the wallet. */
export function MenuHeader({ hasCompany }: { hasCompany: boolean }) {
  const open = useMenuNavigation();
  const photo = useAppSelector(state => state.user.up);
  const name = useAppSelector(state => state.user.nm);
  // `config` may be absent, which leaves the logo undefined. The logo button needs both
  // `hasCompany` and a logo; otherwise an empty view as high as the status bar takes its place.
  const logo = useAppSelector(state => state.app.homeInfo.config?.url_logo_company);
  useStatusBar(fill[0]);
  // The back button is positioned absolutely and gets no room from the layout, so its offset has
  // to include the status bar: with a height of 24 it sits at 8 + 24 = 32.
  const statusBarHeight = useStatusBarHeight();
  return (
    <BrandGradient colors={fill} style={[styles.header, hasCompany && styles.high]}>
      <UnseenTitle text="Menu" />
      <View style={[styles.back, { top: 8 + statusBarHeight }]}>
        <HeaderLeft color={fill[0]} />
      </View>
      {hasCompany && logo ? (
        <TouchableOpacity
          accessibilityLabel="Carteira da sua empresa"
          onPress={() => open({ route: 'Wallet' })}
          style={styles.company}
        >
          <MenuHeaderPicture width={60} height={60} style={styles.base} />
          {renderImage({
            url: logo,
            imageProps: logoSize,
            svgProps: logoSize,
          })}
        </TouchableOpacity>
      ) : (
        <View style={{ marginTop: statusBarHeight }} />
      )}
      <TouchableOpacity row onPress={() => open({ route: 'MyProfile' })} style={styles.person}>
        <Image source={{ uri: photo || settings.DEFAULT_PROFILE_PHOTO_URL }} style={styles.photo} />
        <View style={styles.words}>
          <Text bold color={appTheme.white}>
            {name}
          </Text>
          <Text color={baseColors.GREY_LIGHTEN_4} style={styles.edit}>
            Editar conta
          </Text>
        </View>
      </TouchableOpacity>
    </BrandGradient>
  );
}

/**
 * `base` is absolute so that the disc takes no space and `company` centres the logo over it, both
 * within 60 by 60. `back` is absolute as well, which keeps the centred content from shifting. The
 * radius of `photo` is half its side, 25 of 50, and makes it a circle. `words` may shrink, so a
 * long name wraps instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center' },
  high: { paddingTop: 50 },
  back: { position: 'absolute', left: 0, zIndex: 1 },
  company: { width: 60, height: 60, marginBottom: 10, alignItems: 'center', justifyContent: 'center' },
  base: { position: 'absolute' },
  person: { marginVertical: 10, marginHorizontal: 45, alignItems: 'center' },
  photo: { width: 50, height: 50, borderRadius: 25 },
  words: { flexShrink: 1, marginLeft: 10 },
  edit: { textDecorationLine: 'underline' },
});
