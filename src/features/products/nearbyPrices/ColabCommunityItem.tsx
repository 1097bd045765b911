/*
 * Draws a card for a price reported by a community member: the picture, the date, the pharmacy,
 * the price and the member's name, with counters for likes and comments. The like is handled here
 * through `useLike`, while the text, the comment counter and the arrow all lead to the caller's
 * `onPress`. The flag for the best price appears above the first card, under conditions that
 * depend on the list.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { NearbyPrice } from '../../../types/nearbyPrice';
import { dateInWords } from '../../../utils/dates';
import { settings } from '../../../utils/settings';
import { BestPriceFlag, type PriceKind } from './BestPriceFlag';
import { useLike } from './useLike';

const communityImages = {
  heart: require('../../../assets/community/heart.png'),
  heartNoColor: require('../../../assets/community/heartNoColor.png'),
  chatBalon: require('../../../assets/community/chatBalon.png'),
};

type Props = {
  colaboration: NearbyPrice;
  onPress: () => void;
  /**
   * The position in the list. Without it the card never shows the flag, since that needs exactly
   * 0.
   */
  index?: number;
  /**
   * Must be "community" for the flag here; `MedicineSaleItem` waits for "drugstore", so one value
   * never marks both kinds of card.
   */
  bestPriceFlag?: PriceKind;
  isSubscriber?: boolean;
};

/** A pharmacy's price that a member of the community has reported. No screen shows it now. */
export function ColabCommunityItem({ colaboration, onPress, index, bestPriceFlag, isSubscriber }: Props) {
  // The hook takes its first state from `colaboration` and ignores later changes to it, so a card
  // must not be reused for another price without a new key. With 3 likes, a press shows 4 at once
  // and goes back to 3 if saving fails.
  const { isLiked, likes, press } = useLike(colaboration);
  // The default covers an undefined count; null would pass through unchanged.
  const { url_img_profile, dte, nmf, pcf, usr, qtd_coment = 0 } = colaboration;
  return (
    <View gap={5}>
      {index === 0 && bestPriceFlag === 'community' && !isSubscriber && <BestPriceFlag />}
      <View row alignItems="center" gap={10} p="15px" bg={appTheme.white} borderRadius={appTheme.border}>
        <Image
          source={{ uri: url_img_profile ?? settings.DEFAULT_PROFILE_PHOTO_URL }}
          style={styles.member}
        />
        <View flex={1} gap={4}>
          <TouchableOpacity onPress={onPress}>
            <Text mediumTiny>{dateInWords(dte)}</Text>
            <Text bold>{nmf}</Text>
            <Text bold subtitle>{`R$${pcf}`}</Text>
            <Text mediumTiny>{`Colaborador: ${usr}`}</Text>
          </TouchableOpacity>
          <View row gap={25} mt="10px">
            <TouchableOpacity
              row
              accessibilityRole="checkbox"
              accessibilityLabel={`Curtir, ${likes}`}
              aria-checked={isLiked}
              onPress={press}
              style={styles.count}
            >
              <Image source={isLiked ? communityImages.heart : communityImages.heartNoColor} size={20} />
              <Text>{likes}</Text>
            </TouchableOpacity>
            <TouchableOpacity
              row
              accessibilityLabel={`Comentários, ${qtd_coment}`}
              onPress={onPress}
              style={styles.count}
            >
              <Image source={communityImages.chatBalon} size={20} />
              <Text>{qtd_coment}</Text>
            </TouchableOpacity>
          </View>
        </View>
        <TouchableOpacity accessibilityLabel={`Ver preço em ${nmf}`} onPress={onPress}>
          <ArrowButton />
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The radius is half the side of 50, which makes the picture round.
 */
const styles = StyleSheet.create({
  member: { width: 50, height: 50, borderRadius: 25 },
  count: { alignItems: 'center', gap: 6, minHeight: 24 },
});
