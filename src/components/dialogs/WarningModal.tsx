import { type ComponentType, useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextStyle, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { GradientBtn } from '../buttons/GradientBtn';
import { MainButton } from '../buttons/MainButton';
import { UnderlineBtn } from '../buttons/UnderlineBtn';
import { Icon as Glyph } from '../Icon';
import { ApiText } from '../texts/ApiText';
import { appTheme } from '../theme';
import { BottomSheet, type SheetHandle } from './BottomSheet';
import { useDialogLinks } from './useDialogLinks';

type Props = {
  /** Set this to false in `onClose`: a gesture closes the sheet without changing it. */
  open: boolean;
  /** Marked-up text, like the description. */
  title: string;
  description?: string | string[];
  textAlignment?: TextStyle['textAlign'];
  /** In place of the warning sign. */
  Icon?: ComponentType;
  useTextInput?: boolean;
  inputValue?: string;
  onChange?: (text: string) => void;
  onConfirm?: () => void;
  onConfirmText?: string;
  onConfirmColor?: string;
  onCancel?: () => void;
  onCancelText?: string;
  /** Share of the window's height, such as "65%". */
  size?: string;
  closeOnPressMask?: boolean;
  closeOnPressBack?: boolean;
  closeOnDragDown?: boolean;
  dragFromTopOnly?: boolean;
  onClose?: () => void;
};

/** A long message makes the sheet higher, up to this share of the window. */
const HIGHEST = 0.9;
/** With less room than this for the message, the buttons scroll along with it. */
const MESSAGE_ROOM = 160;

/** A warning or question at the bottom of the screen. Without a gesture flag only its owner closes it. */
export function WarningModal({
  open,
  title,
  description,
  textAlignment = 'center',
  Icon,
  useTextInput = false,
  inputValue,
  onChange,
  onConfirm,
  onConfirmText,
  onConfirmColor,
  onCancel,
  onCancelText = '',
  size,
  closeOnPressMask = false,
  closeOnPressBack = false,
  closeOnDragDown = false,
  dragFromTopOnly = false,
  onClose,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const window = useWindowDimensions();
  const height = window.height * (size ? Number.parseInt(size, 10) / 100 : 0.5);
  const highest = Math.max(height, window.height * HIGHEST);
  const barHeight = useContext(SafeAreaInsetsContext)?.top ?? 0;
  /** How far the sheet reaches under the status bar when it has its full height. */
  const underBar = Math.max(0, barHeight - (window.height - highest));
  const [buttonsHeight, setButtonsHeight] = useState(0);
  const hasRoom = highest - buttonsHeight > MESSAGE_ROOM;
  const openLink = useDialogLinks(() => sheet.current?.close());
  const paragraphs = (Array.isArray(description) ? description : [description]).filter(Boolean) as string[];

  useEffect(() => {
    if (open) sheet.current?.open();
    else sheet.current?.close();
  }, [open]);

  const buttons = (
    <View style={styles.buttons} onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}>
      {!!onConfirmText &&
        onConfirm &&
        (onConfirmColor ? (
          <MainButton
            label={onConfirmText}
            color={onConfirmColor}
            onPress={onConfirm}
            style={{ width: window.width * 0.85, borderRadius: 8 }}
          />
        ) : (
          <GradientBtn btnLabel={onConfirmText} onPress={onConfirm} />
        ))}
      {onCancel && <UnderlineBtn btnLabel={onCancelText} onPress={onCancel} />}
    </View>
  );
  return (
    <BottomSheet
      ref={sheet}
      label={title.replaceAll('[b]', '')}
      height={highest}
      style={{ height: 'auto', minHeight: height, maxHeight: highest }}
      closeOnPressMask={closeOnPressMask}
      closeOnPressBack={closeOnPressBack}
      closeOnDragDown={closeOnDragDown}
      dragFromTopOnly={dragFromTopOnly}
      onClose={onClose}
    >
      <View style={[styles.content, { paddingTop: 20 + underBar }]}>
        <ScrollView contentContainerStyle={styles.message} keyboardShouldPersistTaps="handled">
          <View style={styles.icon}>
            {Icon ? (
              <Icon />
            ) : (
              <Glyph family="MaterialIcons" name="warning" size={40} color={appTheme.sunglow} />
            )}
          </View>
          <ApiText text={title} navigate={openLink} boldProps={{ color: appTheme.blue }} bold center middle />
          {paragraphs.map((text, place) => (
            <ApiText
              // biome-ignore lint/suspicious/noArrayIndexKey: two paragraphs may hold the same text
              key={place}
              text={text}
              navigate={openLink}
              color={appTheme.grey60}
              textAlign={textAlignment}
              mt={15}
            />
          ))}
          {useTextInput && (
            <TextInput
              style={styles.input}
              value={inputValue}
              onChangeText={onChange}
              placeholder="Digite o motivo do seu cancelamento"
              accessibilityLabel="Motivo do cancelamento"
            />
          )}
          {!hasRoom && buttons}
        </ScrollView>
        {hasRoom && buttons}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 20, paddingBottom: 24 },
  message: { paddingBottom: 16 },
  icon: { alignItems: 'center', marginBottom: 10 },
  input: {
    // Draws a browser's focus frame inside the field, where the scroll view around can't cut it off.
    outlineOffset: -2,
    width: '100%',
    minHeight: 48,
    marginTop: 15,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: appTheme.gray89,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.medium,
  },
  buttons: { alignItems: 'center' },
});
