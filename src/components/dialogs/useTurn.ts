import { createContext, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { dropWindow, type PhoneWindow, setWanted } from '../../platform/windows';

/** Tells what lies inside a window which one that is. */
export const WindowHolder = createContext<PhoneWindow | undefined>(undefined);

/**
 * Whether a window that is to be shown may be, and whether one that is to go is still there. Only an iPhone lets them
 * wait for one another.
 */
export function useTurn(isWanted: boolean): [isShown: boolean, window: PhoneWindow] {
  const holder = useContext(WindowHolder);
  const [isShown, setShown] = useState(false);
  const [window] = useState<PhoneWindow>(() => ({
    holder,
    isWanted: false,
    isShown: false,
    onMove: setShown,
  }));
  useEffect(() => {
    if (Platform.OS === 'ios') setWanted(window, isWanted);
  }, [window, isWanted]);
  useEffect(() => () => dropWindow(window), [window]);
  return [Platform.OS === 'ios' ? isShown : isWanted, window];
}
