import { TextInput, type TextInputProps } from 'react-native';
import { typeMoney } from '../../utils/masks';

/** An amount in reais, filled from its cents: 5, 0, 0 gives "R$ 5,00". Hands over the text as it shows it. */
export const MoneyInput = ({ onChangeText, ...input }: TextInputProps) => (
  <TextInput
    keyboardType="numeric"
    autoCorrect={false}
    returnKeyType="done"
    {...input}
    onChangeText={text => onChangeText?.(typeMoney(text))}
  />
);
