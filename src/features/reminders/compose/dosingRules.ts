import type { ChosenMedicine } from '../../../types/navigation';
import type { MedicineSchedule } from '../../../types/treatments';

/** Each interval must divide 24, so that the doses are at the same times every day. */
export const intervals = [24, 12, 8, 6, 4, 2].map(hours => ({
  name: `Tomar de ${hours} em ${hours} horas`,
  value: hours,
}));

/** The values of the form for one medicine. */
export type DosingForm = {
  /** Whether the medicine belongs to a named treatment; undefined before the answer. */
  hasTreatment?: boolean;
  treatmentName: string;
  isContinuous?: boolean;
  numberDays: string;
  /** A flag for each weekday, Sunday first. */
  days: number[];
  /** Hours from one dose to the next. */
  interval?: number;
  /** The first dose of a day, "08:30". */
  firstHour: string;
  notes: string;
};

export const emptyForm: DosingForm = {
  treatmentName: '',
  numberDays: '',
  days: [1, 1, 1, 1, 1, 1, 1],
  firstHour: '',
  notes: '',
};

/** The times of a day's doses in order, such as "08:30:00"; empty without a valid first time or an interval. */
export function doseTimes({ firstHour, interval }: Pick<DosingForm, 'firstHour' | 'interval'>): string[] {
  const [hour, minute] = firstHour.split(':');
  if (!interval || firstHour.length !== 5 || Number(hour) > 23 || Number(minute) > 59) return [];
  const first = Number(hour) % interval;
  return Array.from(
    { length: 24 / interval },
    (_, dose) => `${String(first + dose * interval).padStart(2, '0')}:${minute}:00`,
  );
}

export const isInvalidTime = (form: DosingForm) =>
  Boolean(form.interval) && form.firstHour.length === 5 && doseTimes(form).length === 0;

export const isComplete = (form: DosingForm) =>
  (form.hasTreatment ? form.treatmentName !== '' : form.hasTreatment === false) &&
  (form.isContinuous || (form.isContinuous === false && form.numberDays !== '')) &&
  form.days.includes(1) &&
  doseTimes(form).length > 0;

export function toSchedule(medicine: ChosenMedicine, form: DosingForm): MedicineSchedule {
  const [use_sunday, use_monday, use_tuesday, use_wednesday, use_thursday, use_friday, use_saturday] =
    form.days;
  return {
    medicine_name: medicine.nm ?? '',
    medicine_dosage: medicine.dosage,
    medicine_type: medicine.forma,
    medicine_presentation_id: medicine.medicine_presentation_id,
    medicine_presentation_code: medicine.medicine_presentation_code,
    continuous_use: form.isContinuous ? 1 : 0,
    number_days: form.isContinuous ? null : form.numberDays,
    use_sunday,
    use_monday,
    use_tuesday,
    use_wednesday,
    use_thursday,
    use_friday,
    use_saturday,
    hours_range: form.interval ?? 24,
    arr_hours_range: doseTimes(form),
    first_dosing_schedule: `${form.firstHour}:00`,
    notes: form.notes,
    notification: 1,
    alarm_sound: 1,
  };
}
