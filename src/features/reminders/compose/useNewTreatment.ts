import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { getItem, removeItem, setItem } from '../../../platform/keyValueStore';
import { getUserId } from '../../../services/userData';
import type { ChosenMedicine, ScreenProps } from '../../../types/navigation';
import type { TreatmentRecord } from '../../../types/treatments';
import { type DosingForm, emptyForm, toSchedule } from './dosingRules';

const COMPOSED = '@Saluvia: current_treatment';

/** The unsaved treatment that a new form adds a medicine to, if there is one. */
const readComposed = async (): Promise<TreatmentRecord | null> =>
  JSON.parse((await getItem(COMPOSED)) || 'null');

export function useNewTreatment(
  medicine: ChosenMedicine,
  navigation: ScreenProps<'NewTreatment'>['navigation'],
) {
  const [form, setForm] = useState(emptyForm);
  /** Undefined until it is read. */
  const [treatment, setTreatment] = useState<TreatmentRecord | null>();
  const change = (fields: Partial<DosingForm>) => setForm(now => ({ ...now, ...fields }));

  const onFocus = useEffectEvent(async () => {
    // A user who comes back from the review may choose another medicine in place of this one: what the review has stored
    // holds this one, too.
    if (treatment) return setItem(COMPOSED, JSON.stringify(treatment));
    if (treatment === null) return removeItem(COMPOSED);
    const found = await readComposed();
    setTreatment(found);
    if (found) setForm(now => ({ ...now, hasTreatment: true, treatmentName: found.treatment_name ?? '' }));
  });
  useFocusEffect(useCallback(() => void onFocus(), []));

  const confirm = async () => {
    const user_id = await getUserId();
    const added = toSchedule(medicine, form);
    // After a double tap the review is already open, and must not open twice.
    if (!navigation.isFocused()) return;
    navigation.push('MyTreatment', {
      treatment: treatment
        ? { ...treatment, medicines: [...treatment.medicines, added] }
        : { user_id, treatment_name: form.treatmentName, medicines: [added] },
      newTreatment: true,
    });
  };

  return { form, change, treatment, confirm };
}
