import type { MedicineSchedule } from '../../types/treatments';
import { isOn } from '../../utils/amounts';

export const weekdays = [
  'domingo',
  'segunda-feira',
  'terça-feira',
  'quarta-feira',
  'quinta-feira',
  'sexta-feira',
  'sábado',
];

/** The service sends the text "null" for missing values. */
export const hasText = (value: unknown) => Boolean(value) && value !== 'null';

/** "08:00 - 20:00", from a list or from the service's text "08:00:00,20:00:00". */
export const shortTimes = (times: MedicineSchedule['arr_hours_range']) =>
  String(times ?? '')
    .split(',')
    .map(time => time.trim().slice(0, 5))
    .join(' - ');

const shortDays = ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sab'];

/** The weekdays on which the medicine is taken, such as "seg qua sab". */
export const daysOfUse = (medicine: MedicineSchedule) =>
  [
    medicine.use_sunday,
    medicine.use_monday,
    medicine.use_tuesday,
    medicine.use_wednesday,
    medicine.use_thursday,
    medicine.use_friday,
    medicine.use_saturday,
  ]
    .flatMap((day, place) => (isOn(day) ? shortDays[place] : []))
    .join(' ');
