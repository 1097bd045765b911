import { findShipment } from '../lockers';
import type { Route } from '../routes';

/** Lockers that open by a code. */
export const slq: Route[] = [['GET', '/shipments/:order/:operation', findShipment]];
