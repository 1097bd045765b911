/*
 * Plays the animation that `animationOf` picks for a status, looping unless its entry carries the
 * key `once`.
 */
import { Animation } from '../../../components/Animation';
import { images } from '../../../components/images';
import { animationOf } from './detailRules';

export function StatusAnimation({ status }: { status: number }) {
  const { animation, width, height, ...playing } = animationOf(status);
  return <Animation source={images[animation]} style={{ width, height }} loop={!('once' in playing)} />;
}
