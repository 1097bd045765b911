/*
 * Draws an order's progress as numbered circles joined by bars, five for a locker order and four
 * for a delivery. The step comes from stepRules and is kept in state, because some statuses have
 * no step of their own and must leave the bar where it was. The colour of the active circle
 * follows the status, and that of the passed ones the first entry of the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { OrderStatusStep } from '../../../types/orders';
import { colorOf, lastStepOf, stepCount, stepOf } from './stepRules';

type Props = {
  statuses: OrderStatusStep[];
  /** 0 while the order is being registered. */
  activeStatus: number;
  /**
   * Screen readers hear the name as part of the progress label even if showName is false.
   */
  statusName: string;
  statusColor?: string;
  locker?: boolean;
  showName?: boolean;
};

/** How far an order has come. */
export function ProgressBar({
  statuses,
  activeStatus,
  statusName,
  statusColor,
  locker = false,
  showName = true,
}: Props) {
  // A bar that is first shown at a status without a step has no previous one to keep, so it starts
  // at the furthest step in the list, or at 1.
  const [step, setStep] = useState(() => stepOf(activeStatus, locker) ?? lastStepOf(statuses, locker));
  useEffect(() => {
    // The updater reads the current step, so the effect needn't depend on it. For example, going
    // from 18 to a status without a step stays at 3.
    setStep(now => stepOf(activeStatus, locker) ?? now);
  }, [activeStatus, locker]);
  const count = stepCount(locker);
  const passedColor = statuses[0]?.st_color ?? appTheme.green;
  return (
    <View alignItems="center">
      <View
        row
        alignItems="center"
        mt="20px"
        mb="10px"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={`Etapa ${step} de ${count}: ${statusName}`}
        aria-valuemin={1}
        aria-valuemax={count}
        aria-valuenow={step}
      >
        {Array.from({ length: count }, (_, index) => index + 1).map(place => (
          <View key={place} row alignItems="center">
            {place > 1 && (
              <View
                style={[styles.bar, { backgroundColor: place <= step ? passedColor : appTheme.disabled }]}
              />
            )}
            <View
              style={[
                styles.circle,
                {
                  backgroundColor:
                    place < step
                      ? passedColor
                      : place === step
                        ? colorOf(activeStatus, locker, statusColor)
                        : appTheme.disabled,
                },
              ]}
            >
              <Text color={appTheme.white}>{place < step ? '✓' : place}</Text>
            </View>
          </View>
        ))}
      </View>
      {showName && (
        <Text bold center color={appTheme.gray44} mx="20px">
          {statusName}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: 20, height: 3 },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
