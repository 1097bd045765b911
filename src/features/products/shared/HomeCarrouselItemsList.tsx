import '../../../platform/mouseDrag';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { TouchImage, type TouchImageProps } from '../../../components/buttons/TouchImage';
import { FlatList } from '../../../components/lists/FlatList';
import { type PartnerCard, SecondaryItem } from '../../../components/lists/SecondaryItem';
import { appTheme } from '../../../components/theme';
import { Image, type ImageProps, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { ProductCard } from './ProductCard';
import type { CardProduct } from './productCardRules';

type Props<Item> = {
  items?: Item[] | null;
  title: string;
  subtitle?: string;
  /** Address of a picture after the subtitle. */
  subtitleImage?: string;
  /** Icons after the title; an icon that can be pressed needs an `accessibilityLabel`. */
  icons?: TouchImageProps[];
  onPressSeeMore?: () => void;
  seeMoreColor?: string;
  renderItems?: (entry: { item: Item }) => ReactElement;
  /** The entries are `PartnerCard`s; otherwise products, unless `renderItems` draws them. */
  renderSecondaryItem?: boolean;
  /** Called when a partner card is pressed. */
  onPressItem?: (item: Item) => void;
  defaultImage?: string;
  itemImageStyle?: ImageProps['style'];
};

/** A titled row of cards that scrolls sideways. */
export function HomeCarrouselItemsList<Item extends object>({
  items,
  title,
  subtitle,
  subtitleImage,
  icons,
  onPressSeeMore,
  seeMoreColor,
  renderItems,
  renderSecondaryItem,
  onPressItem,
  defaultImage,
  itemImageStyle,
}: Props<Item>) {
  if (!items?.length) return null;

  const draw = ({ item }: { item: Item }) => {
    if (renderItems) return renderItems({ item });
    if (renderSecondaryItem) {
      return (
        <SecondaryItem
          item={item as PartnerCard}
          defaultImage={defaultImage}
          imageStyle={itemImageStyle}
          onPress={() => onPressItem?.(item)}
        />
      );
    }
    return <ProductCard atHome item={item as unknown as CardProduct} />;
  };
  const seeMore = renderItems ? 'Ver tudo' : 'Ver mais';

  return (
    <View mt="23px">
      <View row alignItems="center" mx="17px" mb="12px" gap={10}>
        <View flex={1}>
          <View row alignItems="center" gap={4} style={styles.title}>
            <Text middle bold color={appTheme.titleGrey} accessibilityRole="header" flexShrink={1}>
              {title}
            </Text>
            {icons?.map((icon, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: an icon is its place
              <TouchImage key={place} m="2px" {...icon} />
            ))}
          </View>
          {!!subtitle && (
            <View row alignItems="center" gap={6}>
              <Text mediumTiny>{subtitle}</Text>
              {!!subtitleImage && (
                <Image source={{ uri: subtitleImage }} width={70} height={20} resizeMode="contain" />
              )}
            </View>
          )}
        </View>
        {onPressSeeMore && (
          <TouchableOpacity
            accessibilityLabel={`${seeMore}: ${title}`}
            onPress={onPressSeeMore}
            style={styles.seeMore}
          >
            <Text color={seeMoreColor ?? (renderItems ? appTheme.caribbeanGreen : appTheme.blue)}>
              {seeMore}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      <FlatList
        horizontal
        data={items}
        keyExtractor={(item, place) => `${(item as { id?: unknown }).id}+${place}`}
        renderItem={draw}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.row}
        // Draws the visible cards and the next few; the others are drawn while scrolling.
        initialNumToRender={4}
        windowSize={3}
      />
    </View>
  );
}

const Gap = () => <View width={17} />;

const styles = StyleSheet.create({
  // The touch area of a sign beside the title reaches over the subtitle.
  title: { zIndex: 1 },
  row: { paddingLeft: 17, paddingRight: 19 },
  seeMore: { minHeight: 24, justifyContent: 'center' },
});
