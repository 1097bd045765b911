import type { AxiosResponse } from 'axios';
import { getRandomBytes } from 'expo-crypto';
import { fileSize, readBase64 } from '../platform/files';
import type { PrescriptionFile } from '../types/cart';
import { settings } from '../utils/settings';
import { SaluApi, ScqApi } from './clients';
import { reportError } from './errorReport';
import { inSession } from './session';
import { getUserId } from './userData';

const BYTES_PER_MEGABYTE = 1048576;
const LARGEST_PRESCRIPTION_MB = 10;

type PickedFile = { id: string; type?: string | null };

const isPdf = (type?: string | null) => type === 'pdf';

/** The file as a `data:` address, or an empty text if it can't be read. */
export async function readFile({ id, type }: PickedFile): Promise<string> {
  try {
    const content = await inSession(readBase64(id));
    return content && `data:${isPdf(type) ? 'application/pdf' : 'image/jpeg'};base64,${content}`;
  } catch (error) {
    reportError('ERRO AO LER ARQUIVO', error);
    return '';
  }
}

/** In megabytes. Fails when there is no such file. */
export const getFileSize = async ({ id }: PickedFile) => (await inSession(fileSize(id))) / BYTES_PER_MEGABYTE;

/** A unique name that can't be guessed, since anyone who knows a stored file's name can open it. */
export function getHash(): string {
  const now = new Date();
  const random = Array.from(getRandomBytes(12), byte => (byte % 36).toString(36)).join('');
  const minute = [now.getFullYear(), now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes()];
  return `p_${now.getTime().toString(36)}${random}_${minute.join('')}`;
}

type Upload = { base64: string; filename: string; bucketname: string; type?: string | null };

/** Stores a file; fails if it is empty, or if the reply lacks its address. */
async function upload({
  base64,
  filename,
  bucketname,
  type,
}: Upload): Promise<AxiosResponse<{ urlS3: string }>> {
  if (!base64) throw new Error('Arquivo vazio');
  const reply = await SaluApi.post('/upload-file', {
    base64,
    filename: `${filename}.${isPdf(type) ? 'pdf' : 'jpg'}`,
    bucketname,
    contentType: isPdf(type) ? 'application/pdf' : 'image/jpeg',
    bPublic: true,
  });
  if (!reply.data?.urlS3) throw new Error('Envio sem endereço');
  return reply;
}

type Document = {
  /** Address of the picked file; not needed with `base_64`. */
  uri?: string;
  /** The file, already read as a data address. */
  base_64?: string;
  type?: string | null;
  /** Without extension; "{hash}" is replaced by a unique text for each upload. */
  filename?: string;
  bucketPath?: string;
};

/** Stores a document and returns its address, or `undefined` on failure. */
export async function sendFile(document: Document): Promise<string | undefined> {
  const { uri = '', base_64, type, filename = 'document-{hash}', bucketPath } = document;
  try {
    const { data } = await upload({
      base64: base_64 || (await readFile({ id: uri, type })),
      filename: filename.replace('{hash}', getHash()),
      bucketname: settings.DOCUMENT_BUCKET + (bucketPath ? `/${bucketPath}` : ''),
      type,
    });
    return data.urlS3;
  } catch (error) {
    reportError('Erro ao pegar url', error);
  }
}

type Stored = Pick<AxiosResponse<{ urlS3: string }>, 'status' | 'data'>;
export type SentPrescription = Stored & { st_digital_pdf: 0 | 1 };
export type PrescriptionFault = { sizeError?: true; genericError?: true };

/**
 * Stores prescriptions, and links them to an order, in the list's order, if `requestId` is given. A file that is
 * already stored (`urlS3`) isn't sent again, since its copy on the phone may be deleted by now.
 */
export async function sendPrescriptions(
  files: Pick<PrescriptionFile, 'id' | 'type' | 'urlS3'>[],
  requestId?: number | string,
): Promise<SentPrescription[] | PrescriptionFault> {
  try {
    const userId = await getUserId();
    const bucketname = `${settings.PRODUCTION === 'true' ? 'master' : 'stage'}-prescriptions`;
    const uploads: Promise<Stored>[] = [];
    for (const file of files) {
      if (file.urlS3) {
        uploads.push(Promise.resolve({ status: 200, data: { urlS3: file.urlS3 } }));
        continue;
      }
      // Uploads that have already started continue, but their results are ignored.
      if ((await getFileSize(file)) > LARGEST_PRESCRIPTION_MB) return { sizeError: true };
      const started = upload({
        base64: await readFile(file),
        filename: `${userId}_${getHash()}`,
        bucketname,
        type: file.type,
      });
      started.catch(() => undefined);
      uploads.push(started);
    }
    const replies = await Promise.all(uploads);
    const sent = replies.map(
      (reply, index): SentPrescription => ({ ...reply, st_digital_pdf: isPdf(files[index].type) ? 1 : 0 }),
    );
    if (requestId) {
      await Promise.all(
        sent.map(({ data, st_digital_pdf }, index) =>
          ScqApi.post('/prescription', {
            iu: userId,
            ir: requestId,
            file_url: data.urlS3,
            nu_order: index + 1,
            st_digital_pdf,
          }),
        ),
      );
    }
    return sent;
  } catch (error) {
    const { message } = error as Error;
    console.log('sendPrescriptions', message);
    reportError('Erro envio da receita', error);
    return { genericError: true };
  }
}
