import { type ComponentType, createContext } from 'react';

/** What the application lends to the headers, which know nothing of the signed-in user. */
export const HeaderParts = createContext<{
  /** Opens the account menu; drawn where a header asks for the user's picture. */
  AccountMenu?: ComponentType<{ black?: boolean }>;
  /** The colour of the header in view, for the band behind the iOS status bar. */
  onColor?: (color: string) => void;
}>({});
