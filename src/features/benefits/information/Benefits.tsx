/*
 * Shows a gift picture and the title at the top of an otherwise empty page.
 */
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';
import { PictureHeader } from './PictureHeader';

export const Benefits = () => (
  <View flex={1} bg={appTheme.background}>
    <PictureHeader picture={images.gift} title="Benefícios" />
  </View>
);
