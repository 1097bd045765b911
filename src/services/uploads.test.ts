/*
 * Runs the upload service against local services that record each request, with a small table
 * standing in for the phone's files. `services.current` holds the recorded requests, and the
 * helpers filter them by path, so a test can check both the returned value and what was posted.
 * Each test starts with empty storage and user 101 signed in. The cases cover linking to an order,
 * failures before and after the post, unique names, and a sign-out during a send.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { endSession } from './session';
import { getHash, readFile, sendFile, sendPrescriptions } from './uploads';

const services = localServices();
const requestsTo = (path: string) => services.current.requests.filter(request => request.path === path);
const uploads = () => requestsTo('/upload-file').map(({ body }) => body as Record<string, unknown>);

/** The phone's files: their size in bytes, and their content. */
const mockFiles: Record<string, { size: number; base64: string }> = {
  'content://receita.pdf': { size: 10_485_760, base64: 'cGRm' },
  'content://foto': { size: 2000, base64: 'anBn' },
  'content://large': { size: 10_485_761, base64: 'Ymln' },
  'content://empty': { size: 0, base64: '' },
};
// Jest lifts this call above the imports and lets its factory use `mockFiles` only because that
// name starts with "mock". The table is read when a function is called, so an address that isn't
// in it rejects, as a deleted file would.
jest.mock('../platform/files', () => ({
  fileSize: async (address: string) => mockFiles[address].size,
  readBase64: async (address: string) => mockFiles[address].base64,
}));

const pdf = { id: 'content://receita.pdf', type: 'pdf' as const };
const photo = { id: 'content://foto', type: null };

beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
});

test('prescriptions are stored and linked to their order, in the list’s order', async () => {
  const sent = await sendPrescriptions([pdf, photo], 77);

  expect(sent).toMatchObject([
    { status: 200, st_digital_pdf: 1, data: { urlS3: expect.stringContaining('.pdf') } },
    { status: 200, st_digital_pdf: 0, data: { urlS3: expect.stringContaining('.jpg') } },
  ]);
  // Looked up by content type, not by position, because the uploads overlap and may arrive in
  // either order.
  expect(uploads().find(({ contentType }) => contentType === 'application/pdf')).toEqual({
    base64: 'data:application/pdf;base64,cGRm',
    filename: expect.stringMatching(/^101_p_[0-9a-z]+_\d+\.pdf$/),
    bucketname: 'stage-prescriptions',
    contentType: 'application/pdf',
    bPublic: true,
  });
  const links = requestsTo('/prescription').map(({ body }) => body as Record<string, unknown>);
  // The links are posted together, so they are sorted by `nu_order` first; that number, not the
  // time of arrival, carries the order of the list.
  expect(links.sort((a, b) => Number(a.nu_order) - Number(b.nu_order))).toMatchObject([
    { iu: '101', ir: 77, nu_order: 1, st_digital_pdf: 1, file_url: expect.stringContaining('.pdf') },
    { iu: '101', ir: 77, nu_order: 2, st_digital_pdf: 0, file_url: expect.stringContaining('.jpg') },
  ]);
});

// The last column counts the posts to `/upload-file`. The first three cases stop on the phone: by
// size, by empty content and by a failed size check. The other two fail only after the post.
test.each<[string, string, string | undefined, unknown, number]>([
  ['too large', 'content://large', undefined, { sizeError: true }, 0],
  ['empty', 'content://empty', undefined, { genericError: true }, 0],
  ['gone', 'content://gone', undefined, { genericError: true }, 0],
  ['refused by the service', 'content://foto', 'drop', { genericError: true }, 1],
  ['stored without an address', 'content://foto', 'no address', { genericError: true }, 1],
])('a prescription that is %s fails and isn’t linked', async (_, id, fault, marker, posted) => {
  if (fault === 'drop') services.current.addFault({ service: 'salu', path: 'upload-file', status: 500 });
  if (fault === 'no address') services.current.addFault({ service: 'salu', path: 'upload-file', body: {} });
  const log = jest.spyOn(console, 'log').mockReturnValue();
  expect(await sendPrescriptions([{ id, type: null }], 77)).toEqual(marker);
  log.mockRestore();
  expect(uploads()).toHaveLength(posted);
  expect(requestsTo('/prescription')).toHaveLength(0);
});

test('an empty list sends no request', async () => {
  expect(await sendPrescriptions([], 77)).toEqual([]);
  expect(services.current.requests).toEqual([]);
});

test('a document is stored in its folder under a unique name', async () => {
  const address = await sendFile({
    uri: pdf.id,
    type: 'pdf',
    filename: 'invoice-{hash}',
    bucketPath: 'request-refund',
  });
  expect(address).toContain('invoice-p_');
  expect(uploads()[0]).toMatchObject({
    filename: expect.stringMatching(/^invoice-p_.+\.pdf$/),
    bucketname: 'saluvia-documents/request-refund',
  });
  // Empty content is refused before the post, so the count below stays at 1.
  expect(await sendFile({ uri: 'content://empty', type: 'pdf' })).toBeUndefined();
  expect(uploads()).toHaveLength(1);
  expect(await readFile({ id: 'content://gone' })).toBe('');
  // Two calls may fall in the same millisecond; the random part still tells the names apart.
  expect(getHash()).not.toBe(getHash());
});

test('a file that is still being read when its owner signs out isn’t stored for the next user', async () => {
  // Not awaited: the session ends while the user's id is still being read, after which this call
  // never settles, and waiting for it would hang the test.
  sendPrescriptions([photo]);
  endSession();
  await setItem('@Saluvia: user_id', '102');
  await sendPrescriptions([pdf]);
  expect(uploads().map(({ filename }) => filename)).toEqual([expect.stringMatching(/^102_.*pdf$/)]);
});
