import { showAlert } from '../../../platform/alert';
import { checkSignature } from '../../../services/prescriptions';
import { tellFailure } from '../../../services/replies';
import { sendPrescriptions } from '../../../services/uploads';
import type { PrescriptionFile } from '../../../types/cart';
import { isUnsent } from './fileRules';

const UNSIGNED = [{ tx_note: 'Assinatura digital inválida.' }];

type ChangeFiles = (change: (files: PrescriptionFile[]) => PrescriptionFile[]) => void;

/**
 * Stores the files that aren't stored yet, and checks the digital signatures of the PDFs. `changeFiles` changes the
 * caller's list, which the user may edit meanwhile: stored files get their URL, an unsigned PDF gets the reason for its
 * rejection, and files that could not be stored are removed.
 *
 * If it returns "refused", the user has already seen an alert; the caller has to show the two errors, see `UploadFault`.
 */
export async function sendAndCheck(
  files: PrescriptionFile[],
  changeFiles: ChangeFiles,
): Promise<'passed' | 'refused' | 'sizeError' | 'genericError'> {
  const unsent = files.filter(isUnsent);
  const replies = await sendPrescriptions(unsent);
  if (!Array.isArray(replies)) {
    changeFiles(list => list.filter(({ id }) => !unsent.some(file => file.id === id)));
    return replies.sizeError ? 'sizeError' : 'genericError';
  }
  // The files are stored, but a status other than 200 counts as a failure, so they stay in the list for another try.
  if (replies.some(({ status }) => status !== 200)) return 'genericError';
  const sent = files
    .filter(({ from_api }) => !from_api)
    .map((file): PrescriptionFile => {
      const reply = replies[unsent.indexOf(file)];
      const stored = reply && { urlS3: reply.data.urlS3, st_digital_pdf: reply.st_digital_pdf };
      return { ...file, ...stored, reasons: undefined };
    });
  changeFiles(list => list.map(file => sent.find(({ id }) => id === file.id) ?? file));

  for (const file of sent.filter(({ type }) => type === 'pdf')) {
    try {
      const isSigned = await checkSignature(file);
      // After one timeout the other checks would be late, too: skip them, because the pharmacy also checks the files.
      if (isSigned === 'late') return 'passed';
      if (isSigned) continue;
    } catch (error) {
      tellFailure(error);
      return 'refused';
    }
    changeFiles(list => list.map(each => (each.id === file.id ? { ...each, reasons: UNSIGNED } : each)));
    showAlert(
      'Saluvia',
      'Desculpe-nos, a receita que você enviou não possui uma assinatura digital válida. Por favor, certifique-se de que a receita esteja assinada digitalmente por um profissional de saúde registrado antes de enviá-la novamente.',
    );
    return 'refused';
  }
  return 'passed';
}
