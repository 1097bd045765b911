import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import type { FeatureNews } from '../../types/home';
import { ApiText } from '../texts/ApiText';
import { appTheme } from '../theme';
import { Image, ScrollView, Text, TouchableOpacity, View } from '../uiKit';

type Slide = NonNullable<FeatureNews['steps']>[number];
type Props = { steps: Slide[]; onSkip: () => void; onDone: () => void };

/** Slides swiped sideways, with dots and the buttons to skip, go on and finish. */
export function NewsSlider({ steps, onSkip, onDone }: Props) {
  const { width, height } = useWindowDimensions();
  const slides = useRef<FlatList<Slide>>(null);
  const [page, setPage] = useState(0);
  const color = steps[0].text_color || appTheme.blue;
  const isLast = page === steps.length - 1;
  return (
    <View flex={1}>
      <FlatList
        ref={slides}
        data={steps}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyExtractor={(_, place) => String(place)}
        getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        scrollEventThrottle={50}
        renderItem={({ item: slide }) => (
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
      <View row style={styles.controls}>
        <SliderButton color={color} label={isLast ? '' : 'Pular'} onPress={onSkip} />
        <View row>
          {steps.map((_, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={place}
              style={[styles.dot, { backgroundColor: place === page ? color : appTheme.grey20 }]}
            />
          ))}
        </View>
        <SliderButton
          color={color}
          label={isLast ? 'Finalizar' : 'Próximo'}
          onPress={isLast ? onDone : () => slides.current?.scrollToIndex({ index: page + 1 })}
        />
      </View>
    </View>
  );
}

const SliderButton = ({ label, color, onPress }: { label: string; color: string; onPress: () => void }) =>
  label ? (
    <TouchableOpacity onPress={onPress} style={styles.button}>
      <Text size={20} color={color} fontFamily={appTheme.MontserratExtraBold}>
        {label}
      </Text>
    </TouchableOpacity>
  ) : (
    <View style={styles.button} />
  );

const styles = StyleSheet.create({
  controls: { padding: 15, alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: 60, minHeight: 40, justifyContent: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 4 },
});
