import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { hasPushPermission, requestPushPermission } from '../../../platform/pushMessaging';
import { runAlone, useUnderWay } from '../../../services/changes';
import { startReminders } from '../../../services/doseSchedule';
import { reportError } from '../../../services/errorReport';
import { topUpReminders } from '../../../services/reminders';
import { tracker } from '../../../services/tracking';
import { dosingOf, treatmentSaver, Unanswered } from '../../../services/treatments';
import type { ScreenProps } from '../../../types/navigation';
import type { TreatmentRecord } from '../../../types/treatments';
import { settings } from '../../../utils/settings';

export function useMyTreatment(
  treatment: TreatmentRecord,
  navigation: ScreenProps<'MyTreatment'>['navigation'],
) {
  const [saveOnce] = useState(treatmentSaver);
  // Also true while an earlier treatment, whose page the user has already left, is still being saved.
  const isSaving = useUnderWay('treatments') !== undefined;
  const [isSaved, setSaved] = useState(false);

  /** Runs after the treatment was saved, so an error here must not offer to save it again. */
  const remind = async (ids: string[]) => {
    try {
      await startReminders(treatment.medicines.map((medicine, place) => dosingOf(medicine, ids[place])));
      if (!(await hasPushPermission()) && !(await requestPushPermission())) {
        throw new Error('The user allows no notices');
      }
    } catch (cause) {
      reportError('Erro agendar lembretes', cause);
      showAlert(
        'Saluvia',
        'Seu tratamento foi salvo, mas nem todos os lembretes puderam ser ativados neste aparelho.',
      );
    }
    // Not awaited: sets the later doses, and on an iPhone all of them once its user has just allowed notices.
    topUpReminders();
  };

  const save = async () => {
    try {
      const ids = await saveOnce(treatment);
      if (settings.PRODUCTION === 'true') tracker('add_treatment_successful', {}, {});
      await remind(ids);
      setSaved(true);
      if (navigation.isFocused()) navigation.navigate('MyTreatments');
      // A user who went back sees the form of the same medicine, and without the alert might save it again.
      else showAlert('Saluvia', 'Seu tratamento foi salvo.');
    } catch (cause) {
      reportError('Erro salvar tratamento', cause);
      showAlert(
        'Saluvia',
        cause instanceof Unanswered
          ? `Não recebemos a confirmação do seu tratamento. Verifique sua conexão e ${
              navigation.isFocused()
                ? 'toque em "Salvar" de novo: ele não será salvo duas vezes.'
                : 'veja na lista de tratamentos se ele foi salvo.'
            }`
          : 'Não foi possível salvar seu tratamento, por favor tente novamente mais tarde',
      );
    }
  };

  const addMedicine = async () => {
    await setItem('@Saluvia: current_treatment', JSON.stringify(treatment));
    if (navigation.isFocused()) navigation.push('SearchTreatment', { newTreatment: true });
  };

  return { isSaving: isSaving || isSaved, save: () => runAlone('treatments', save), addMedicine };
}
