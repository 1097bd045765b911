/*
 * Tests the functions that open an address form and derive the next one from it, without rendering
 * anything. The fixtures are shared, and their positions differ so that an expected coordinate
 * shows which source it came from. The cases cover the order of the sources, the effect of a
 * postcode on position and city, and city lists that arrive late.
 */
import type { PlaceDetails, SavedAddress } from '../../../types/addresses';
import { openForm, withCities, withCity, withPostalAddress, withState } from './addressForm';

const user = { nm: 'Helena', nt: '(11) 98765-4321' };
/**
 * Has its postcode without a hyphen and its position as strings; the form is expected to hold
 * '01305-000' and numbers.
 */
const editPlace = {
  id: 1,
  cep: '01305000',
  address: 'Rua Augusta',
  address_number: '1508',
  address_name: 'Casa',
  city_name: 'São Paulo',
  uf: 'SP',
  contact_name: 'Bruno',
  lat: '-23.1',
  lng: '-46.1',
} as SavedAddress;
const userLocal = { full_address: 'Rua A', cep: '13012-000', lat: -22.2, lng: -47.2 };
const part = (type: string, long_name: string, short_name = long_name) => ({
  types: [type],
  long_name,
  short_name,
});
/**
 * Two parts have the type of a city, and the wrong one comes first: 'Rio de Janeiro', which the
 * description names too, is expected. The number 'S/N' must become an empty field.
 */
const chosedPlace: PlaceDetails = {
  description: 'Avenida Atlântica, Rio de Janeiro',
  geometry: { location: { lat: -22.3, lng: -43.3 } },
  address_components: [
    part('administrative_area_level_1', 'Estado do Rio', 'RJ'),
    part('administrative_area_level_2', 'Niterói'),
    part('administrative_area_level_2', 'Rio de Janeiro'),
    part('postal_code', '22010-000'),
    part('street_number', 'S/N'),
  ],
};

/**
 * The tests compare cities with `toBe`, so the form has to hold these very objects, not copies.
 */
const saoPaulo = { value: 1, name: 'São Paulo' };
const campinas = { value: 2, name: 'Campinas' };

describe('a form starts from', () => {
  test('the address to edit, with its own contact', () => {
    expect(openForm({ editPlace, userLocal, chosedPlace }, user)).toMatchObject({
      cep: '01305-000',
      number: '1508',
      contactName: 'Bruno',
      auxCep: '',
      coordinate: { lat: -23.1, lng: -46.1 },
    });
  });
  test("otherwise the phone's position, whose postcode is only suggested", () => {
    expect(openForm({ userLocal, chosedPlace }, user)).toMatchObject({
      cep: '',
      address: '',
      auxCep: '13012-000',
      contactName: 'Helena',
      coordinate: { lat: -22.2, lng: -47.2 },
    });
  });
  test('otherwise the place found by name', () => {
    expect(openForm({ chosedPlace }, user)).toMatchObject({
      cep: '',
      auxCep: '22010-000',
      state: 'RJ',
      city: 'Rio de Janeiro',
      number: '',
      coordinate: { lat: -22.3, lng: -43.3 },
    });
  });
});

describe('the address of a postcode', () => {
  const near = { logradouro: 'Rua X', localidade: 'Campinas', uf: 'SP', lat: '-22.9', lng: '-47' };
  const position = { lat: -22.9, lng: -47 };

  // Columns: title, typed postcode, `noLocation`, expected position. '22010-000' is the place's
  // own postcode, so -22.3 stays although the lookup offers -22.9, unless `noLocation` is true.
  test.each([
    ['keeps the position of the place whose postcode it is', '22010-000', false, { lat: -22.3, lng: -43.3 }],
    ['changes the position for another postcode', '13012-000', false, position],
    ['changes the position if the place is not the address', '22010-000', true, position],
  ])('%s', (_, cep, noLocation, expected) => {
    const form = { ...openForm({ chosedPlace }, user), cep };
    expect(withPostalAddress(form, near, noLocation).coordinate).toEqual(expected);
  });

  test('restores the position of the place when its postcode is typed after another one', () => {
    const elsewhere = withPostalAddress({ ...openForm({ chosedPlace }, user), cep: '13012-000' }, near);
    // The lookup offers its own position again, so the form must still know the place's. The
    // postcode has no hyphen this time and has to match all the same.
    const back = withPostalAddress({ ...elsewhere, cep: '22010000' }, near);
    expect(back.coordinate).toEqual({ lat: -22.3, lng: -43.3 });
  });

  // 'CAMPINAS ' must match in spite of capitals and the trailing blank. An unknown city of the
  // same state keeps the earlier choice; another state clears it.
  test.each([
    ['another city of the state', 'CAMPINAS ', 'SP', campinas],
    ['a city that the list lacks', 'Sorocaba', 'SP', saoPaulo],
    ['another state', 'Rio de Janeiro', 'RJ', null],
  ])('chooses the city: %s', (_, localidade, uf, expected) => {
    const form = withCities(openForm({ editPlace }, user), 'SP', [saoPaulo, campinas]);
    expect(form.cityObj).toBe(saoPaulo);
    const moved = withPostalAddress({ ...form, cep: '13012-000' }, { ...near, localidade, uf });
    expect(moved.cityObj).toBe(expected);
    // The state's cities may be loaded again.
    expect(withCities(moved, 'SP', [saoPaulo, campinas]).cityObj).toBe(expected);
  });
});

// `toBe(inRio)` demands the same object back: a list for 'SP' must not touch a form that has moved
// on to 'RJ'. In the second half, the address names São Paulo, but the user's choice of Campinas
// has to survive a reload.
test('cities that load after the state was changed are ignored; loading them again keeps the chosen city', () => {
  const form = openForm({ editPlace }, user);
  const inRio = withState(form, 'RJ');
  expect(withCities(inRio, 'SP', [saoPaulo])).toBe(inRio);
  const chosen = withCity(withCities(form, 'SP', [saoPaulo, campinas]), campinas);
  expect(withCities(chosen, 'SP', [saoPaulo, campinas]).cityObj).toBe(campinas);
});
