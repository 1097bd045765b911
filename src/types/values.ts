/** An amount or count as the services send it: a number, or the same as text. */
export type Numeric = number | string;

/** A yes or no as the services send it: 1 and 0, or true and false. */
export type Flag = boolean | number;
