import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme } from '../theme';
import { Text, TouchableOpacity, View } from '../uiKit';
import { Pager, type PagerHandle } from './Pager';

type Props<Slide> = {
  slides: Slide[];
  renderSlide: (slide: Slide) => ReactElement;
  onSkip: () => void;
  onDone: () => void;
  /** Paints the buttons, and the dot of the slide in view. */
  color?: string;
  /** The last slide can be skipped too. */
  alwaysSkip?: boolean;
  /** Only the buttons turn the slides. */
  isLocked?: boolean;
};

/** Slides swiped sideways, with dots and the buttons to skip, go on and finish. */
export function IntroSlider<Slide>({
  slides,
  renderSlide,
  onSkip,
  onDone,
  color = appTheme.blue,
  alwaysSkip = false,
  isLocked = false,
}: Props<Slide>) {
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const isLast = page === slides.length - 1;
  return (
    <View flex={1}>
      <Pager ref={pager} items={slides} renderItem={renderSlide} onPage={setPage} scrollEnabled={!isLocked} />
      <View row style={styles.controls}>
        <SliderButton color={color} label={isLast && !alwaysSkip ? '' : 'Pular'} onPress={onSkip} />
        <View row>
          {slides.map((_, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={place}
              style={[styles.dot, { backgroundColor: place === page ? color : appTheme.grey20 }]}
            />
          ))}
        </View>
        <SliderButton
          key={isLast ? 'done' : 'next'}
          color={color}
          label={isLast ? 'Finalizar' : 'Próximo'}
          onPress={isLast ? onDone : () => pager.current?.show(page + 1)}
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
