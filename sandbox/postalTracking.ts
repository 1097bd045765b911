import { type Handler, success } from './routes';

const events = [
  { status: 'Objeto postado', data: '04/01/2027', hora: '16:12', origem: 'São Paulo - SP' },
  {
    status: 'Objeto em trânsito',
    data: '05/01/2027',
    hora: '03:40',
    origem: 'São Paulo - SP',
    destino: 'Campinas - SP',
  },
  { status: 'Objeto saiu para entrega', data: '06/01/2027', hora: '09:05', origem: 'Campinas - SP' },
];

/** Finds a parcel for every tracking code except those whose digits end in 00. */
export const findParcel: Handler = (_, { query }) =>
  /\d00\D*$/.test(query.codigo_rastreio) ? { success: false, data: { data: [] } } : success({ data: events });
