import type { Route } from '../routes';

/** The lockers' operator: a log of their doors. */
export const loopbox: Route[] = [['POST', '/v1/logs/register', () => ({})]];
