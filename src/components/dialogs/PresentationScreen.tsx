/*
 * Lays out a picture above a block of title, paragraphs, second description, children and button,
 * and spreads the two over the parent's height. Each piece of text is left out when empty, but the
 * button stays unless `withoutButton` is set. `Illustration` gets the same props and sizes the
 * picture by its kind.
 */
import type { ComponentType, ReactNode } from 'react';
import { type ImageSourcePropType, useWindowDimensions } from 'react-native';
import { GradientButton } from '../buttons/GradientButton';
import { ApiText } from '../texts/ApiText';
import { appTheme } from '../theme';
import { Image as Picture, Text, type TextProps, View } from '../uiKit';

type Drawing = ComponentType<{ width?: number; height?: number }>;

/**
 * `isSvg` tells how `Image` is used: as a component to render, or as a source for the toolkit's
 * picture. The two must be passed to match.
 */
export type PresentationProps = (
  | { isSvg: true; Image?: Drawing }
  | { isSvg?: false; Image?: ImageSourcePropType }
) & {
  title?: string;
  /** Marked-up text, or one for each paragraph. */
  description?: string | string[];
  /** Props for the description's paragraphs. */
  textProps?: TextProps;
  description2?: string;
  children?: ReactNode;
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  disable?: boolean;
  withoutButton?: boolean;
};

/** An illustrated message that fills its parent: an empty list, an error, a choice. */
export function PresentationScreen(props: PresentationProps) {
  const { title, description, textProps, description2, children } = props;
  // Brings both forms to a list: "A" becomes ["A"], while undefined or "" gives no paragraph. An
  // array is taken as it is, empty strings included.
  const paragraphs = Array.isArray(description) ? description : description ? [description] : [];
  return (
    <View flexGrow={1} alignItems="center" justifyContent="space-around">
      <Illustration {...props} />
      <View mt={15} width={0.9}>
        {!!title && (
          <Text
            big
            center
            accessibilityRole="header"
            fontFamily={appTheme.MontserratExtraBold}
            color={appTheme.grey60}
            mb={15}
          >
            {title}
          </Text>
        )}
        {paragraphs.map((text, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the paragraphs are fixed, and two may hold the same text
          <ApiText key={place} text={text} {...textProps} />
        ))}
        {!!description2 && (
          <Text center color={appTheme.grey50} mt="8px">
            {description2}
          </Text>
        )}
        {children}
        {!props.withoutButton && (
          <GradientButton
            text={props.label}
            onPress={props.onPress}
            loading={props.loading}
            disable={props.disable}
          />
        )}
      </View>
    </View>
  );
}

function Illustration({ isSvg, Image }: Pick<PresentationProps, 'isSvg' | 'Image'>) {
  const { width, height } = useWindowDimensions();
  if (!Image) return null;
  if (isSvg) {
    // Once destructured, `isSvg` no longer narrows the type of `Image`, so the cast relies on the
    // union in `PresentationProps`.
    const Drawn = Image as Drawing;
    // A drawing follows the window: at 400 by 800 it gets 280 by 160. A picture source keeps a
    // height of 180 instead.
    return <Drawn width={0.7 * width} height={0.2 * height} />;
  }
  return <Picture source={Image as ImageSourcePropType} width={1} height={180} resizeMode="contain" />;
}
