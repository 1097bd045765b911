/*
 * Keeps the view state for a list of attached files and steers a pager through a ref. Two effects
 * move that pager: one goes to the end of the list after a delay whenever the number of files
 * changes, the other goes at once to the first rejected file. Opening a PDF sets its address and a
 * flag together, and deleting a file asks for confirmation first.
 */
import { useEffect, useRef, useState } from 'react';
import type { PagerHandle } from '../../../components/lists/Pager';
import { showAlert } from '../../../platform/alert';
import { fileSize } from '../../../platform/files';
import type { PrescriptionFile } from '../../../types/cart';
import { addressOf, isRejected } from './fileRules';

const MS_TO_LAST = 500;

type Options = {
  prescriptions: PrescriptionFile[];
  addPrescriptionToDelete: (file: PrescriptionFile) => void;
};

/** The state of a list of attached files: the shown slide, and the photo or PDF that is open. */
export function usePrescriptionCarousel({ prescriptions, addPrescriptionToDelete }: Options) {
  const carousel = useRef<PagerHandle>(null);
  const [activeSlide, setActiveSlide] = useState(0);
  const [isImageVisible, setIsImageVisible] = useState(false);
  const [openPDF, setOpenPDF] = useState(false);
  const [pdfSelected, setPdfSelected] = useState<string>();

  // Is -1 for an empty list. As the effect depends on this number alone, replacing one file by
  // another doesn't move the pager.
  const last = prescriptions.length - 1;
  useEffect(() => {
    if (last < 0) return;
    const timer = setTimeout(() => carousel.current?.show(last), MS_TO_LAST);
    // Drops a pending move when the count changes again within the delay or the component goes
    // away.
    return () => clearTimeout(timer);
  }, [last]);

  const rejected = prescriptions.findIndex(isRejected);
  useEffect(() => {
    if (rejected >= 0) carousel.current?.show(rejected);
  }, [rejected]);

  const showPdf = (address: string) => {
    setPdfSelected(address);
    setOpenPDF(true);
  };

  // The slide is limited to the list: if slide 2 was shown and a deletion leaves 2 files, `last`
  // is 1 and so is the result. An empty list gives 0.
  return {
    carousel,
    activeSlide: Math.min(activeSlide, Math.max(last, 0)),
    setActiveSlide,
    isImageVisible,
    setIsImageVisible,
    openPDF,
    setOpenPDF,
    pdfSelected,
    showAlert: (file: PrescriptionFile) =>
      showAlert(
        'Saluvia',
        'Tem certeza de que deseja apagar essa receita?',
        [
          { text: 'Cancelar', style: 'cancel' },
          { text: 'Apagar', onPress: () => addPrescriptionToDelete(file) },
        ],
        { cancelable: true },
      ),
    /** Opens a PDF by its URL, because reading the content of a large one would block the phone for many seconds. */
    getBase64: async (file: PrescriptionFile) => {
      const address = addressOf(file);
      // A web address is taken as it is, a local one must have a size above 0. A failed size check
      // counts as 0, so nothing opens and no error is thrown.
      const isThere = /^https?:/i.test(address) || (await fileSize(address).catch(() => 0)) > 0;
      if (isThere) showPdf(address);
    },
  };
}
