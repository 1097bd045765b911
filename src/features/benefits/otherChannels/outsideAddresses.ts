/** Encodes a configured text, which may be encoded already. A text that can't be decoded, such as "50% …", isn't. */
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
