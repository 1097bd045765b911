/*
 * Wraps `OtpInput` with this app's look and reports the code through `onCodeFilled`. The typed
 * characters stay inside `OtpInput`; the caller sees no partial code.
 */
import type { KeyboardTypeOptions, ViewStyle } from 'react-native';
import { OtpInput } from 'react-native-otp-entry';
import { appTheme } from '../theme';
import { View } from '../uiKit';

type Props = {
  backgroundColor?: string;
  /** Number of boxes. */
  pinCount: number;
  /**
   * Also decides which characters are accepted: "default" allows letters and digits, and any other
   * keyboard, even "email-address", digits only.
   */
  keyboardType?: KeyboardTypeOptions;
  /** Called with the whole code, each time that every box is filled. */
  onCodeFilled: (code: string) => void;
};

/** One box for each character of a code. */
export const TokenInput = ({ backgroundColor, pinCount, keyboardType = 'default', onCodeFilled }: Props) => (
  <View height={100} justifyContent="center" mt="20px" borderRadius={15} bg={backgroundColor}>
    <OtpInput
      numberOfDigits={pinCount}
      autoFocus={false}
      type={keyboardType === 'default' ? 'alphanumeric' : 'numeric'}
      onFilled={onCodeFilled}
      textInputProps={{ keyboardType, accessibilityLabel: 'Código' }}
      theme={{
        containerStyle: { paddingHorizontal: 5, gap: 4 },
        pinCodeContainerStyle: box,
        pinCodeTextStyle: {
          fontFamily: appTheme.MontserratBold,
          fontSize: 25,
          color: appTheme.dimGray,
          textDecorationLine: 'underline',
          textDecorationColor: 'black',
        },
      }}
    />
  </View>
);

/**
 * Boxes shrink below 42 when the row is too narrow. Six of them at full width need 6 × 42, plus 5
 * gaps of 4 and 5 of padding at either side: 282.
 */
const box: ViewStyle = {
  flexShrink: 1,
  width: 42,
  height: 59,
  borderRadius: 8,
  borderWidth: 0,
  backgroundColor: appTheme.gray89,
};
