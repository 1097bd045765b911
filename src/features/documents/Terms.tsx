/*
 * Shows the terms of use from the configured address, in a box as high as the screen because a
 * scrolling page gives its content no limited height to fill.
 */
import { View } from 'react-native';
import { PageScroll } from '../../components/pages/PageScroll';
import { PdfDocument } from '../../components/pages/PdfDocument';
import { appTheme, baseStyles } from '../../components/theme';
import { settings } from '../../utils/settings';

export const Terms = () => (
  <PageScroll enableContainer enableScreenHeight backgroundPage={{ backgroundColor: appTheme.white }}>
    <View style={{ height: baseStyles.screenHeight.height }}>
      <PdfDocument url={settings.TERMS_OF_USE_URL} />
    </View>
  </PageScroll>
);
