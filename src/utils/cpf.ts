/** Whether the last two digits of a CPF, the taxpayer number, are its correct check digits. */
export function CPFvalidation(digits?: string | null): boolean {
  if (!digits || digits.length < 11) return false;
  // Eleven equal digits have correct check digits, but are never issued as a CPF.
  if (/^(.)\1*$/.test(digits)) return false;
  return checkDigit(digits, 9) === digits[9] && checkDigit(digits, 10) === digits[10];
}

function checkDigit(digits: string, length: number) {
  let sum = 0;
  for (let place = 0; place < length; place += 1) sum += Number(digits[place]) * (length + 1 - place);
  return String(((sum * 10) % 11) % 10);
}
