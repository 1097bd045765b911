import {
  NavigationContainerRefContext,
  type NavigationProp,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useContext } from 'react';
import type { AppNavigation, RouteParams } from '../types/navigation';

/** The library's hook, typed with the application's routes and their parameters. */
export const useNavigation = () =>
  useLibraryNavigation<NavigationProp<RouteParams>>() as unknown as AppNavigation;

/** Navigates in the flow shown at that moment: a sign-in may have replaced the one that the component was in. */
export const useRootNavigation = () => useContext(NavigationContainerRefContext) as unknown as AppNavigation;
