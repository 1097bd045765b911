import { TextInput, type TextInputProps } from 'react-native';
import { typeMoney } from '../../utils/masks';

/** An amount in reais, typed from the cents up: 5, 0, 0 gives "R$ 5,00". `onChangeText` gets the text as shown. */
export const MoneyInput = ({ onChangeText, ...input }: TextInputProps) => (
  <TextInput
    keyboardType="numeric"
    autoCorrect={false}
    returnKeyType="done"
    {...input}
    onChangeText={text => onChangeText?.(typeMoney(text))}
  />
);
