import { useCallback, useState } from 'react';
import { getItem } from '../../platform/keyValueStore';
import { store, useAppDispatch, useAppSelector } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as EvaluationActions } from '../../store/evaluation';
import type { HomeConfig } from '../../types/home';
import { isOn } from '../../utils/amounts';
import { chooseDialog, type DueDialog, dialogsOf } from './dialogRules';

/** How many times the home is built before the user is asked (again) to rate the application. */
const BUILDS_BETWEEN_RATINGS = 5;

export function useHomeDialogs() {
  const dispatch = useAppDispatch();
  const config = useAppSelector(state => state.app.homeInfo.config);
  const isQuiet = useAppSelector(state => state.app.postActivation);
  const [due, setDue] = useState<DueDialog[]>([]);

  const countBuild = useCallback(async () => {
    if (await getItem('evaluateOnStore')) return;
    if (store.getState().evaluation.counter < BUILDS_BETWEEN_RATINGS) {
      dispatch(EvaluationActions.addCounter());
      return;
    }
    setDue(now => [...now, 'rating']);
    dispatch(EvaluationActions.resetCounter());
  }, [dispatch]);

  /** Adds the dialogs that a new main menu asks for. */
  const announce = useCallback(
    (asked: HomeConfig) => {
      setDue(now => [...now.filter(name => name === 'rating'), ...dialogsOf(asked)]);
      // This dialog is shown by the cart's screen, not by the home.
      if (isOn(asked.st_whatsapp)) dispatch(AppActions.setOpenWppModal(true));
      countBuild().catch(() => undefined);
    },
    [dispatch, countBuild],
  );

  const close = useCallback((dialog: DueDialog) => setDue(now => now.filter(name => name !== dialog)), []);

  return { dialog: chooseDialog(config, isQuiet, due), announce, close };
}
