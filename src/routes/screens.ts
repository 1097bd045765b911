import { type ComponentType, lazy } from 'react';
import type { RouteName, ScreenProps } from '../types/navigation';
import { PlannedScreen } from './PlannedScreen';

/** A screen whose code is fetched when it first opens. */
const screen = <Name extends string, Props>(
  load: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
) => lazy(() => load().then(module => ({ default: module[name] }))) as unknown as ComponentType<Props>;

/**
 * The screen of each route, one line each:
 * `Coupons: screen(() => import('../pages/Coupons/Coupons'), 'Coupons'),`
 * A route that is missing here shows a plain page with its name.
 */
const screens: { [Name in RouteName]?: ComponentType<ScreenProps<Name>> } = {};

export const screenOf = (name: RouteName) => (screens[name] ?? PlannedScreen) as ComponentType<object>;
