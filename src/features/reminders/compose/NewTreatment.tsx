/*
 * Asks how one medicine is taken and hands the answers on for review. All answers are in the one
 * form object of `useNewTreatment`; each field shows its part and sends back only what changed,
 * through `change`. The rules in `dosingRules` work out the dose times, the error for the time and
 * whether the form can be confirmed, anew at each render, so none of these is stored. Confirming
 * opens the review with the medicine added to the treatment being composed, or with a new
 * treatment.
 */
import { StyleSheet } from 'react-native';
import { ComponentFooter } from '../../../components/buttons/ComponentFooter';
import { SelectField } from '../../../components/inputs/SelectField';
import { TextField } from '../../../components/inputs/TextField';
import { PageScroll } from '../../../components/pages/PageScroll';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { shortTimes, weekdays } from '../medicineTexts';
import { YesOrNo } from './Choose';
import { Day } from './Day';
import { type DosingForm, doseTimes, intervals, isComplete, isInvalidTime } from './dosingRules';
import { useNewTreatment } from './useNewTreatment';

/** The form for how one medicine is taken. */
export function NewTreatment({ navigation, route }: ScreenProps<'NewTreatment'>) {
  // Without parameters the form still works, but its heading is empty and the schedule gets an
  // empty medicine name.
  const medicine = route.params ?? {};
  // `treatment` is undefined until it has been read and null if none is being composed. A name in
  // it replaces the question about a treatment, because the medicine then joins that one.
  const { form, change, treatment, confirm } = useNewTreatment(medicine, navigation);
  // The number of days is asked for only at `isContinuous === false`, so it stays hidden before
  // the answer. Its field drops all but digits: "3 dias" becomes "3". Switching to continuous use
  // hides the field but keeps the text, which `toSchedule` then ignores. `confirm` doesn't check
  // the answers itself; the disabled button is what holds back an incomplete form.
  return (
    <View flex={1} bg={appTheme.white}>
      <PageScroll enableContainer backgroundPage={baseStyles.bgWhite}>
        <Text big bold accessibilityRole="header">
          {medicine.nm}
        </Text>
        {!!medicine.dosage && <Text mt="5px">{medicine.dosage}</Text>}
        {!!medicine.forma && <Text>{medicine.forma}</Text>}

        {treatment?.treatment_name ? (
          <Text mt={20}>Este medicamento faz parte de {treatment.treatment_name}</Text>
        ) : (
          <YesOrNo
            question="O medicamento faz parte de um tratamento?"
            value={form.hasTreatment}
            onAnswer={hasTreatment => change({ hasTreatment })}
          />
        )}
        {form.hasTreatment && !treatment?.treatment_name && (
          <View mt={20}>
            <TextField
              label="Para te ajudar, dê um nome ao tratamento"
              placeholder="Ex: Tratamento para amidalite"
              value={form.treatmentName}
              onChangeText={treatmentName => change({ treatmentName })}
            />
          </View>
        )}

        <Text bold subtitle accessibilityRole="header" style={styles.heading}>
          Sobre o medicamento
        </Text>
        <YesOrNo
          question="É de uso contínuo?"
          value={form.isContinuous}
          onAnswer={isContinuous => change({ isContinuous })}
        />
        {form.isContinuous === false && (
          <View mt={20}>
            <TextField
              label="Quantos dias você deve tomar o medicamento?"
              placeholder="Dias"
              keyboardType="number-pad"
              maxLength={3}
              value={form.numberDays}
              onChangeText={text => change({ numberDays: text.replace(/\D/g, '') })}
            />
          </View>
        )}
        <Text bold mt={20} mb={10}>
          Que dias você deve tomar?
        </Text>
        <Weekdays days={form.days} onChange={days => change({ days })} />
        <Dosing form={form} change={change} />
        <View mt={20}>
          <TextField
            label="Observações"
            placeholder="Ex: Tomar sempre com o estômago cheio"
            multiline
            value={form.notes}
            onChangeText={notes => change({ notes })}
          />
        </View>
        {/* Scrolls with the form: on small phones a fixed button would look like the end of the questions. */}
        <ComponentFooter
          label="Confirmar"
          disabled={!isComplete(form)}
          onPress={confirm}
          styles={styles.footer}
        />
      </PageScroll>
    </View>
  );
}

/**
 * The position in the list is the weekday, Sunday first, and `toSchedule` reads the flags by
 * position, so order and length must stay as they are. A press builds a new list in which `1 -
 * day` flips one flag: with all days chosen, pressing the second gives [1, 0, 1, 1, 1, 1, 1].
 */
const Weekdays = ({ days, onChange }: { days: number[]; onChange: (days: number[]) => void }) => (
  <View row justifyContent="space-between" style={styles.week}>
    {weekdays.map((name, place) => (
      <Day
        key={name}
        name={name}
        label={name[0].toUpperCase()}
        selected={days[place] === 1}
        onPress={() => onChange(days.map((day, index) => (index === place ? 1 - day : day)))}
      />
    ))}
  </View>
);

/**
 * `change` merges the given fields into the newest form, so a caller passes only its own field and
 * leaves the others alone.
 */
type DosingProps = { form: DosingForm; change: (fields: Partial<DosingForm>) => void };

/**
 * Shows the resulting times as soon as interval and first hour allow it. The list covers the whole
 * day in order and may begin before the hour that was typed: 08:30 with 8 hours gives doses at
 * 00:30, 08:30 and 16:30. The error and the times share a live region, so that screen readers
 * announce them as the user types.
 */
function Dosing({ form, change }: DosingProps) {
  // Empty also while the interval is not chosen or the hour is half typed. `isInvalidTime` tells
  // these cases from a wrong hour, so the user sees no error too early.
  const times = doseTimes(form);
  return (
    <>
      <Text bold mt={20}>
        Informe o intervalo de horas
      </Text>
      <SelectField
        label="Intervalo de horas"
        selected={form.interval}
        selectedText={intervals.find(({ value }) => value === form.interval)?.name}
        list={intervals}
        onSelect={({ value }) => change({ interval: value })}
        icon="keyboard-arrow-down"
      />
      <View mt={20}>
        <TextField
          label="Qual o horário da primeira dosagem do dia?"
          placeholder="00:00"
          mask="time"
          value={form.firstHour}
          onChangeText={firstHour => change({ firstHour })}
          aria-invalid={isInvalidTime(form)}
        />
      </View>
      <View accessibilityLiveRegion="polite">
        {isInvalidTime(form) && <Text color={appTheme.cinnabar}>Horário inválido</Text>}
        {times.length > 0 && (
          <>
            <Text bold mt={20}>
              Seu horário para tomar medicamento
            </Text>
            <Text mt="5px">{shortTimes(times)}</Text>
          </>
        )}
      </View>
    </>
  );
}

/**
 * The limit on `week` keeps the days from drifting apart on a wide screen, as the row spreads them
 * over its full width.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 30, paddingBottom: 8, borderBottomWidth: 1, borderColor: appTheme.gray },
  week: { maxWidth: 400 },
  /** Makes the button as wide as one that is fixed at the foot of a screen. */
  footer: { marginHorizontal: -15 },
});
