import { createContext, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { dropWindow, type PhoneWindow, setWanted } from '../../platform/windows';

/** The window around a component. */
export const WindowHolder = createContext<PhoneWindow | undefined>(undefined);

/**
 * Tells a wanted window when it may open, and an unwanted one when it may close. Only an iPhone's windows have to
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
