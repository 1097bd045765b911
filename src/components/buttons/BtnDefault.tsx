/*
 * Lays out an optional icon and a label inside FormButton, which receives the press handler and
 * the loading state. The caller's style pieces are merged in a fixed order after the shared base
 * styles, so a later piece wins where two set the same property.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Glyph, Icon } from '../Icon';
import { baseStyles } from '../theme';
import { Text } from '../uiKit';
import { FormButton } from './FormButton';

type Props = {
  onPress?: () => void;
  isLoading?: boolean;
  isLoadingColor?: string;
  btnIcon?: Glyph<'FontAwesome'>;
  btnIconColor?: string;
  btnLabel?: string;
  // Pieces of style: the button has no look of its own beyond its padding.
  btnTextSize?: StyleProp<TextStyle>;
  /**
   * A text style, unlike btnIconColor, which is a plain colour string. It comes after btnTextSize
   * and wins over it.
   */
  btnLabelColor?: StyleProp<TextStyle>;
  /**
   * This and the four view styles below follow the base styles, so each of them can also replace
   * the bottom margin of 10.
   */
  btnColor?: StyleProp<ViewStyle>;
  btnSize?: StyleProp<ViewStyle>;
  btnRadius?: StyleProp<ViewStyle>;
  btnbBorderColor?: StyleProp<ViewStyle>;
  btnShadow?: StyleProp<ViewStyle>;
};

export function BtnDefault(props: Props) {
  // Loading also passes isDisabled, so the caller needs no separate flag for it.
  const { btnIcon, btnLabel, isLoading = false } = props;
  return (
    <FormButton
      label={btnLabel}
      onPress={props.onPress}
      isDisabled={isLoading}
      isLoading={isLoading}
      isLoadingColor={props.isLoadingColor}
      style={[
        baseStyles.card,
        baseStyles.alignCenter,
        { marginBottom: 10 },
        props.btnColor,
        props.btnSize,
        props.btnRadius,
        props.btnbBorderColor,
        props.btnShadow,
      ]}
    >
      <View style={[baseStyles.row, baseStyles.alignCenter, baseStyles.block]}>
        {btnIcon && (
          <View style={[baseStyles.col_1, baseStyles.alignRight]}>
            <Icon family="FontAwesome" name={btnIcon} size={25} color={props.btnIconColor} />
          </View>
        )}
        <View style={baseStyles.col_6}>
          <Text bold center style={[props.btnTextSize, props.btnLabelColor]}>
            {btnLabel}
          </Text>
        </View>
      </View>
    </FormButton>
  );
}
