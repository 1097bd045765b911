/*
 * Checks the pure rules behind the prescriptions page, without rendering or services: how picked
 * files enter the list, how a reloaded order is merged with it, and how the buyer's data is
 * converted. Small builders make the files, and results are compared by id, so the order of the
 * list counts too.
 */
import type { PrescriptionFile } from '../../types/cart';
import { missingFieldMessage, toBuyer, toBuyerInfo } from './buyerRules';
import { addFiles, mergeOrderFiles } from './listRules';

const file = (id: string, more?: Partial<PrescriptionFile>): PrescriptionFile => ({ id, ...more });
/**
 * Looks like a file that came from the order and was refused with a reason.
 */
const rejected = (id: string) => file(id, { from_api: true, reasons: [{ tx_note: 'Vencida' }] });
const ids = (list: PrescriptionFile[]) => list.map(({ id }) => id);

test('each pick replaces one rejected file, however many files it adds', () => {
  const first = addFiles({ list: [rejected('a'), file('ok'), rejected('b')], removed: [] }, [
    file('1'),
    file('2'),
    file('3'),
  ]);
  expect(ids(first.removed)).toEqual(['a']);
  expect(ids(first.list)).toEqual(['ok', 'b', '1', '2', '3']);
  // Goes on from the first result, so that the second pick takes out 'b', the next rejected file.
  expect(ids(addFiles(first, [file('4')]).list)).toEqual(['ok', '1', '2', '3', '4']);
});

test('loading the order again keeps files attached or removed that have not been sent yet', () => {
  const onOrder = [
    rejected('a'),
    file('b', { from_api: true }),
    file('https://stored/1', { from_api: true }),
  ];
  // The first file is already on the order under its stored address, so its local copy must go.
  // The second is new and stays. The third came from the order, which no longer lists it, so it
  // goes.
  const list = [
    file('blob:1', { urlS3: 'https://stored/1' }),
    file('blob:2'),
    file('gone', { from_api: true }),
  ];
  expect(ids(mergeOrderFiles(onOrder, list, [rejected('a')]))).toEqual(['b', 'https://stored/1', 'blob:2']);
});

test('the buyer’s fields come from the purchase or else the profile, and the birth date is converted both ways', () => {
  const info = toBuyerInfo(
    { ds_buyer_name: 'Marina', ds_buyer_phone: '' },
    { name: 'Helena', tel: '(11) 98765-4321', birthDate: '1990-05-17' },
  );
  // The empty phone in the purchase counts as missing, so the profile's is used.
  expect(info).toMatchObject({ name: 'Marina', tel: '(11) 98765-4321', birthDate: '17/05/1990', rg: '' });
  expect(toBuyer(info)).toMatchObject({ ds_buyer_name: 'Marina', ds_buyer_birth_date: '1990-05-17' });
  expect(missingFieldMessage({ ...info, name: '' })).toBe('Você precisa preencher seu nome');
  expect(missingFieldMessage({ ...info, cpf: '1', rg: '1', orgExp: 'SSP', end: 'Rua' })).toBe(
    'Você precisa selecionar a UF do orgão expedidor do comprador',
  );
});
