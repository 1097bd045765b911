/*
 * Lays out the top of a partner's page: a banner strip, a logo tile that overlaps its lower edge,
 * and the texts below. It keeps no state, and apart from `title` every prop may be left out.
 */
import { StyleSheet } from 'react-native';
import { renderImage } from '../../../components/renderImage';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';

type Props = { banner?: string; logo?: string; title: string; subtitle?: string; description?: string };

const logoSize = { width: 74, height: 26 };

export const ClubPartnerHeader = ({ banner, logo, title, subtitle, description }: Props) => (
  <View>
    <View style={styles.banner}>
      {!!banner && <Image source={{ uri: banner }} style={styles.picture} resizeMode="cover" />}
    </View>
    <View elevation={4} style={styles.logo}>
      {renderImage({ url: logo, imageProps: logoSize, svgProps: logoSize })}
    </View>
    <View style={styles.texts}>
      <Text big bold accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text bold>{subtitle}</Text>
      <Text color={appTheme.gray48}>{description}</Text>
    </View>
  </View>
);

/**
 * The logo moves up by 42, half its height of 84. Under a banner 156 high it spans 114 to 198, so
 * its centre lies on the banner's lower edge. Change these three numbers together.
 */
const styles = StyleSheet.create({
  banner: { height: 156, backgroundColor: appTheme.gray89 },
  picture: { width: '100%', height: '100%' },
  logo: {
    width: 84,
    height: 84,
    marginTop: -42,
    marginLeft: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.white,
  },
  texts: { marginHorizontal: 16 },
  title: { marginTop: 16, marginBottom: 21 },
});
