/*
 * Draws one row of the consultations list: the professional above, their hours in a strip that
 * scrolls sideways below. It keeps no state; both kinds of press go to the owner of the list, and
 * the chosen hour comes back as `schedule`. Each chip is compared by professional and time, so
 * 09:00 chosen with one professional doesn't mark the 09:00 of another.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ArrowButton, ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ConsultationSlot, Professional } from '../../../types/bookings';
import { HourChip } from '../parts/HourChip';
import { isChosen } from './isChosen';
import { ProfessionalPhoto, registration, SessionDetails } from './SessionDetails';

type Props = {
  professional: Professional;
  /**
   * Only read out, as part of the label of the hours; an empty one is left out together with its
   * comma.
   */
  day: string;
  /** The chosen hour, which may be another professional's. */
  schedule?: ConsultationSlot;
  /**
   * Comes without an hour, so an earlier choice stays as it is.
   */
  onPress: (professional: Professional) => void;
  /**
   * Gets the professional too, because a slot is matched to its owner only once it's chosen.
   */
  onPressHour: (professional: Professional, slot: ConsultationSlot) => void;
};

/** A professional and the hours of one day. */
export const ProfessionalItem = ({ professional, day, schedule, onPress, onPressHour }: Props) => (
  <View py="15px" gap={15}>
    <TouchableOpacity row alignItems="center" gap={12} px="20px" onPress={() => onPress(professional)}>
      <ProfessionalPhoto professional={professional} size={60} />
      <View flex={1} gap={4}>
        <Text bold>{professional.name}</Text>
        <Text color={appTheme.dimGray}>{registration(professional)}</Text>
        <SessionDetails professional={professional} />
      </View>
      <ArrowButton size={16} />
    </TouchableOpacity>
    <ScrollView
      horizontal
      accessibilityRole="radiogroup"
      accessibilityLabel={[day, professional.name].filter(Boolean).join(', ')}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.hours}
    >
      {professional.availables_time.map((slot, place) => (
        <HourChip
          // biome-ignore lint/suspicious/noArrayIndexKey: the service may name an hour twice
          key={place}
          hour={slot.time_f}
          isChosen={isChosen(slot, professional, schedule)}
          onPress={() => onPressHour(professional, slot)}
        />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({ hours: { gap: 10, paddingHorizontal: 20 } });
