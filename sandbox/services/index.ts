import type { Route } from '../routes';
import { api } from './api';
import { apiv2 } from './apiv2';
import { apiv3 } from './apiv3';
import { b2b } from './b2b';
import { chat } from './chat';
import { clarifai } from './clarifai';
import { drugstore } from './drugstore';
import { files } from './files';
import { gateways } from './gateways';
import { iugu } from './iugu';
import { link } from './link';
import { loopbox } from './loopbox';
import { openid } from './openid';
import { places } from './places';
import { salu } from './salu';
import { saluclube } from './saluclube';
import { scq } from './scq';
import { slq } from './slq';
import { spq } from './spq';
import { svq } from './svq';

/**
 * One path prefix for each service address in the application's settings. To answer a new request, add a row to
 * its service's table; a handler longer than a line lives in the module of its topic, one folder up.
 */
export const services: Record<string, Route[]> = {
  '/api': api,
  '/apiv2': apiv2,
  '/apiv3': apiv3,
  '/b2b': b2b,
  '/drugstore': drugstore,
  '/slq': slq,
  '/svq': svq,
  '/spq': spq,
  '/scq': scq,
  '/salu': salu,
  '/saluclube': saluclube,
  '/gateways': gateways,
  '/chat': chat,
  '/loopbox': loopbox,
  '/places': places,
  '/iugu': iugu,
  '/clarifai': clarifai,
  '/openid': openid,
  '/files': files,
  '/link': link,
};
