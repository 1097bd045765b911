/*
 * Puts the heading "Receita(s)" above the attachment buttons and derives the full-screen images
 * from the same list of files. The list stays with the caller, which receives additions and
 * deletions through the two callbacks.
 */
import { useMemo } from 'react';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { PrescriptionFile } from '../../../types/cart';
import type { Numeric } from '../../../types/values';
import { viewImagesOf } from './MedicineImages';
import { PrescriptionsButtons } from './PrescriptionsButtons';

type Props = {
  prescriptions: PrescriptionFile[];
  /** Appends picked files to the owner's list. */
  addPrescriptions: (files: PrescriptionFile[]) => void;
  addPrescriptionToDelete: (file: PrescriptionFile) => void;
  /**
   * Unlike in `PrescriptionCard`, there is no default: if omitted, only the heading appears.
   */
  isEditable?: boolean;
  isCompounded?: boolean;
  subsidyValue?: Numeric | null;
};

/** The block in which a person attaches the prescriptions of a purchase. */
export function PrescriptionSender({ isEditable, ...attachments }: Props) {
  // Recomputed only for a new array, so the owner must replace the list instead of changing it in
  // place.
  const viewImages = useMemo(() => viewImagesOf(attachments.prescriptions), [attachments.prescriptions]);
  return (
    <View gap={15} py={20}>
      <Text bold middle color={appTheme.grey60} px={20} accessibilityRole="header">
        Receita(s)
      </Text>
      {isEditable && <PrescriptionsButtons {...attachments} viewImages={viewImages} />}
    </View>
  );
}
