/*
 * Checks the table of images: still pictures must not share a file, and animations, told apart by
 * being functions, must load and keep the sizes and timing listed here.
 */
import type { AnimationData, AnimationSource } from '../types/animation';
import { images } from './images';

const entries = Object.entries(images);

test('every picture has a file of its own', () => {
  const files = entries
    .filter(([, entry]) => typeof entry !== 'function')
    .map(([, picture]) => (picture as unknown as { testUri: string }).testUri);
  expect(new Set(files).size).toBe(files.length);
});

/** Width, height, frames a second and end frame of the animations where screens or other documents rely on them. */
const given: Record<string, number[]> = {
  sand_timer: [800, 800, 30, 215],
  compounded_in_progress: [120, 160, 25, 750],
  compounded_prescription_analysis: [200, 250, 25, 91],
};

test('every animation loads as a drawable document', async () => {
  const animations = entries.filter(
    (entry): entry is [string, AnimationSource] => typeof entry[1] === 'function',
  );
  const sizes: typeof given = {};
  for (const [name, load] of animations) {
    const { w, h, fr, ip, op, layers }: AnimationData = await load();
    // The name is compared along with the values so that a failure shows which animation broke.
    expect([name, ip, layers.length > 0]).toEqual([name, 0, true]);
    sizes[name] = [w, h, fr, op];
  }
  // Animations that are not listed pass, but a listed one that is gone fails.
  expect(sizes).toMatchObject(given);
});
