/*
 * Draws a message dialog in the card of `FadeModal`: icon, title, one or two messages, the
 * caller's children, then the buttons. The caller decides through `open` whether it shows, and the
 * presses only report back through callbacks. While `loading` is set, a spinner takes the place of
 * all the buttons. `DialogButton` draws the main and the second one and picks their kind by
 * colour.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { DimensionValue, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native';
import { BtnGradientDefault } from '../buttons/BtnGradientDefault';
import { CloseButton } from '../buttons/CloseButton';
import { MainButton } from '../buttons/MainButton';
import { ApiText } from '../texts/ApiText';
import { appTheme } from '../theme';
import { Image, Text, TouchableOpacity, View } from '../uiKit';
import { FadeModal } from './FadeModal';
import { useDialogLinks } from './useDialogLinks';

type Props = {
  open: boolean;
  onRequestClose?: () => void;
  /** Styles the card. */
  style?: StyleProp<ViewStyle>;
  /**
   * The cross lies over the card's corner and calls `onPressCloseButton`, not `onRequestClose`; a
   * caller that wants both ways out passes both.
   */
  closeButton?: boolean;
  onPressCloseButton?: () => void;
  icon?: ImageSourcePropType;
  /** In layout units, or a text such as "100px". */
  iconHeight?: ComponentProps<typeof Image>['height'];
  title?: string;
  /** Marked-up text; with `customText` a ready-made component. */
  message?: ReactNode;
  messageColor?: string;
  /**
   * Needed when `message` is an element: without it the message goes through `String()`, which
   * turns an element into "[object Object]". A missing message becomes an empty text.
   */
  customText?: boolean;
  /**
   * Goes through `ApiText` even when `customText` is set; an empty one is left out.
   */
  message2?: string;
  messageColor2?: string;
  children?: ReactNode;
  /**
   * The spinner takes the main button's colour. "gradient" is no colour value, so the spinner then
   * falls back to its default.
   */
  loading?: boolean;
  /** Margin around the spinner. */
  loadingMY?: DimensionValue;
  /** A colour, or "gradient" for the brand gradient. */
  mainButtonColor?: string;
  mainButtonText?: string;
  mainButtonOnPress?: () => void;
  mainButtonDisable?: boolean;
  secondButtonColor?: string;
  /**
   * Without this text there is no second button, whereas the main button is drawn even with an
   * empty label.
   */
  secondButtonText?: string;
  secondButtonOnPress?: () => void;
  /**
   * The underlined button is drawn by default, even without a text, so a dialog that has no use
   * for it must set this.
   */
  noUnderlineButton?: boolean;
  underlineButtonText?: string;
  underlineButtonOnPress?: () => void;
};

/** A message in the middle of the dimmed screen, with up to three buttons. */
export function InfoModal({ open, onRequestClose, style, title = '', ...content }: Props) {
  // One callback serves the links of both messages. The hook gets the same `onRequestClose` that
  // the window uses for Back.
  const openLink = useDialogLinks(onRequestClose);
  const { message, messageColor, message2, messageColor2, mainButtonColor } = content;
  // The `flex` of 0.7 is a least height: in a window 840 high the card gets at least 0.7 * (840 -
  // 40) = 560. The caller's `style` comes later in the list and so can replace it.
  return (
    <FadeModal
      open={open}
      onRequestClose={onRequestClose}
      label={title}
      style={[{ flex: 0.7, gap: 8 }, style]}
    >
      {content.closeButton && (
        <View position="absolute" top={10} right={10} zIndex={1}>
          <CloseButton onPress={content.onPressCloseButton} />
        </View>
      )}
      {content.icon && (
        <Image
          source={content.icon}
          resizeMode="contain"
          width={1}
          height={content.iconHeight}
          alignSelf="center"
          accessibilityElementsHidden
        />
      )}
      <Text big center fontFamily={appTheme.MontserratExtraBold}>
        {title}
      </Text>
      {content.customText ? (
        <View width={300} maxWidth="100%" alignSelf="center">
          {message}
        </View>
      ) : (
        <ApiText text={String(message ?? '')} color={messageColor} navigate={openLink} center middle />
      )}
      {!!message2 && <ApiText text={message2} color={messageColor2} navigate={openLink} center middle />}
      {content.children}
      {content.loading ? (
        <ActivityIndicator
          size={50}
          color={mainButtonColor === 'gradient' ? undefined : mainButtonColor}
          style={{ margin: content.loadingMY }}
          accessibilityLabel="Carregando"
        />
      ) : (
        <View>
          <DialogButton
            color={mainButtonColor}
            label={content.mainButtonText}
            onPress={content.mainButtonOnPress}
            disabled={content.mainButtonDisable}
          />
          {!!content.secondButtonText && (
            <DialogButton
              color={content.secondButtonColor}
              label={content.secondButtonText}
              onPress={content.secondButtonOnPress}
            />
          )}
          {!content.noUnderlineButton && (
            <TouchableOpacity onPress={content.underlineButtonOnPress} mt={16} minHeight={30}>
              <Text bold middle center color={appTheme.gray48} style={{ textDecorationLine: 'underline' }}>
                {content.underlineButtonText}
              </Text>
            </TouchableOpacity>
          )}
        </View>
      )}
    </FadeModal>
  );
}

type ButtonProps = { label?: string; color?: string; onPress?: () => void; disabled?: boolean };

function DialogButton({ label = '', color, onPress, disabled }: ButtonProps) {
  // Only the exact word "gradient" leads to the gradient button; a missing colour goes on to
  // `MainButton` as undefined.
  if (color !== 'gradient') {
    return (
      <MainButton
        label={label}
        color={color}
        onPress={onPress}
        disabled={disabled}
        style={{ marginTop: 10 }}
      />
    );
  }
  return (
    <BtnGradientDefault
      btnLabel={label}
      onPress={onPress}
      btnRadius={{ borderRadius: 7, minHeight: 55 }}
      btnTextSize={{ fontSize: 17 }}
    />
  );
}
