type Props = {
  /** What is in view; any text that changes with it. */
  screen: string;
};

/** Phones take no taps while one screen slides over another. */
export const TapShield = (_: Props) => null;
