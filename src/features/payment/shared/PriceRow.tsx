import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, type TextProps, View } from '../../../components/uiKit';
import type { Numeric } from '../../../types/values';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

/** Other text props apply to both the label and the amount. */
type Props = Omit<TextProps, 'style' | 'children'> & {
  label: string;
  value?: Numeric | null;
  /** For the total below the other rows. */
  big?: boolean;
  /** Shows a minus sign with `discount`, and a plus sign with `plus`. */
  discount?: boolean;
  plus?: boolean;
  /** The value is a text, not an amount, and is shown unchanged. */
  isText?: boolean;
  color?: string;
  /** Styles the amount. */
  style?: StyleProp<TextStyle>;
  noMargin?: boolean;
  /** False takes away the top margin. */
  horizontalMargin?: boolean;
  /** Shown after the label. */
  IconInfo?: ComponentType;
  /** Shows the row even if the value is 0 or missing. */
  alwaysShow?: boolean;
};

/** A label with its amount; not shown if the amount is 0 or missing. */
export function PriceRow({
  label,
  value,
  big = false,
  discount = false,
  plus = false,
  isText = false,
  color,
  style,
  noMargin = false,
  horizontalMargin = true,
  IconInfo,
  alwaysShow = false,
  ...texts
}: Props) {
  const amount = readAmount(String(value ?? '').replace(/^-/, ''));
  if (!alwaysShow && (isText ? !value : !amount)) return null;

  const usual = big ? appTheme.black : appTheme.nobel;
  const sign = discount ? '- ' : plus ? '+ ' : '';
  const tint = discount ? appTheme.blue : plus ? appTheme.red : usual;
  return (
    // With large texts, or on a narrow phone, the amount takes a line of its own.
    <View
      row
      flexWrap="wrap"
      alignItems="center"
      mx={noMargin ? 0 : '20px'}
      mt={horizontalMargin ? '10px' : 0}
    >
      {/* Without `flexGrow`, because phones don't wrap a row whose only flexible child both grows and shrinks. */}
      <View row alignItems="center" flexShrink={1} gap={8} mr="10px">
        <Text bold={big} middle={big} color={color ?? usual} {...texts} style={{ flexShrink: 1 }}>
          {label}
        </Text>
        {IconInfo && <IconInfo />}
      </View>
      <Text bold={big} middle={big} right ml="auto" color={color ?? tint} {...texts} style={style}>
        {isText ? value : sign + formatMoney(amount)}
      </Text>
    </View>
  );
}
