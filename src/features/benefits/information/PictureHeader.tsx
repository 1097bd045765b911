/*
 * Draws a small picture above a centred title on white, as a shared head for the pages about the
 * benefit. It is announced as a header to screen readers.
 */
import type { ImageSourcePropType } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';

type Props = { picture: ImageSourcePropType; title: string };

/** The head of a page about the benefit. */
export const PictureHeader = ({ picture, title }: Props) => (
  <View alignItems="center" gap={8} p="15px" bg={appTheme.white}>
    <Image source={picture} width={32} height={32} resizeMode="contain" />
    <Text big bold center accessibilityRole="header">
      {title}
    </Text>
  </View>
);
