/*
 * Shows one professional with the free hours of all their days, and leads from a chosen hour to
 * the checkout. The choice itself lives in the parent: a press goes up through `onPressHour` and
 * returns as `schedule`. The button compares that choice with the days on this page before it
 * opens the checkout, which is drawn inside this modal. When the hours are reloaded, new
 * `professionalDays` arrive and the comparison is made again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { tracker } from '../../../services/tracking';
import type {
  ConsultationSlot,
  Professional,
  ProfessionalDay,
  ProfessionalEvaluation,
} from '../../../types/bookings';
import type { InstallmentRate } from '../../../types/store';
import { AppointmentCheckout } from '../checkout/AppointmentCheckout';
import { HourGrid } from '../parts/HourGrid';
import { isChosen } from './isChosen';
import { ProfessionalPhoto, registration, SessionDetails } from './SessionDetails';

/**
 * The parent keeps this page mounted while it's hidden, and may give the same page another
 * professional, so nothing here may count on a fresh mount.
 */
type Props = {
  visible: boolean;
  onRequestClose: () => void;
  professional: Professional;
  /** The days of this professional only. */
  professionalDays: ProfessionalDay[];
  /** The chosen hour, which may be another professional's. */
  schedule?: ConsultationSlot;
  /**
   * `owner` comes from the day that holds the slot; its id is stored with the choice and later
   * tells whose hour it is.
   */
  onPressHour: (slot: ConsultationSlot, owner: Professional) => void;
  /**
   * Passed on to the checkout. It replaces the days here if the same record is still open when the
   * answer comes.
   */
  reloadHours: () => void;
  /**
   * The rates that came with the opened record, used by the checkout only.
   */
  installments: InstallmentRate[];
  professionalEvaluation?: ProfessionalEvaluation;
};

/** The details of a professional, and all their free hours to choose from. */
export function ProfessionalModal({
  visible,
  onRequestClose,
  professional,
  professionalDays,
  schedule,
  onPressHour,
  reloadHours,
  installments,
  professionalEvaluation,
}: Props) {
  // Belongs to the page, not to the chosen hour: choosing another hour doesn't open or close the
  // checkout.
  const [isCheckingOut, setCheckingOut] = useState(false);
  // The chosen hour may be taken by now, or belong to another professional.
  const isOffered = professionalDays.some(({ data }) =>
    data.some(owner => owner.availables_time.some(slot => isChosen(slot, professional, schedule))),
  );
  // A choice alone isn't enough. With 09:00 chosen at professional 7 and the page of professional
  // 8 open, `schedule` is set but no slot here matches, so the alert shows and neither the
  // checkout nor the tracking event follows.
  const onPresConfirm = () => {
    if (!isOffered) return showAlert('Saluvia', 'Escolha um Horário');
    setCheckingOut(true);
    tracker('add_consultation');
  };
  // The checkout is mounted as soon as any hour is chosen, since it needs one, but stays hidden
  // until the button has accepted that hour. Being inside this modal, it can open above the page.
  return (
    <SafeAreaModal
      visible={visible}
      animationType="slide"
      accessibilityLabel={professional.name}
      onRequestClose={onRequestClose}
    >
      <AppHeader back modal leftFunc={onRequestClose} />
      <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={styles.page}>
        <ProfessionalPhoto professional={professional} size={100} />
        <Text bold middle center accessibilityRole="header">
          {professional.name}
        </Text>
        <Text center color={appTheme.dimGray}>
          CRP {registration(professional)}
        </Text>
        <Evaluation {...professionalEvaluation} />
        {!!professional.city && (
          <Text color={appTheme.electricBlue} style={styles.city}>
            {[professional.city, professional.state].filter(Boolean).join(', ')}
          </Text>
        )}
        <SessionDetails professional={professional} center />
        <View alignSelf="stretch" gap={10} mt="10px">
          <View>
            <Text bold accessibilityRole="header">
              Horários disponíveis
            </Text>
            <Text mediumTiny>Horário de Brasília</Text>
          </View>
          {professionalDays.map(({ description_day, data }) =>
            data.map(owner => (
              <View key={description_day} gap={10}>
                <Text>{description_day}</Text>
                <HourGrid
                  label={[description_day, professional.name].filter(Boolean).join(', ')}
                  slots={owner.availables_time}
                  isChosen={slot => isChosen(slot, owner, schedule)}
                  onPress={slot => onPressHour(slot, owner)}
                />
              </View>
            )),
          )}
        </View>
      </ScrollView>
      <View px="20px" pb="20px" bg={appTheme.white}>
        <GradientButton text="Agendar consulta" onPress={onPresConfirm} />
      </View>
      {schedule && (
        <AppointmentCheckout
          visible={isCheckingOut}
          onRequestClose={() => setCheckingOut(false)}
          reloadHours={reloadHours}
          professional={professional}
          schedule={schedule}
          installments={installments}
        />
      )}
    </SafeAreaModal>
  );
}

/** The professional's rating; empty if there is none yet. */
function Evaluation({ rating, nu_evaluations }: ProfessionalEvaluation) {
  // Written as "not above zero" so that a missing rating is caught too: it becomes NaN, and every
  // comparison with NaN is false. Past this line, a star is full only if the rating reaches it:
  // 4.5 fills four and leaves the fifth empty, as 5 <= 4.5 is false.
  if (!(Number(rating) > 0)) return null;
  return (
    <View row alignItems="center" gap={2} accessible accessibilityLabel={`Nota ${rating} de 5`}>
      {[1, 2, 3, 4, 5].map(star => (
        <Icon
          key={star}
          family="MaterialIcons"
          name={star <= Number(rating) ? 'star' : 'star-border'}
          size={24}
          color={appTheme.quaternary}
        />
      ))}
      <Text>
        {rating} ({nu_evaluations ?? 0})
      </Text>
    </View>
  );
}

/**
 * The page centres its children, so the block of hours stretches itself to get the full width.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 10, padding: 20 },
  city: {
    borderWidth: 1,
    borderRadius: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderColor: appTheme.electricBlue,
  },
});
