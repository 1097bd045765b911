import type { PrescriptionDraft } from '../../store/prescriptionDrafts';
import type { PrescriptionFile } from '../../types/cart';
import { isRejected } from './shared/fileRules';

/** Each pick, however many files it brings, replaces the first rejected one. */
export const addFiles = ({ list, removed }: PrescriptionDraft, files: PrescriptionFile[]) => {
  const replaced = list.filter(isRejected).slice(0, 1);
  return {
    list: [...list.filter(file => !replaced.includes(file)), ...files],
    removed: [...removed, ...replaced],
  };
};

/**
 * The list once the order's own files have been loaded again: what was picked and not sent stays, and so does every
 * removal that wasn't sent.
 */
export const mergeOrderFiles = (
  onOrder: PrescriptionFile[],
  list: PrescriptionFile[],
  removed: PrescriptionFile[],
) => [
  ...onOrder.filter(({ id }) => !removed.some(file => file.id === id)),
  ...list.filter(({ from_api, urlS3 }) => !from_api && !onOrder.some(({ id }) => id === urlS3)),
];
