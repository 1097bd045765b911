import '../../platform/mouseDrag';
import type { ReactElement } from 'react';
import { ScrollView, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type Pace, useEndlessRow } from './useEndlessRow';

type Props<Item> = {
  items: Item[];
  /** A copy (`isCopy`) fills the edge of an endless row; the keyboard must not reach its controls. */
  renderItem: (item: Item, isCopy: boolean) => ReactElement;
  /** Width of a slide as a share of the window's. */
  share: number;
  /** The row repeats without end and moves on by itself. The slide in view stands in the middle. */
  endless?: boolean;
  pace?: Pace;
  /** Called with the index of the slide in view. */
  onSlide?: (place: number) => void;
};

/** Copies at each end of an endless row: the neighbour that is partly in view, and the slide behind it. */
const COPIES = 2;
/** The margin beside the first slide of a row that isn't endless. */
const SIDE = 14;

/** A row as wide as the window that stops at whole slides. */
export function Carousel<Item>({ items, renderItem, share, endless = false, pace, onSlide }: Props<Item>) {
  const { width } = useWindowDimensions();
  const slide = width * share;
  const copies = endless && items.length > 1 ? COPIES : 0;
  const margin = endless ? (width - slide) / 2 : SIDE;
  const scroller = useEndlessRow(items.length, copies, slide, onSlide, pace);
  const last = items.length - 1;
  const places = Array.from({ length: items.length + 2 * copies }, (_, place) => place - copies);

  return (
    <ScrollView
      {...(onSlide && {
        scrollEventThrottle: 16,
        onScroll: ({ nativeEvent }) => onSlide(Math.round(nativeEvent.contentOffset.x / slide)),
      })}
      {...scroller}
      horizontal
      // Browsers stop at the slides by `pagingEnabled`, phones by `snapToInterval`, which wins over it.
      pagingEnabled
      snapToInterval={slide}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={{ scrollPaddingLeft: margin } as ViewStyle}
      contentContainerStyle={{ paddingHorizontal: margin }}
    >
      {places.map(place => {
        const isCopy = place < 0 || place > last;
        const item = items[(place + items.length) % items.length];
        return (
          <View
            key={place}
            style={{ width: slide }}
            aria-hidden={isCopy || undefined}
            importantForAccessibility={isCopy ? 'no-hide-descendants' : 'auto'}
          >
            {renderItem(item, isCopy)}
          </View>
        );
      })}
    </ScrollView>
  );
}
