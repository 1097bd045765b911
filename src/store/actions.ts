/** Every action that the given creators build; a reducer's `switch` tells them apart by their type. */
export type ActionOf<Creators extends Record<string, (...args: never[]) => { type: string }>> = ReturnType<
  Creators[keyof Creators]
>;
