/*
 * Draws a gradient button by giving FormButton a fill function, which wraps the content it is
 * handed in BrandGradient. That content is either an icon or one or two texts. Disabling changes
 * the text colour, the gradient's colours and the opacity under a press, while loading is passed
 * on separately.
 */
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { type Glyph, Icon } from '../Icon';
import { baseColors, baseFonts, baseStyles } from '../theme';
import { BrandGradient } from './BrandGradient';
import { FormButton } from './FormButton';

type Props = {
  onPress?: () => void;
  /** Shows a spinner, but doesn't stop presses: the caller has to ignore a second one. */
  isLoading?: boolean;
  isLoadingColor?: string;
  /** If it is empty, the icon shows instead. */
  btnLabel?: string;
  btnLabelSmall?: string;
  /**
   * Selected by an empty string as btnLabel; leaving the label out doesn't bring up the icon.
   */
  btnIcon?: Glyph<'MaterialIcons'>;
  btnIconColor?: string;
  btnDisabled?: boolean;
  // Pieces of style, applied in this order.
  btnSize?: StyleProp<ViewStyle>;
  btnRadius?: StyleProp<ViewStyle>;
  btnbBorderColor?: StyleProp<ViewStyle>;
  /**
   * Used for both texts, before the fixed colour and centring, so it can't change those two.
   */
  btnTextSize?: StyleProp<TextStyle>;
  /**
   * Goes to FormButton itself, while size, radius and border go to the gradient inside it.
   */
  btnShadow?: StyleProp<ViewStyle>;
};

/**
 * Three equal colours make the gradient look like a plain fill. An enabled button passes undefined
 * instead, which lets the default colours of BrandGradient apply.
 */
const disabledFill = [
  baseColors.BACKGROUND_DEFAULT,
  baseColors.BACKGROUND_DEFAULT,
  baseColors.BACKGROUND_DEFAULT,
] as const;

export function BtnGradientDefault(props: Props) {
  const { btnLabel, btnLabelSmall, btnIcon, btnDisabled = false, isLoading = false } = props;
  const color = btnDisabled ? baseColors.GREY_LIGHTEN_5 : baseColors.WHITE;
  const centred: TextStyle = { color, textAlign: 'center' };

  // The accessible label joins the texts that aren't empty: "Pagar" and "R$ 10" give "Pagar R$
  // 10", and "Pagar" alone gets no trailing space. With neither, it falls back to btnIcon.
  return (
    <FormButton
      label={[btnLabel, btnLabelSmall].filter(Boolean).join(' ') || btnIcon}
      onPress={props.onPress}
      isDisabled={btnDisabled}
      isLoading={isLoading}
      isLoadingColor={props.isLoadingColor}
      activeOpacity={btnDisabled ? 1 : 0}
      style={props.btnShadow}
      fill={content => (
        <BrandGradient
          colors={btnDisabled ? disabledFill : undefined}
          style={[
            baseStyles.card,
            baseStyles.alignCenter,
            props.btnSize,
            props.btnRadius,
            props.btnbBorderColor,
          ]}
        >
          {content}
        </BrandGradient>
      )}
    >
      {btnLabel === '' ? (
        btnIcon && <Icon family="MaterialIcons" name={btnIcon} size={25} color={props.btnIconColor} />
      ) : (
        <>
          <Text style={[baseFonts.FONT_15_BOLD, props.btnTextSize, centred]}>{btnLabel}</Text>
          {!!btnLabelSmall && (
            <Text style={[baseFonts.FONT_15_MEDIUM, props.btnTextSize, centred]}>{btnLabelSmall}</Text>
          )}
        </>
      )}
    </FormButton>
  );
}
