import {
  NavigationContainerRefContext,
  type NavigationProp,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useContext } from 'react';
import type { AppNavigation, RouteParams } from '../types/navigation';

/** The library's hook, knowing the application's routes and their parameters. */
export const useNavigation = () =>
  useLibraryNavigation<NavigationProp<RouteParams>>() as unknown as AppNavigation;

/** Reaches whatever flow fills the screen by then: a sign-in may replace the one that it began in. */
export const useRootNavigation = () => useContext(NavigationContainerRefContext) as unknown as AppNavigation;
