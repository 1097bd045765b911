/*
 * Offers a monthly repetition of the order and keeps the answers in the cart slice. The questions
 * unfold in order: the switch reveals the period, a period reveals the day, and a day reveals the
 * dates of the first two purchases. `DateSelector` proposes a day when it mounts, so picking a
 * period can bring up the dates at once. If the card is hidden, the stored answers are cleared.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { SwitchRow } from '../../components/inputs/SwitchRow';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { FeatureNewsSheet } from '../home/shared/FeatureNewsSheet';
import { DateSelector } from './DateSelector';
import { FormPicker } from './FormPicker';
import { nextPurchase } from './schedule';
import { CardView, TitleBig } from './shared/cartStyles';

/**
 * Day first, as in 31/12/2025.
 */
const written = (date: Date) => dayjs(date).format('DD/MM/YYYY');

type Props = {
  /**
   * False both hides the card and resets the schedule in the store.
   */
  isVisible: boolean;
  /** False while another window is open or about to open. */
  mayExplain: boolean;
};

/** Lets the buyer repeat the order every month, which only a saved card can pay for. */
export function ScheduledPurchaseCard({ isVisible, mayExplain }: Props) {
  const dispatch = useAppDispatch();
  const { isScheduled, scheduledPeriod, scheduledDay } = useAppSelector(state => state.cart);
  // Taken once on mount, so that both dates count from the same day on each render, even past
  // midnight.
  const [today] = useState(() => new Date());
  // Set by the "Como funciona" link and taken back when the explanation closes, so that a further
  // press is again a change from false to true.
  const [asksForHelp, setAsksForHelp] = useState(false);

  // Hiding alone would leave the schedule in the store, and the order would still count as
  // repeated after a switch to another payment. The effect also runs on mount, so a schedule from
  // earlier is dropped if the card starts hidden.
  useEffect(() => {
    if (isVisible) return;
    dispatch(CartActions.setScheduledPurchase(false));
    dispatch(CartActions.setScheduledPurchasePeriod(null));
    dispatch(CartActions.setScheduledPurchaseDay(null));
  }, [isVisible, dispatch]);

  // Comes after the effect, which has to run precisely when nothing is drawn.
  if (!isVisible) return null;
  return (
    <View>
      <TitleBig accessibilityRole="header">Compra Programada</TitleBig>
      <Text
        mx="20px"
        mb="10px"
        color={appTheme.electricBlue}
        style={{ textDecorationLine: 'underline' }}
        onPress={() => setAsksForHelp(true)}
      >
        Como funciona a compra programada?
      </Text>
      <CardView style={{ marginHorizontal: 20 }}>
        <SwitchRow
          label="Você gostaria de repetir essa compra?"
          value={isScheduled}
          onValueChange={value => dispatch(CartActions.setScheduledPurchase(value))}
        />
        {isScheduled && (
          <>
            <FormPicker
              selected={scheduledPeriod}
              selectItem={months => dispatch(CartActions.setScheduledPurchasePeriod(months))}
            />
            {scheduledPeriod !== null && (
              <DateSelector
                selected={scheduledDay}
                setSelected={day => dispatch(CartActions.setScheduledPurchaseDay(day))}
              />
            )}
            {scheduledDay !== null && (
              <View mt="15px">
                <Text>{`Primeira compra: ${written(today)} (Hoje)`}</Text>
                <Text>{`Próxima compra: ${written(nextPurchase(today, Number(scheduledDay)))}`}</Text>
              </View>
            )}
          </>
        )}
      </CardView>
      {mayExplain && (
        <FeatureNewsSheet
          openUrl="userv2/messages-modal?id=4"
          openAgain={asksForHelp}
          onClose={() => setAsksForHelp(false)}
        />
      )}
    </View>
  );
}
