import type { PrescriptionDraft } from '../../store/prescriptionDrafts';
import type { PrescriptionFile } from '../../types/cart';
import { isRejected } from './shared/fileRules';

/** Adds the files of one pick. Together they replace the first rejected file, however many they are. */
export const addFiles = ({ list, removed }: PrescriptionDraft, files: PrescriptionFile[]) => {
  const replaced = list.filter(isRejected).slice(0, 1);
  return {
    list: [...list.filter(file => !replaced.includes(file)), ...files],
    removed: [...removed, ...replaced],
  };
};

/**
 * Merges the order's files, after they were loaded again, with the user's list: files that were added or removed, but
 * not sent yet, stay added or removed.
 */
export const mergeOrderFiles = (
  onOrder: PrescriptionFile[],
  list: PrescriptionFile[],
  removed: PrescriptionFile[],
) => [
  ...onOrder.filter(({ id }) => !removed.some(file => file.id === id)),
  ...list.filter(({ from_api, urlS3 }) => !from_api && !onOrder.some(({ id }) => id === urlS3)),
];
