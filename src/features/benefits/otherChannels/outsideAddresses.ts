/** A configured text may come encoded already; "50% …" can't be decoded and counts as plain. */
function encodeOnce(text: string) {
  try {
    return encodeURIComponent(decodeURIComponent(text));
  } catch {
    return encodeURIComponent(text);
  }
}

export const whatsappAddress = (number: string, text: string) =>
  `whatsapp://send?phone=${number}&text=${encodeOnce(text)}`;

export const emailAddress = (recipient: string, subject?: string) =>
  `mailto:${recipient}${subject ? `?subject=${encodeOnce(subject)}` : ''}`;
