/*
 * Tests the health form's messages by changing single answers of a valid form, and the way typed
 * digits become a decimal number.
 */
import type { HealthForm } from '../../../types/health';
import { healthError, typeDecimal } from './healthRules';

const good: HealthForm = {
  user_gender: 'F',
  user_weight: '75,50',
  user_height: '1,75',
  user_smoker: false,
  user_continuous: true,
  user_chronic: false,
  user_health_chronic: [],
  anotherDiseases: '',
};
/**
 * Both limits are exclusive: 30,00 and 600,00 are refused, while 30,01 and 599,99 pass.
 */
const weight = 'O campo peso está incorreto. Precisa ser entre 30kg e 600kg';
const height = 'O campo altura está incorreto. Precisa ser entre 0,5m e 3m';

test.each<[Partial<HealthForm>, string | undefined]>([
  [{}, undefined],
  [{ user_gender: undefined, user_weight: '' }, 'O campo gênero é obrigatório.'],
  [{ user_weight: '' }, 'O campo peso é obrigatório.'],
  [{ user_weight: '1.234,00' }, 'O campo peso está incorreto.'],
  [{ user_weight: '30,00' }, weight],
  [{ user_weight: '30,01' }, undefined],
  [{ user_weight: '599,99' }, undefined],
  [{ user_weight: '600,00' }, weight],
  [{ user_height: '0,00' }, height],
  [{ user_height: '0,50' }, height],
  [{ user_height: '0,51' }, undefined],
  [{ user_height: '2,99' }, undefined],
  [{ user_height: '3,00' }, height],
  [{ user_smoker: undefined }, 'Informa se você fuma'],
  [{ user_chronic: true }, expect.stringContaining('Selecione alguma doença crônica')],
  [{ user_chronic: true, anotherDiseases: 'Gota' }, undefined],
])('%j: %s', (change, error) => {
  // Uses toEqual because one expected value is a stringContaining matcher, which toBe would
  // compare by identity.
  expect(healthError({ ...good, ...change })).toEqual(error);
});

test('digits fill the decimals first', () => {
  // Each input is the previous result plus a digit: "0,755" holds 755 hundredths and gives "7,55".
  expect(['7', '0,075', '0,755', '7,550'].map(typeDecimal)).toEqual(['0,07', '0,75', '7,55', '75,50']);
  // Deleting down to zero empties the field.
  expect(typeDecimal('0,0')).toBe('');
});
