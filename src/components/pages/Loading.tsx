import { ActivityIndicator, View } from 'react-native';
import { appTheme, baseStyles } from '../theme';

/** A small spinner on the page's own background. */
export function Loading() {
  return (
    <View style={[baseStyles.page, baseStyles.alignCenter, { backgroundColor: appTheme.background }]}>
      <ActivityIndicator size="small" color={appTheme.black} accessibilityLabel="Carregando" />
    </View>
  );
}
