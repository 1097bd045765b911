/*
 * Keeps the prescriptions of requests in `state.prescriptions` and checks the files sent for them.
 * An entry is listed by its request's id but removed by its own. `saveBuyer` writes to an order
 * instead, and the signature and photo checks leave the state alone.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { done, type Handler, success } from './routes';
import { nextId } from './state';

export const listPrescriptions: Handler = (state, { query }) =>
  success({
    prescriptions: state.prescriptions.filter(({ request_id }) => request_id === Number(query.request_id)),
  });

export const linkPrescription: Handler = (state, { body }) => {
  // The ids are stored as numbers because the handlers that search for them compare strictly.
  state.prescriptions.push({
    id: nextId(state),
    request_id: Number(body.ir),
    prescription_image_url: body.file_url,
    st_pdf: body.st_digital_pdf ? 1 : 0,
    reasons: [],
  });
  return success();
};

export const removePrescription: Handler = (state, { body }) => {
  state.prescriptions = state.prescriptions.filter(({ id }) => id !== Number(body.prescription_id));
  return success();
};

/**
 * `request_id` is taken out, so it isn't copied onto the order with the buyer's fields.
 */
export const saveBuyer: Handler = (state, { body: { request_id, ...buyer } }) => {
  const order = state.orders.find(({ id }) => id === Number(request_id));
  if (order) Object.assign(order, buyer);
  return success();
};

/** The file's name decides: "sem-assinatura.pdf" is refused, "lenta.pdf" is answered after 16 seconds. */
export const checkSignature: Handler = async (_, { body }) => {
  if (/lenta/i.test(body.fileName)) await wait(16_000);
  return done([{ isValidSignature: !/sem-assinatura/i.test(body.fileName) }]);
};

/** Rates a photo's quality: only its brightness is measured, the other values are fixed and good. */
export const assessPhoto: Handler = async (_, { body }) => {
  // Loaded only when a photo is rated, so the other handlers work without it.
  const { default: sharp } = await import('sharp');
  const photo = Buffer.from(String(body.inputs?.[0]?.data?.image?.base64), 'base64');
  // The mean grey runs from 0 to 255: a mean of 51 gives a brightness of 0.2.
  const { channels } = await sharp(photo).greyscale().stats();
  const concepts = [
    { name: 'blur', value: 0.1 },
    { name: 'brightness', value: channels[0].mean / 255 },
    { name: 'sharpness', value: 0.9 },
    { name: 'contrast', value: 0.8 },
    { name: 'noise', value: 0.1 },
  ];
  return { outputs: [{ data: { concepts } }] };
};
