import { type ComponentType, memo, useContext, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { focusWindowPage } from '../../platform/screenTitle';
import { settings } from '../../utils/settings';
import { images } from '../images';
import { UnseenTitle } from '../texts/unseen';
import { appTheme } from '../theme';
import { Image } from '../uiKit';
import { HeaderLeft } from './HeaderLeft';
import { HeaderParts } from './headerParts';
import { useStatusBar } from './useStatusBar';
import { useStatusBarHeight } from './useStatusBarHeight';

type Props = {
  back?: boolean;
  /** Runs instead of going back. */
  leftFunc?: (() => void) | null;
  customText?: string;
  customTextCenter?: boolean;
  /** The screen's name for screen readers, when the header shows the logo and the screen has no heading. */
  unseenTitle?: string;
  /** Replaces title and logo. */
  CustomCenter?: ComponentType;
  /** The colour of the header; white by default. */
  color?: string;
  /** Inside a full-screen modal, which lies below the status bar. */
  modal?: boolean;
  profileImage?: boolean;
};

export const AppHeader = memo(
  ({
    back,
    leftFunc,
    customText,
    customTextCenter,
    unseenTitle,
    CustomCenter,
    color,
    modal,
    profileImage,
  }: Props) => {
    useStatusBar(color);
    useEffect(() => {
      if (modal) focusWindowPage();
    }, [modal]);
    const { AccountMenu } = useContext(HeaderParts);
    const fill = color || appTheme.white;
    const statusBarHeight = useStatusBarHeight();
    const statusBar = modal ? 0 : statusBarHeight;
    return (
      <View style={[styles.header, { backgroundColor: fill, borderColor: fill, paddingTop: 10 + statusBar }]}>
        <View style={styles.content}>
          {back && <HeaderLeft color={color} func={leftFunc} />}
          {CustomCenter ? (
            <CustomCenter />
          ) : customText ? (
            <Text
              accessibilityRole="header"
              style={[
                styles.title,
                { color: color ? appTheme.white : appTheme.gray48 },
                customTextCenter && styles.centred,
                customTextCenter && back && styles.besideArrow,
              ]}
            >
              {customText}
            </Text>
          ) : (
            <>
              <Image
                source={color ? images.logoHorizontal : images.logoH}
                style={styles.logo}
                accessibilityLabel="Saluvia"
              />
              {!!unseenTitle && <UnseenTitle text={unseenTitle} />}
            </>
          )}
        </View>
        {settings.PRODUCTION !== 'true' && <Text style={styles.stage}>Stage!</Text>}
        {profileImage && AccountMenu && <AccountMenu />}
      </View>
    );
  },
);
AppHeader.displayName = 'AppHeader';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 10,
    borderBottomWidth: 1,
    zIndex: 1001,
  },
  /** As high as the arrow, so that the logo stays where it is from screen to screen. */
  content: { flex: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  stage: { marginRight: 10 },
  logo: { width: 140, height: 30, marginLeft: 10 },
  title: {
    flex: 1,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.middle,
    textAlign: 'left',
  },
  centred: { textAlign: 'center' },
  /** The arrow's width on the right balances the arrow on the left. */
  besideArrow: { marginRight: 44 },
});
