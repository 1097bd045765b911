/*
 * Draws a face above five stars, both derived from `stars`, which the caller holds: a press only
 * reports a number through `setNumber`, and the picture changes once the new value is passed back.
 * With 3, the first three stars are filled, but only the third counts as checked.
 */
import type { ImageRequireSource } from 'react-native';
import { images } from '../images';
import { Image, Text, TouchableOpacity, View } from '../uiKit';

const emptyStar = require('../../assets/star.png') as ImageRequireSource;
/**
 * Indexed by the number of stars itself, so the first entry belongs to 0, and 1 and 2 share a
 * face. A fraction such as 4.5 finds no entry and shows no face.
 */
const faces = ['', '😭', '😭', '😐', '😊', '🥰'];

type Props = {
  /** 0 while no star is chosen. */
  stars: number;
  /** Without it the stars can't be pressed. */
  setNumber?: (stars: number) => void;
};

/** A rating from one to five stars, with a face that says what it means. */
export const StarsEvaluation = ({ stars, setNumber }: Props) => (
  <View alignItems="center" mb={10}>
    <Text size={50} mt={15} center style={{ minHeight: 60 }} aria-hidden>
      {faces[stars]}
    </Text>
    <View row alignSelf="stretch" justifyContent="center" accessibilityRole="radiogroup">
      {[1, 2, 3, 4, 5].map(star => (
        <TouchableOpacity
          key={star}
          activeOpacity={0.6}
          disabled={!setNumber}
          accessibilityLabel={star === 1 ? '1 estrela' : `${star} estrelas`}
          accessibilityRole="radio"
          aria-checked={star === stars}
          onPress={() => setNumber?.(star)}
          mt={20}
          mb={10}
          mx="5px"
          style={{ flexShrink: 1 }}
        >
          <Image
            source={star <= stars ? images.starFavorite : emptyStar}
            resizeMode="contain"
            style={{ width: 50, maxWidth: '100%', aspectRatio: 1 }}
          />
        </TouchableOpacity>
      ))}
    </View>
  </View>
);
