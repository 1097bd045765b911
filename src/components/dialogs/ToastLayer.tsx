/*
 * Sets the look of the app's toasts and the place where they appear.
 */
import { StyleSheet, Text } from 'react-native';
import Toast, { type ToastConfig } from 'react-native-toast-message';
import { appTheme, elevation } from '../theme';

/**
 * Each key is a toast type: a toast must be shown with type `short` to get this look. Its text
 * comes from `text1`.
 */
const config: ToastConfig = {
  short: ({ text1, onPress }) => (
    <Text onPress={onPress} accessibilityRole="alert" style={styles.toast}>
      {text1}
    </Text>
  ),
};

/** Where `showToast` writes; high enough to leave tab bar and cart bar free. */
export const ToastLayer = () => <Toast config={config} bottomOffset={120} />;

const styles = StyleSheet.create({
  toast: {
    maxWidth: '90%',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: appTheme.black,
    color: appTheme.white,
    fontFamily: appTheme.MontserratMedium,
    fontSize: 15,
    textAlign: 'center',
    ...elevation(6),
  },
});
