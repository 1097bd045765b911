/*
 * Draws a card with a picture, a title and a description that can be pressed. A single animated
 * value, started when the card mounts, drives both its opacity and its scale, so the two stay in
 * step.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';
import { nativeDriver } from '../../../platform/nativeDriver';

type Props = {
  /**
   * Required even if `image` is given; it is drawn when `image` is missing or empty.
   */
  SVGComponent: ComponentType<SvgProps>;
  title: string;
  description: string;
  onPress?: () => void;
  /** Address of a picture that replaces `SVGComponent`. */
  image?: string;
};

/** A notice on the home, with an animation when it appears. */
export function NewsCard({ SVGComponent, title, description, onPress, image }: Props) {
  // The initializer function runs once, so renders share one value and a new render doesn't
  // restart the entrance.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(progress, { toValue: 1, duration: 700, useNativeDriver: nativeDriver });
    entrance.start();
    // Stops the animation if the card is removed before the 700 ms are over.
    return () => entrance.stop();
  }, [progress]);
  // The card grows beyond its size, shrinks a little below it and then settles at 1. A progress of
  // 0.2 gives a scale of 0.8, and 0.6 gives 1.05, halfway between 1.2 and 0.9.
  const scale = progress.interpolate({
    inputRange: [0, 0.4, 0.8, 1],
    outputRange: [0.4, 1.2, 0.9, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ perspective: 1000 }, { scale }] }}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress} style={styles.card}>
        {image ? (
          <Image source={{ uri: image }} size={60} resizeMode="contain" />
        ) : (
          <SVGComponent width={40} height={40} />
        )}
        <View flex={1} gap={2}>
          <Text bold>{title}</Text>
          <Text size={13}>{description}</Text>
        </View>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 74,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
});
