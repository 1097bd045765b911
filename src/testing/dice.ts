/** The same seed gives the same run. */
export const seed = Number(process.env.SEED ?? 7);

let dice = seed;
/** A random number from 0 to 1. */
export function chance(): number {
  dice = (dice * 48_271) % 2_147_483_647;
  return dice / 2_147_483_647;
}

export const oneOf = <Each>(list: Each[]) => list[Math.floor(chance() * list.length)];
