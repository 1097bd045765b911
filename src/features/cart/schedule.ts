import dayjs from 'dayjs';

const LONGEST_MONTHS = 36;
const count = (number: number, one: string, many: string) => `${number} ${number === 1 ? one : many}`;

function periodLabel(months: number): string {
  if (months === 0) return 'Por tempo indeterminado';
  const years = Math.floor(months / 12);
  const rest = months % 12;
  return [years && count(years, 'ano', 'anos'), rest && count(rest, 'mês', 'meses')]
    .filter(Boolean)
    .join(' e ');
}

/** For how many months an order can be repeated; 0 for no end. */
export const periods = Array.from({ length: LONGEST_MONTHS + 1 }, (_, months) => ({
  value: months,
  name: periodLabel(months),
}));

/** The days of the month to choose from: those that every month has. */
export const days = Array.from({ length: 28 }, (_, place) => place + 1);

/** The day chosen at first: today's, but at most the 28th. The 1st would repeat a purchase of the 31st after one day. */
export const firstDay = (today: Date) => Math.min(today.getDate(), 28);

/** The given day of the next month. */
export const nextPurchase = (today: Date, day: number) =>
  dayjs(today).startOf('month').add(1, 'month').date(day).toDate();
