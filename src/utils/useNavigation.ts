import { type NavigationProp, useNavigation as useLibraryNavigation } from '@react-navigation/native';
import type { AppNavigation, RouteParams } from '../types/navigation';

/** The library's hook, knowing the application's routes and their parameters. */
export const useNavigation = () =>
  useLibraryNavigation<NavigationProp<RouteParams>>() as unknown as AppNavigation;
