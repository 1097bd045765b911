import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../buttons/CloseButton';
import { View as Row, Text } from '../uiKit';
import { dimmed, type FadeModalProps } from './FadeModal';
import { SafeAreaModal } from './SafeAreaModal';
import { SpringCard } from './SpringCard';

type Props = Omit<FadeModalProps, 'onClose'> & {
  title?: string;
  header?: boolean;
  /** The cross. */
  onClose?: () => void;
};

/** A card over the dimmed screen, with a title row and a cross when `header` is set. */
export const TitledFadeModal = memo(function TitledFadeModal({
  open,
  onRequestClose,
  onClose,
  title = '',
  label = title || 'Janela',
  header = false,
  style,
  children,
}: Props) {
  return (
    <SafeAreaModal
      visible={open}
      transparent
      animationType="fade"
      onRequestClose={onRequestClose}
      accessibilityLabel={label}
    >
      <View style={dimmed}>
        <SpringCard open={open} style={style}>
          {header && (
            <Row row alignItems="center" mb={2}>
              <Text bold subtitle flex={1}>
                {title}
              </Text>
              <CloseButton onPress={onClose} />
            </Row>
          )}
          {header ? <View style={styles.body}>{children}</View> : children}
        </SpringCard>
      </View>
    </SafeAreaModal>
  );
});

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'space-evenly' } });
