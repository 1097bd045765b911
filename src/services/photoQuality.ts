import { getItem } from '../platform/keyValueStore';
import { settings } from '../utils/settings';
import { ClarifaiApi } from './clients';

type Concept = { name: string; value: number };

const faults: Record<string, (value: number, rate: number) => boolean> = {
  blur: (value, rate) => value > rate,
  noise: (value, rate) => value > rate,
  sharpness: (value, rate) => value < rate,
  contrast: (value, rate) => value < rate,
  brightness: value => value < 0.2 || value > 0.8,
};

/** Whether a document on the photo is unreadable. Qualities that the service didn't measure count as good. */
export const isPoorPhoto = (concepts: Concept[], rate: number) =>
  concepts.some(({ name, value }) => faults[name]?.(value, rate));

/**
 * Whether a photo (bare base64) is good enough. Photos also pass if the user has no stored quality rate, or if the
 * service fails, so that the user can always go on.
 */
export async function checkImageQuality(base64: string): Promise<boolean> {
  try {
    const rate = await getItem('@Saluvia: image_quality_rate');
    if (!rate) return true;
    const { CLARIFAI_USER_ID, CLARIFAI_APP_ID, CLARIFAI_MODEL_VERSION } = settings;
    const { data } = await ClarifaiApi.post(
      `/v2/models/general-image-recognition/versions/${CLARIFAI_MODEL_VERSION}/outputs`,
      {
        user_app_id: { user_id: CLARIFAI_USER_ID, app_id: CLARIFAI_APP_ID },
        inputs: [{ data: { image: { base64 } } }],
      },
    );
    return !isPoorPhoto(data.outputs[0].data.concepts, Number(rate));
  } catch {
    return true;
  }
}
