/*
 * Shows a title, optional content and one button in a box centred over a dimmed page. It keeps no
 * state: the button calls `onClose`, and the message stays until the owner sets `visible` to
 * false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '../buttons/MainButton';
import { appTheme } from '../theme';
import { Text } from '../uiKit';
import { dimmed } from './FadeModal';
import { SafeAreaModal } from './SafeAreaModal';

type Props = {
  visible: boolean;
  title: string;
  children?: ReactNode;
  buttonTitle?: string;
  onClose: () => void;
};

/** A message that only its button closes. */
export function CustomAlert({ visible, title, children, buttonTitle = 'Ok, entendi', onClose }: Props) {
  // No `onRequestClose` is passed, so Back has no handler from here.
  return (
    <SafeAreaModal
      visible={visible}
      transparent
      animationType="fade"
      accessibilityLabel={title}
      background={dimmed}
    >
      <View style={styles.page}>
        <View style={styles.box}>
          <Text bold big center>
            {title}
          </Text>
          {children}
          <MainButton label={buttonTitle} color={appTheme.blue148} onPress={onClose} style={styles.button} />
        </View>
      </View>
    </SafeAreaModal>
  );
}

/**
 * The box centres its children, which would shrink the button to its label without the full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  box: {
    margin: 20,
    padding: 20,
    gap: 16,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: appTheme.white,
  },
  button: { width: '100%' },
});
