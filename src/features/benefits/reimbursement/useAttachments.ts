import { useState } from 'react';
import type { PrescriptionFile } from '../../../types/cart';
import { areSmallEnough } from '../receipt/areSmallEnough';

/** The files attached to a reimbursement. */
export function useAttachments() {
  const [invoice, setInvoice] = useState<PrescriptionFile>();
  const [files, setFiles] = useState({
    prescriptions: [] as PrescriptionFile[],
    documents: [] as PrescriptionFile[],
  });
  const [fileFault, setFileFault] = useState<'sizeError' | 'genericError'>();

  /** Adds all files or none, so that none is missing without the user noticing. */
  const addTo = (kind: keyof typeof files) => async (batch: PrescriptionFile[]) => {
    const fits = await areSmallEnough(batch).catch(() => undefined);
    if (fits) setFiles(now => ({ ...now, [kind]: [...now[kind], ...batch] }));
    else setFileFault(fits === false ? 'sizeError' : 'genericError');
  };
  const deleteFrom = (kind: keyof typeof files) => (file: PrescriptionFile) =>
    setFiles(now => ({ ...now, [kind]: now[kind].filter(({ id }) => id !== file.id) }));

  return {
    invoice,
    setInvoice,
    ...files,
    addPrescriptions: addTo('prescriptions'),
    addDocuments: addTo('documents'),
    addPrescriptionToDelete: deleteFrom('prescriptions'),
    addDocumentToDelete: deleteFrom('documents'),
    /** Why the last files were not added. */
    fileFault,
    closeFileFault: () => setFileFault(undefined),
  };
}
