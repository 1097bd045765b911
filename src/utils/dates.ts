import dayjs from 'dayjs';
import 'dayjs/locale/pt-br';

dayjs.locale('pt-br');

/** The services write dates as YYYY-MM-DD; people read and type DD/MM/YYYY. */
const turnAround = (date: string, from: string, to: string) => date.split(from).reverse().join(to);

export const formatDate = (date: string) => turnAround(date, '-', '/');
export const formatDateHyphenToBar = (date?: string | null) => (date == null ? null : formatDate(date));
export const formatDateBarToHyphen = (date?: string | null) =>
  date == null ? null : turnAround(date, '/', '-');

/** Some dates of the services are YYYY-MM-DD, others a text that is shown unchanged. */
export const readableDate = (date?: string | null) =>
  date && /^\d{4}-\d\d-\d\d/.test(date) ? formatDate(date.slice(0, 10)) : (date ?? '');

/** "segunda-feira, 10 de maio", or the date in another `pattern` of the date library; empty without a date. */
export function weekDay(date: string | Date | null | undefined, pattern = 'dddd, DD [de] MMMM'): string {
  return date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '';
}

const months = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];

/** "05 de Março de 2023" from 05/03/2023; empty for any other form. */
export function dateInWords(date?: string | null): string {
  const [, day, month, year] = /^(\d+)\/(\d+)\/(\d+)$/.exec(date ?? '') ?? [];
  const name = months[Number(month) - 1];
  return name ? `${day} de ${name} de ${year}` : '';
}

/** "10 de Maio" from YYYY-MM-DD, with or without a time. */
export function dataExtenso(date?: string | null): string | false {
  if (!date) return false;
  const [, month, day] = date.split('-');
  return `${day.split('T')[0]} de ${months[Number(month) - 1]}`;
}

/** The application's version as sent to the services, which decide by it what the application can show. */
export const getLatestAppVersion = () => '410';
