import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from './CloseButton';
import { dimmed, type FadeModalProps } from './FadeModal';
import { SafeAreaModal } from './SafeAreaModal';
import { SpringCard } from './SpringCard';
import { View as Row, Text } from './uiKit';

type Props = FadeModalProps & { title?: string; header?: boolean };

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
  // The window's going away reports to the owner too, but not what the cross has told already.
  const wasTold = useRef(false);
  const onDismiss = () => {
    if (!wasTold.current) onClose?.();
    wasTold.current = false;
  };
  return (
    <SafeAreaModal
      visible={open}
      transparent
      animationType="fade"
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
      accessibilityLabel={label}
    >
      <View style={dimmed}>
        <SpringCard open={open} style={style}>
          {header && (
            <Row row alignItems="center" mb={2}>
              <Text bold subtitle flex={1}>
                {title}
              </Text>
              <CloseButton
                onPress={() => {
                  wasTold.current = true;
                  onClose?.();
                }}
              />
            </Row>
          )}
          {header ? <View style={styles.body}>{children}</View> : children}
        </SpringCard>
      </View>
    </SafeAreaModal>
  );
});

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'space-evenly' } });
