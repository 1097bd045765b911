import { useEffect, useState } from 'react';
import { getItem } from '../../../platform/keyValueStore';
import { getUserId } from '../../../services/userData';
import type { ChosenMedicine, ScreenProps } from '../../../types/navigation';
import type { TreatmentRecord } from '../../../types/treatments';
import { type DosingForm, emptyForm, toSchedule } from './dosingRules';

/** The unsaved treatment that a new form adds a medicine to, if there is one. */
const readComposed = async (): Promise<TreatmentRecord | undefined> =>
  JSON.parse((await getItem('@Saluvia: current_treatment')) || 'null') ?? undefined;

export function useNewTreatment(
  medicine: ChosenMedicine,
  navigation: ScreenProps<'NewTreatment'>['navigation'],
) {
  const [form, setForm] = useState(emptyForm);
  const [treatment, setTreatment] = useState<TreatmentRecord>();
  const change = (fields: Partial<DosingForm>) => setForm(now => ({ ...now, ...fields }));

  useEffect(() => {
    readComposed().then(found => {
      if (!found) return;
      setTreatment(found);
      setForm(now => ({ ...now, hasTreatment: true, treatmentName: found.treatment_name ?? '' }));
    });
  }, []);

  const confirm = async () => {
    const user_id = await getUserId();
    const added = toSchedule(medicine, form);
    // After a double tap the review is already open, and must not open twice.
    if (!navigation.isFocused()) return;
    navigation.push('MyTreatment', {
      // The stored treatment may already hold this form's medicine, if the user has come back to correct it.
      treatment: treatment
        ? { ...treatment, medicines: [...treatment.medicines, added] }
        : { user_id, treatment_name: form.treatmentName, medicines: [added] },
      newTreatment: true,
    });
  };

  return { form, change, treatment, confirm };
}
