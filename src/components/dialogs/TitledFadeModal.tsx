/*
 * Puts an optional title row above the content of a `FadeModal` and hands the other window props
 * through. The cross calls `onClose`, Back calls `onRequestClose`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../buttons/CloseButton';
import { View as Row, Text } from '../uiKit';
import { FadeModal, type FadeModalProps } from './FadeModal';

type Props = FadeModalProps & {
  /**
   * Names the dialog for screen readers when `label` is missing, even with no header drawn.
   */
  title?: string;
  header?: boolean;
  /** Called when the cross is pressed. */
  onClose?: () => void;
};

/** `FadeModal` with a title row and a cross when `header` is set. */
export const TitledFadeModal = memo(function TitledFadeModal({
  onClose,
  title = '',
  label = title || 'Janela',
  header = false,
  children,
  ...window
}: Props) {
  return (
    <FadeModal {...window} label={label}>
      {header && (
        <Row row alignItems="center" mb={2}>
          <Text bold subtitle flex={1} accessibilityRole="header">
            {title}
          </Text>
          <CloseButton onPress={onClose} />
        </Row>
      )}
      {header ? <View style={styles.body}>{children}</View> : children}
    </FadeModal>
  );
});

/**
 * Fills the card below the title row and spreads the children there.
 */
const styles = StyleSheet.create({ body: { flexGrow: 1, justifyContent: 'space-evenly' } });
