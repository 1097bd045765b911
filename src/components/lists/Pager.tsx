import '../../platform/mouseDrag';
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions, View, type ViewStyle } from 'react-native';

export type PagerHandle = { show: (page: number) => void };

type Props<Item> = {
  ref?: Ref<PagerHandle>;
  items: Item[];
  renderItem: (item: Item, page: number) => ReactElement;
  /** Called with the page in view, from 0. */
  onPage?: (page: number) => void;
  scrollEnabled?: boolean;
};

/** In browsers, keeps a swipe past the last page from moving what lies around the pager. */
const keepsSwipes = { overscrollBehaviorX: 'contain' } as ViewStyle;

/** Pages as wide as the window, side by side. */
export function Pager<Item>({ ref, items, renderItem, onPage, scrollEnabled }: Props<Item>) {
  const { width } = useWindowDimensions();
  const row = useRef<ScrollViewInstance>(null);
  /** The page that `show` is scrolling to: `onPage` isn't called for pages passed on the way. */
  const aim = useRef<number>(undefined);
  const forgetAim = () => {
    aim.current = undefined;
  };
  const show = (page: number) => {
    aim.current = page;
    row.current?.scrollTo({ x: page * width });
    onPage?.(page);
  };
  useImperativeHandle(ref, () => ({ show }));
  const pass = (page: number) => {
    if (aim.current !== undefined && page !== aim.current) return;
    forgetAim();
    onPage?.(page);
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onTouchStart={forgetAim}
      onScroll={({ nativeEvent }) => pass(Math.round(nativeEvent.contentOffset.x / width))}
      style={[{ width, alignSelf: 'center' }, keepsSwipes]}
    >
      {items.map((item, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two pages may show the same
        <View key={page} style={{ width }}>
          {renderItem(item, page)}
        </View>
      ))}
    </ScrollView>
  );
}
