import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';

/** Explains why a permission, such as for the camera, is needed. */
export const Authorazation = ({ message }: { message: string }) => (
  <View m="20px">
    <Text
      middle
      center
      accessibilityRole="header"
      color={appTheme.dark}
      fontFamily={appTheme.MontserratExtraBold}
    >
      {message}
    </Text>
  </View>
);
