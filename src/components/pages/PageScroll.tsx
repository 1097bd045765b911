import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '../images';
import { KeyboardAwareScrollView } from '../inputs/KeyboardAwareScrollView';
import { appTheme, baseStyles } from '../theme';

type ScrollProps = ComponentProps<typeof KeyboardAwareScrollView>;

type Props = {
  /** Shows the logo bar; it has no room for a title. */
  showHeader?: boolean;
  title?: string;
  /** A style laid over the page's own, such as a background colour. */
  backgroundPage?: ComponentProps<typeof View>['style'];
  /** Adds the margins of a page. */
  enableContainer?: boolean;
  /** Makes the content at least as high as the screen. */
  enableScreenHeight?: boolean;
  scrollRef?: ScrollProps['ref'];
  keyboardShouldPersistTaps?: ScrollProps['keyboardShouldPersistTaps'];
  children?: ReactNode;
};

/** The frame of a page that scrolls. */
export const PageScroll = ({
  showHeader,
  backgroundPage,
  enableContainer,
  enableScreenHeight,
  scrollRef,
  keyboardShouldPersistTaps = 'handled',
  children,
}: Props) => (
  <View style={[baseStyles.page, backgroundPage]}>
    {showHeader === true && <Header />}
    <KeyboardAwareScrollView ref={scrollRef} keyboardShouldPersistTaps={keyboardShouldPersistTaps}>
      <View
        style={[
          enableContainer && [baseStyles.pt_1, baseStyles.container, baseStyles.pb_1],
          enableScreenHeight && { minHeight: baseStyles.screenHeight.height },
        ]}
      >
        {children}
      </View>
    </KeyboardAwareScrollView>
  </View>
);

/** The bar with the brand's logo. */
export const Header = () => (
  <View style={styles.bar}>
    <Image source={images.logoH} resizeMode="contain" fadeDuration={0} style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingVertical: 5, backgroundColor: appTheme.white },
  logo: { width: 140, height: 30 },
});
