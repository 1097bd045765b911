import { appTheme } from '../theme';
import { Text, type TextProps } from '../uiKit';

type Props = Omit<TextProps, 'children'> & {
  /** "[b]" opens and closes a bold piece; a bold piece "label|Route" is a link. */
  text: string | null | undefined;
  boldProps?: TextProps;
  /** Opens a screen by its route name. */
  navigate?: (route: string) => void;
};

export function ApiText({ text, color, boldProps, navigate, ...rest }: Props) {
  const draw = (piece: string, place: number) => {
    const isBold = place % 2 === 1;
    if (!isBold) return piece;
    const [label, route] = piece.split('|');
    return (
      <Text
        key={`${label}${place}`}
        accessible
        accessibilityLabel={label}
        color={route ? appTheme.blue : color}
        onPress={route !== undefined ? () => navigate?.(route) : undefined}
        {...rest}
        {...boldProps}
        bold
      >
        {label}
      </Text>
    );
  };
  return (
    <Text color={color} {...rest}>
      {text?.split('[b]').map(draw)}
    </Text>
  );
}
