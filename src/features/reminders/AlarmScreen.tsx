/*
 * Plays the alarm sound while asking the user to take the medicine, and ends the alarm at the
 * press of the button. The sound is started and stopped through the platform's launcher, whereas
 * the alarm's id is in the store, so stopping has to deal with both.
 */
import { useEffect } from 'react';
import { PresentationScreen } from '../../components/dialogs/PresentationScreen';
import { ClockIllustration } from '../../components/illustrations/ClockIllustration';
import { appTheme } from '../../components/theme';
import { ScrollView } from '../../components/uiKit';
import { playAlarmSound, stopAlarmSound } from '../../platform/alarmLauncher';
import { closeApp } from '../../platform/closeApp';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as AppActions } from '../../store/app';

/** Rings until the user stops it. It doesn't name the medicine, because others may see the phone. */
export function AlarmScreen() {
  const dispatch = useAppDispatch();
  const appOpened = useAppSelector(state => state.app.appOpened);

  // The empty dependency list starts the sound once; a new render, for instance when `appOpened`
  // changes, doesn't start it again.
  useEffect(() => {
    playAlarmSound();
  }, []);

  const stop = () => {
    stopAlarmSound();
    dispatch(AppActions.setAlarmId(false));
    // Comes last, so that the sound is stopped and the id cleared before the app goes away. With
    // `appOpened` set, the app stays open.
    if (!appOpened) closeApp();
  };

  return (
    <ScrollView bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
      <PresentationScreen
        isSvg
        Image={ClockIllustration}
        title="Alarme"
        description="Hora de tomar seu medicamento!"
        textProps={{ center: true }}
        label="Parar"
        onPress={stop}
      />
    </ScrollView>
  );
}
