/*
 * Draws a short status in a small rounded, coloured box. The box is a single element for screen
 * readers, with a label of its own, and the remaining properties go to the text inside.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appTheme } from '../theme';
import { Text, type TextProps } from '../uiKit';

type Props = Omit<TextProps, 'style' | 'color' | 'children'> & {
  status?: string;
  /** Shown when there is no status. */
  children?: string;
  /** Fills the box. */
  color?: string;
  textColor?: string;
  lineThrough?: boolean;
  /** The status is a discount such as "-15%". */
  percentage?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const StatusTag = memo(
  ({
    status,
    children,
    color,
    textColor = appTheme.white,
    lineThrough,
    numberOfLines = 2,
    percentage,
    style,
    ...rest
  }: Props) => {
    // An empty status also falls back to the children.
    const text = status || children;
    return (
      <View
        accessible
        accessibilityRole="text"
        accessibilityLabel={percentage ? `Desconto de ${status?.replace('-', '')}` : text}
        style={[styles.box, { backgroundColor: color }, style]}
      >
        <Text
          mediumTiny
          center
          color={textColor}
          numberOfLines={numberOfLines}
          style={lineThrough && { textDecorationLine: 'line-through' }}
          {...rest}
        >
          {text}
        </Text>
      </View>
    );
  },
);
// `memo` wraps an arrow function without a name, so developer tools need this one.
StatusTag.displayName = 'StatusTag';

const styles = StyleSheet.create({
  box: {
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
