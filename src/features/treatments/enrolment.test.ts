/*
 * Checks the enrolment helpers and then `enrol` itself against simulated local services. The first
 * tests are pure: they build a request and try the form's two checks. The later ones store a user
 * id, send requests and compare the outcome with the enrolments that the services recorded.
 */
import { treatments } from '../../../sandbox/data/treatments';
import { setItem } from '../../platform/keyValueStore';
import { localServices } from '../../testing/localServices';
import {
  type EnrolmentForm,
  enrol,
  formatSpecialPartnerNucleos,
  hasEmptyField,
  hasWrongDate,
  subscriptionRequest,
} from './enrolment';

const services = localServices();
const [treatment] = treatments;
const centres = formatSpecialPartnerNucleos(treatment.special_partner_nucleos);
const category = { id: 1, nm_product_category: 'Asma grave', name: 'Asma grave' };
/**
 * The null e-mail and the undefined state are deliberate: both stand for values that were never
 * known, and the form still has to pass.
 */
const form: EnrolmentForm = {
  client_name: 'Ana',
  client_email: null,
  client_phone: '(11) 98888-9900',
  client_birth_date: '05/09/1980',
  client_uf: undefined,
  nucleo: centres[1],
};

test('the request holds the form, the chosen centre, and the records of treatment and category', () => {
  expect(centres[1].name).toBe('Rio de Janeiro - RJ, Rua Conde de Bonfim, 480');
  // `id` is 1, from the category, because it is spread after the treatment, whose own id 81
  // survives as `product_id`. The date is turned from 05/09/1980 to 1980-09-05.
  expect(subscriptionRequest('101', form, treatment, category)).toMatchObject({
    user_id: '101',
    product_id: 81,
    id: 1,
    client_email: null,
    client_birth_date: '1980-09-05',
    nucleo_id: 72,
    sponsor: 'Longeva',
    name: 'Asma grave',
  });
  const { nucleo: _, ...withoutCentre } = form;
  expect(subscriptionRequest('101', withoutCentre, treatment).nucleo_id).toBeUndefined();
});

test('a field that the user emptied counts as missing, but not a value that was never known', () => {
  expect(hasEmptyField(form)).toBe(false);
  expect(hasEmptyField({ ...form, client_uf: '' })).toBe(true);
});

test.each([
  ['05/09/1980', false],
  ['05/09/80', true],
  [null, false],
])('whether the birth date %s stops an enrolment: %s', (client_birth_date, isWrong) => {
  expect(hasWrongDate({ ...form, client_birth_date })).toBe(isWrong);
});

const path = 'partner/special-product-subscription';
const enrolments = () => services.current.state.enrolments;

test('an enrolment is recorded once, even if its response is lost', async () => {
  await setItem('@Saluvia: user_id', '101');
  const request = subscriptionRequest('101', form, treatment, category);
  const first = await enrol(request);
  expect(first).toEqual({ outcome: 'done', id: enrolments()[0].id });

  // The fault hits one POST. Two enrolments in total, one from each call to `enrol`, show that the
  // lost response neither dropped the second nor doubled it.
  services.current.addFault({ service: 'drugstore', path, method: 'POST', late: true, times: 1 });
  expect(await enrol(request)).toMatchObject({ outcome: 'done' });
  expect(enrolments()).toHaveLength(2);
});

test('a refused enrolment fails', async () => {
  await setItem('@Saluvia: user_id', '101');
  // No category is passed here, so nothing overwrites the treatment's id, and both `id` and
  // `product_id` are 999.
  const request = subscriptionRequest('101', form, { ...treatment, id: 999 });
  await expect(enrol(request)).rejects.toThrow('Este tratamento não está mais disponível.');
  expect(enrolments()).toEqual([]);
});
