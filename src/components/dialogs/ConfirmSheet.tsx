/*
 * Asks a question in a bottom sheet and passes each answer to its own callback. The owner opens
 * the sheet through `reference` and, in the callbacks, closes it the same way. Dragging is off, so
 * besides the handle only the backdrop and Back can close it, and one flag turns off both.
 */
import { memo, type Ref, useContext } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BrandGradient } from '../buttons/BrandGradient';
import { appTheme } from '../theme';
import { Text, TouchableOpacity, View } from '../uiKit';
import { BottomSheet, type SheetHandle } from './BottomSheet';

type Props = {
  reference: Ref<SheetHandle>;
  question: string;
  textConfirm: string;
  onPressConfirm: () => void;
  textCancel: string;
  cancelColor?: string;
  onPressCancel: () => void;
  /**
   * Forces an answer: neither a press on the backdrop nor Back closes the sheet.
   */
  notCloseOnPressOutside?: boolean;
};

/** A question with two buttons. Neither closes the sheet: its owner does, through the handle. */
export const ConfirmSheet = memo(function ConfirmSheet({
  reference,
  question,
  textConfirm,
  onPressConfirm,
  textCancel,
  cancelColor = appTheme.third,
  onPressCancel,
  notCloseOnPressOutside = false,
}: Props) {
  // Without a provider the context is null, and the inset counts as 0. On Android a bottom bar
  // doesn't make the sheet higher here.
  const isNotched = (useContext(SafeAreaInsetsContext)?.bottom ?? 0) > 0 && Platform.OS === 'ios';
  // `BottomSheet` adds the inset to this and slides by the sum, while the style below replaces the
  // panel's fixed height with this value as a minimum.
  const height = isNotched ? 250 : 220;
  return (
    <BottomSheet
      ref={reference}
      label={question}
      height={height}
      // A long question takes more lines on a narrow phone: the buttons must stay in view.
      style={{ height: 'auto', minHeight: height }}
      closeOnDragDown={false}
      closeOnPressMask={!notCloseOnPressOutside}
      closeOnPressBack={!notCloseOnPressOutside}
    >
      <View style={styles.content}>
        <Text style={[styles.label, { fontSize: appTheme.max }]}>{question}</Text>
        <TouchableOpacity onPress={onPressConfirm} mt={20}>
          <BrandGradient style={styles.button}>
            <Text style={[styles.label, { color: appTheme.white }]}>{textConfirm}</Text>
          </BrandGradient>
        </TouchableOpacity>
        <TouchableOpacity onPress={onPressCancel} mt={10} style={styles.button}>
          <Text style={[styles.label, { color: cancelColor }]}>{textCancel}</Text>
        </TouchableOpacity>
      </View>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  content: { padding: 20 },
  label: {
    color: appTheme.third,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.medium,
    textAlign: 'center',
  },
  button: { minHeight: 44, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
