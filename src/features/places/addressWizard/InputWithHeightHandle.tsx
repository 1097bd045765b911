import { TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { formStyles } from './AddressFormStyles';

type Props = TextInputProps & {
  /** 0 for no limit. */
  maxLength?: number;
  /** Shown under the field once the limit is reached. */
  onMaxLengthReached?: string;
};

/** A field that grows with its text, in browsers, too. Line breaks are replaced by blanks. */
export const InputWithHeightHandle = ({
  value = '',
  onChangeText,
  maxLength = 0,
  onMaxLengthReached = `Limite de ${maxLength} caracteres alcançado.`,
  style,
  ...input
}: Props) => (
  <>
    <TextInput
      multiline
      blurOnSubmit
      placeholderTextColor={appTheme.nobel}
      {...input}
      value={value}
      onChangeText={text => onChangeText?.(text.replace(/\s*\n\s*/g, ' ').slice(0, maxLength || undefined))}
      style={[formStyles.input, { fieldSizing: 'content' } as TextStyle, style]}
    />
    {maxLength > 0 && value.length >= maxLength && (
      <Text color={appTheme.cinnabar} accessibilityLiveRegion="polite">
        {onMaxLengthReached}
      </Text>
    )}
  </>
);
