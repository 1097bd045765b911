/*
 * Checks which menu entries each kind of user gets, comparing by label.
 */
import { menuOptions } from './menuOptions';

/**
 * The defaults describe a user who sees everything, so each test names only the flag that it
 * changes.
 */
const labels = (user: Partial<Parameters<typeof menuOptions>[0]>) =>
  menuOptions({ hasCompany: true, isFamilyHolder: true, isDependent: false, ...user }, 0).map(
    ({ label }) => label,
  );

test('users without a company see only the entries that need none', () => {
  expect(labels({ hasCompany: false })).toEqual(['Informações de Saúde', 'Configurações']);
});

test('only the holder of a family benefit sees the entry for family members', () => {
  // Nine is the full list; a new entry for this user changes the number.
  expect(labels({})).toHaveLength(9);
  expect(labels({ isDependent: true })).not.toContain('Visualizar familiares');
  expect(labels({ isFamilyHolder: false })).not.toContain('Visualizar familiares');
});
