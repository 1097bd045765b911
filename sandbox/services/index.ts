import type { Route } from '../routes';
import { api } from './api';
import { apiv2 } from './apiv2';
import { apiv3 } from './apiv3';
import { b2b } from './b2b';
import { drugstore } from './drugstore';
import { files } from './files';
import { openid } from './openid';
import { places } from './places';
import { salu } from './salu';
import { scq } from './scq';
import { svq } from './svq';

/** One path prefix for each service address in the application's settings. */
export const services: Record<string, Route[]> = {
  '/api': api,
  '/apiv2': apiv2,
  '/apiv3': apiv3,
  '/b2b': b2b,
  '/drugstore': drugstore,
  '/slq': [],
  '/svq': svq,
  '/spq': [],
  '/scq': scq,
  '/salu': salu,
  '/saluclube': [],
  '/gateways': [],
  '/chat': [],
  '/loopbox': [],
  '/places': places,
  '/clarifai': [],
  '/iugu': [],
  '/openid': openid,
  '/files': files,
};
