/*
 * Draws one booking, with its texts on one side and its possible actions on the other. The flags
 * of the booking alone decide which buttons appear, and presses are passed to the caller without
 * an argument, so the caller has to bind the booking. The card keeps no state, so a cancelled
 * booking disappears only when the list changes.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import { isOn } from '../../../utils/amounts';
import { timeLine } from './timeLine';

/**
 * `kind` is needed only for the wording of the time.
 */
type Props = { kind: OfferKind; booking: BookedItem; onSeeResult: () => void; onCancel: () => void };

export function BookedCard({ kind, booking, onSeeResult, onCancel }: Props) {
  // With large letters the buttons move below the texts.
  const { fontScale } = useWindowDimensions();
  // The columns wrap by their bases: at font scale 1 they need 135 + 125, plus the gap of 15 and
  // 40 of padding, so 315 in width. At 1.5 it is 445, and the buttons drop below on a narrower
  // screen. A finished result takes precedence over the notice that it is in progress; with
  // neither flag there is no result button. Cancelling depends on its own flag and can appear
  // beside either.
  return (
    <View row flexWrap="wrap" style={styles.card}>
      <View flexGrow={1} flexShrink={1} flexBasis={135 * fontScale} gap={5}>
        <Text bold size={15}>
          {booking.name}
        </Text>
        <Text size={13} color={appTheme.grey60}>
          {booking.lab_name}
        </Text>
        <Text bold size={13}>
          {booking.description_day}
        </Text>
        <Text bold size={13}>
          {timeLine(kind, booking.time_f)}
        </Text>
      </View>
      <View flexGrow={0.8} flexBasis={125 * fontScale} gap={25} justifyContent="center">
        {isOn(booking.st_result) ? (
          <ComponentButtonOutline
            blue
            label="Visualizar resultado"
            onPress={onSeeResult}
            style={styles.button}
          />
        ) : (
          isOn(booking.st_closed) && (
            <ComponentButtonOutline green disabled label="Resultado em andamento" style={styles.button} />
          )
        )}
        {isOn(booking.st_cancel) && (
          <ComponentButtonOutline red label="Cancelar agendamento" onPress={onCancel} style={styles.button} />
        )}
      </View>
    </View>
  );
}

/**
 * The buttons neither grow nor shrink, so a label that wraps makes its button taller, and 44 is
 * the least height for a finger.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 15,
    paddingHorizontal: 20,
    paddingVertical: 25,
    gap: 15,
    borderBottomWidth: 1,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  button: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    minHeight: 44,
    padding: 7,
    borderRadius: 5,
    borderWidth: 1,
  },
});
