import { assessPhoto } from '../prescriptions';
import type { Route } from '../routes';

/** Image recognition: the quality of photos. */
export const clarifai: Route[] = [
  ['POST', '/v2/models/general-image-recognition/versions/:version/outputs', assessPhoto],
];
