import { useCallback } from 'react';
import { store, useAppDispatch, useAppSelector } from '../../store';
import { Creators, type PrescriptionDraft, type Purchase } from '../../store/prescriptionDrafts';

const nothing: PrescriptionDraft = { list: [], removed: [] };

/** The files attached to a purchase. A long-running send gets the latest ones from `readDraft` and `changeDraft`. */
export function usePrescriptionDraft(purchase: Purchase) {
  const dispatch = useAppDispatch();
  const { list } = useAppSelector(state => state.prescriptionDrafts[purchase]) ?? nothing;
  const readDraft = useCallback(() => store.getState().prescriptionDrafts[purchase] ?? nothing, [purchase]);
  const changeDraft = useCallback(
    (change: (now: PrescriptionDraft) => PrescriptionDraft) =>
      dispatch(Creators.changeDraft(purchase, change(readDraft()))),
    [dispatch, purchase, readDraft],
  );
  return { list, changeDraft, readDraft };
}
