/*
 * Draws a titled block with the files of one kind and, if `add` is given, the buttons to attach
 * more. The files belong to the caller: this component holds no state and passes additions and
 * removals back through `add` and `remove`.
 */
import type { ReactNode } from 'react';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { PrescriptionFile } from '../../../types/cart';
import { MedicineImages, viewImagesOf } from '../../prescriptions/shared/MedicineImages';
import { PrescriptionsButtons } from '../../prescriptions/shared/PrescriptionsButtons';

type Props = {
  title: string;
  files: PrescriptionFile[];
  /**
   * Reached from the thumbnails as well as from the buttons, so a file can be removed even where
   * `add` is missing.
   */
  remove: (file: PrescriptionFile) => void;
  /** Without it nothing can be attached. */
  add?: (files: PrescriptionFile[]) => void;
  /**
   * Passed on to the buttons only; false unless the caller sets it.
   */
  isPrescription?: boolean;
  /** Shown while there is no file. */
  error?: string;
  /** Shown above the buttons that attach files. */
  children?: ReactNode;
};

/** The attached files of one kind, with the buttons to attach more. */
export function AttachmentSection({
  title,
  files,
  remove,
  add,
  isPrescription = false,
  error,
  children,
}: Props) {
  // Worked out once, then shared by the thumbnails and the buttons. The error further down depends
  // on `files` too, so it disappears as soon as one is attached, without the caller clearing it.
  const viewImages = viewImagesOf(files);
  return (
    <View gap={15} py="15px" bg={appTheme.white}>
      <View row gap={15} px={20}>
        <Text bold flex={1} accessibilityRole="header">
          {title}
        </Text>
        {files.length > 0 && (
          <View flex={1}>
            <MedicineImages
              isRefund
              prescriptions={files}
              viewImages={viewImages}
              addPrescriptionToDelete={remove}
            />
          </View>
        )}
      </View>
      {add && (
        <>
          {children}
          <PrescriptionsButtons
            prescriptions={files}
            viewImages={viewImages}
            addPrescriptions={add}
            addPrescriptionToDelete={remove}
            isPrescription={isPrescription}
            showAll
            showAlert={false}
          />
          {!!error && !files.length && (
            <Text bold center color={appTheme.redOrange} accessibilityLiveRegion="polite">
              {error}
            </Text>
          )}
        </>
      )}
    </View>
  );
}
