/*
 * Lets a user attach PDFs or a photo, and works out from the cart's delivery types and the given
 * options whether photos are offered. Both ways end in `addPrescriptions`, but a photo goes
 * through a quality check first, and a bad one opens a dialog instead. A separate pair of states
 * holds the sample prescription on display.
 */
import { useState } from 'react';
import { photoAsBase64 } from '../../../platform/pickFiles';
import { checkImageQuality } from '../../../services/photoQuality';
import { inSession } from '../../../services/session';
import { useAppSelector } from '../../../store';
import type { PrescriptionFile } from '../../../types/cart';
import type { Numeric } from '../../../types/values';
import { isOn } from '../../../utils/amounts';
import { settings } from '../../../utils/settings';
import { getFile, getImage } from './pickers';

/** Width in pixels of the photo sent to the quality check: enough to tell whether the text is readable. */
const CHECKED_WIDTH = 900;

const models = {
  digital: { type: 'pdf', title: 'Modelo de receita digital', uri: settings.DIGITAL_PRESCRIPTION_MODEL_URL },
  physical: { type: 'pdf', title: 'Modelo de receita física', uri: settings.PHYSICAL_PRESCRIPTION_MODEL_URL },
};

type Options = {
  addPrescriptions: (files: PrescriptionFile[]) => void;
  isCompounded?: boolean;
  showAll?: boolean;
  subsidyValue?: Numeric | null;
};

/** Picks prescription files, and tells whether the purchase accepts photos. */
export function usePrescriptionPicker({ addPrescriptions, isCompounded, showAll, subsidyValue }: Options) {
  const deliveryType = useAppSelector(state => state.cart.deliveryType);
  const compoundedDeliveryType = useAppSelector(state => state.cart.compoundedDeliveryType);
  const [model, setModel] = useState<(typeof models)[keyof typeof models]>();
  const [openModel, setOpenModel] = useState(false);
  const [openImageModal, setOpenImageModal] = useState(false);
  const [isChecking, setChecking] = useState(false);

  // False for each compounded purchase, which the next expression judges by its own delivery type.
  // So a compounded purchase that isn't limited to digital prescriptions has `photo_allowed` false
  // and `showTakePhoto` true.
  const photo_allowed = !isOn(deliveryType?.digital_prescription_only) && !isCompounded;
  const showTakePhoto = Boolean(
    (isCompounded && !isOn(compoundedDeliveryType?.digital_prescription_only)) ||
      photo_allowed ||
      Number(subsidyValue) ||
      showAll,
  );

  const selectPDF = async () => {
    // The address also serves as the id. An empty result leaves the list as it was.
    const files = await getFile();
    if (files.length)
      addPrescriptions(files.map(({ address, name }) => ({ id: address, type: 'pdf', name })));
  };

  const selectImage = async () => {
    const address = await getImage();
    if (!address) return;
    // Set only once a photo has been picked, so a cancelled choice never shows as checking. The
    // `finally` resets it even if reading or checking throws, and the error still reaches the
    // caller.
    setChecking(true);
    try {
      const isGood = await checkImageQuality(await inSession(photoAsBase64(address, CHECKED_WIDTH)));
      // The list gets the address, not the reduced content that was checked.
      if (isGood) addPrescriptions([{ id: address }]);
      else setOpenImageModal(true);
    } finally {
      setChecking(false);
    }
  };

  return {
    selectImage,
    selectPDF,
    isChecking,
    showTakePhoto,
    photo_allowed,
    model,
    openModel,
    onPressOpenModel: (kind: keyof typeof models) => {
      setModel(models[kind]);
      setOpenModel(true);
    },
    // Leaves `model` set; the next opening replaces it.
    onCloseModel: () => setOpenModel(false),
    openImageModal,
    setOpenImageModal,
  };
}
