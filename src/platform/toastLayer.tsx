import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import Toast, { type ToastConfig } from 'react-native-toast-message';
import { showLastToast } from './toast';

const config: ToastConfig = {
  short: ({ text1, onPress }) => (
    <Text onPress={onPress} style={styles.toast}>
      {text1}
    </Text>
  ),
};

/**
 * Shows the texts of `showToast`. A phone's modal window covers the whole application, so each window has a layer of
 * its own, and the last one mounted gets the text. The offsets leave the tab bar and the cart bar free.
 */
export function ToastLayer() {
  useEffect(
    () => () => {
      setTimeout(showLastToast);
    },
    [],
  );
  return <Toast config={config} bottomOffset={120} topOffset={60} />;
}

const styles = StyleSheet.create({
  toast: {
    maxWidth: '90%',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#343434',
    color: '#ffffff',
    fontFamily: 'Montserrat-Medium',
    fontSize: 15,
    textAlign: 'center',
    elevation: 6,
  },
});
