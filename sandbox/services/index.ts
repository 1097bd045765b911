import type { Route } from '../routes';
import { api } from './api';
import { apiv2 } from './apiv2';
import { files } from './files';
import { salu } from './salu';
import { scq } from './scq';

/** One path prefix for each service address in the application's settings. */
export const services: Record<string, Route[]> = {
  '/api': api,
  '/apiv2': apiv2,
  '/apiv3': [],
  '/b2b': [],
  '/drugstore': [],
  '/slq': [],
  '/svq': [],
  '/spq': [],
  '/scq': scq,
  '/salu': salu,
  '/saluclube': [],
  '/gateways': [],
  '/chat': [],
  '/loopbox': [],
  '/places': [],
  '/clarifai': [],
  '/iugu': [],
  '/openid': [],
  '/files': files,
};
