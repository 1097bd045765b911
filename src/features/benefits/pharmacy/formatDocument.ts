/** Formats a payee's tax number, and names its type, such as "CNPJ". */
export function formatDocument(digits?: string | null): { formattedNumber: string; type: string } {
  if (!digits) return { formattedNumber: '', type: '' };
  if (digits.length === 11) {
    return { type: 'CPF', formattedNumber: digits.replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1.$2.$3-$4') };
  }
  if (digits.length === 14) {
    const formattedNumber = digits.replace(/^(\d{2})(\d{3})(\d{3})(\d{4})(\d{2})$/, '$1.$2.$3/$4-$5');
    return { type: 'CNPJ', formattedNumber };
  }
  return { type: 'Documento', formattedNumber: digits };
}
