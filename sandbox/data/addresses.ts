/**
 * Supplies the address records that the sandbox starts with, each tied to its owner by `user_id`.
 * The list is built anew on each call, so a caller can edit or remove records without changing
 * what the next call returns. Record 3004 repeats the place of 3001 for another user, so a street,
 * CEP or position doesn't identify a record; only the `id` does.
 */
export type Address = {
  id: number;
  user_id: number;
  address_name: string;
  /**
   * Repeats the number, district, city and state that also have fields of their own, as in "Rua
   * Augusta, 1508 - Consolação, São Paulo - SP". Nothing here derives one from the other, so
   * change them together.
   */
  address: string;
  cep: string;
  contact_name: string;
  contact_phone: string;
  address_number: string;
  /**
   * Empty text rather than null when there is none, as in record 3002; `reference_point` follows
   * the same rule.
   */
  address_complement: string;
  reference_point: string;
  district_name: string;
  /**
   * Goes with `city_name` and `uf`: 3550308 is São Paulo, SP, here and in the club's regions.
   */
  city_id: number;
  city_name: string;
  uf: string;
  lat: number;
  lng: number;
  /** 1 once the position was confirmed on the map. */
  st_verified_location: 0 | 1;
};

/**
 * Spread first into each record, so a contact field that a record set itself would win.
 */
const helena = { user_id: 101, contact_name: 'Helena Duarte Moreira', contact_phone: '(11) 98765-4321' };

export const seedAddresses = (): Address[] => [
  {
    ...helena,
    id: 3001,
    address_name: 'Casa',
    address: 'Rua Augusta, 1508 - Consolação, São Paulo - SP',
    cep: '01305-000',
    address_number: '1508',
    address_complement: 'Apto 42',
    reference_point: 'Em frente à padaria',
    district_name: 'Consolação',
    city_id: 3550308,
    city_name: 'São Paulo',
    uf: 'SP',
    lat: -23.5535,
    lng: -46.6546,
    st_verified_location: 1,
  },
  {
    ...helena,
    id: 3002,
    address_name: 'Casa da mãe',
    address: 'Rua Barata Ribeiro, 370 - Copacabana, Rio de Janeiro - RJ',
    cep: '22011-001',
    address_number: '370',
    address_complement: '',
    reference_point: '',
    district_name: 'Copacabana',
    city_id: 3304557,
    city_name: 'Rio de Janeiro',
    uf: 'RJ',
    lat: -22.9661,
    lng: -43.1826,
    st_verified_location: 1,
  },
  {
    ...helena,
    id: 3003,
    address_name: 'Trabalho',
    address: 'Avenida Brigadeiro Faria Lima, 3477 - Itaim Bibi, São Paulo - SP',
    cep: '04538-132',
    address_number: '3477',
    address_complement: '12º andar',
    reference_point: '',
    district_name: 'Itaim Bibi',
    city_id: 3550308,
    city_name: 'São Paulo',
    uf: 'SP',
    lat: -23.5868,
    lng: -46.6823,
    st_verified_location: 0,
  },
  {
    id: 3004,
    user_id: 103,
    contact_name: 'Bruno Duarte Moreira',
    contact_phone: '(11) 96543-2109',
    address_name: 'Casa',
    address: 'Rua Augusta, 1508 - Consolação, São Paulo - SP',
    cep: '01305-000',
    address_number: '1508',
    address_complement: 'Apto 42',
    reference_point: '',
    district_name: 'Consolação',
    city_id: 3550308,
    city_name: 'São Paulo',
    uf: 'SP',
    lat: -23.5535,
    lng: -46.6546,
    st_verified_location: 1,
  },
];
