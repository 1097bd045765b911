import check from 'card-validator';
import type { TypedCard } from '../../../services/payments';

export type CardField = 'number' | 'expiry' | 'cvc' | 'name';

export const emptyCard: TypedCard = { number: '', expiry: '', cvc: '', type: '', name: '' };

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Groups the digits as the brand prints them on its cards: 4-4-4-4 for most, 4-6-5 for some. */
function groupNumber(digits: string): string {
  const { card } = check.number(digits);
  const longest = Math.max(...(card?.lengths ?? [19]));
  return [...digits.slice(0, longest)]
    .map((digit, place) => ((card?.gaps ?? [4, 8, 12]).includes(place) ? ` ${digit}` : digit))
    .join('');
}

/** Returns MM/YY, also if the year has four digits, as browsers may fill it in. */
function formatExpiry(text: string): string {
  const typed = digitsOf(text);
  const digits = /^[2-9]/.test(typed) ? `0${typed}` : typed;
  const year = digits.length === 6 ? digits.slice(4) : digits.slice(2, 4);
  return year ? `${digits.slice(0, 2)}/${year}` : digits;
}

/** Returns the card with the text typed into the given field. */
export function typeInto(card: TypedCard, field: CardField, text: string): TypedCard {
  switch (field) {
    case 'number': {
      const digits = digitsOf(text);
      return { ...card, number: groupNumber(digits), type: check.number(digits).card?.type ?? '' };
    }
    case 'expiry':
      return { ...card, expiry: formatExpiry(text) };
    case 'cvc':
      return { ...card, cvc: digitsOf(text).slice(0, 4) };
    case 'name':
      return { ...card, name: text };
  }
}

const words: Record<CardField, string> = {
  number: 'Confira o número do cartão',
  expiry: 'Confira a validade: mês e ano, como 08/29',
  cvc: 'Confira o código de segurança',
  name: 'Escreva o nome como está no cartão',
};

function verify({ number, expiry, cvc, name }: TypedCard) {
  const ofNumber = check.number(digitsOf(number));
  return {
    number: ofNumber,
    expiry: check.expirationDate(expiry),
    cvc: check.cvv(cvc, ofNumber.card?.code.size ?? [3, 4]),
    name: { isValid: /\p{L}/u.test(name) && check.cardholderName(name).isValid, isPotentiallyValid: true },
  };
}

export const isValidCard = (card: TypedCard) => Object.values(verify(card)).every(({ isValid }) => isValid);

/** The message about an invalid field; while the user is typing, only if more digits can't correct it. */
export function errorOf(card: TypedCard, field: CardField, isTyping: boolean): string | undefined {
  const { isValid, isPotentiallyValid } = verify(card)[field];
  return (isTyping ? isPotentiallyValid : isValid) ? undefined : words[field];
}
