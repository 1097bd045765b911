/*
 * Turns the steps of an announcement into slides for `IntroSlider`, which owns the page in view
 * and the buttons. Each slide scrolls by itself, so long text stays reachable, and its body and
 * image are left out when empty.
 */
import { useWindowDimensions } from 'react-native';
import type { FeatureNews } from '../../types/home';
import { ApiText } from '../texts/ApiText';
import { appTheme } from '../theme';
import { Image, ScrollView, Text } from '../uiKit';
import { IntroSlider } from './IntroSlider';

type Slide = NonNullable<FeatureNews['steps']>[number];
/**
 * `steps` needs at least one slide, because the first one's text colour also paints the buttons
 * and the dot.
 */
type Props = { steps: Slide[]; onSkip: () => void; onDone: () => void };

/** The slides of an announcement. */
export function NewsSlider({ steps, onSkip, onDone }: Props) {
  // Each slide must be as wide as the window, since `Pager` derives the page from the offset
  // divided by that width.
  const { width, height } = useWindowDimensions();
  return (
    <IntroSlider
      slides={steps}
      color={steps[0].text_color || undefined}
      onSkip={onSkip}
      onDone={onDone}
      renderSlide={slide => (
        <ScrollView width={width} bg={slide.background_color || appTheme.white} px={20}>
          <Text big bold center color={slide.text_color} accessibilityRole="header">
            {slide.title}
          </Text>
          {!!slide.body && <ApiText text={slide.body} center color={slide.text_color} mt={10} />}
          {!!slide.image && (
            <Image
              source={{ uri: slide.image }}
              resizeMode="contain"
              style={{ width: width * 0.8, height: height * 0.4, marginVertical: 15, alignSelf: 'center' }}
            />
          )}
        </ScrollView>
      )}
    />
  );
}
