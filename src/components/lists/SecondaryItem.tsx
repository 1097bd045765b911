/*
 * Draws a card that can be pressed: a plus sign or a picture, then a name and, if there is one, a
 * description. The card's data comes in `item`, while the look of the picture and the action come
 * from the carousel around it.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { Image, type ImageProps, Text } from '../uiKit';
import { useCardWidth } from './useCardWidth';

/** A card of a partner carousel. */
export interface PartnerCard {
  name?: string;
  /**
   * The name is cut after this many lines, 2 unless given.
   */
  nameLines?: number;
  description?: string;
  descriptionLines?: number;
  url_logo?: string | null;
  /** A plus sign in place of the picture. */
  icPlus?: boolean;
}

type Props = {
  item: PartnerCard;
  /**
   * Stands in when `url_logo` is null, missing or an empty string.
   */
  defaultImage?: string;
  onPress?: () => void;
  /**
   * Laid over the usual 50 by 50 picture, so it can change the size and margins.
   */
  imageStyle?: ImageProps['style'];
};

export function SecondaryItem({ item, defaultImage, onPress, imageStyle }: Props) {
  const { name, nameLines = 2, description, descriptionLines = 2, url_logo, icPlus } = item;
  // Runs from 140 to 224: a font scale of 1.3 gives 182, and scales above 1.6 add nothing.
  const width = useCardWidth();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.card, { width }]}
    >
      {icPlus ? (
        <Icon family="Feather" name="plus-circle" size={50} color={appTheme.blue148} style={styles.plus} />
      ) : (
        <Image
          source={{ uri: url_logo || defaultImage }}
          resizeMode="contain"
          style={[styles.picture, imageStyle]}
        />
      )}
      <Text bold center numberOfLines={nameLines}>
        {name}
      </Text>
      {!!description && (
        <Text minimum center numberOfLines={descriptionLines}>
          {description}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 9,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray97,
    backgroundColor: appTheme.white,
    alignItems: 'center',
  },
  plus: { marginVertical: 32 },
  picture: { width: 50, height: 50, marginVertical: 20 },
});
