/** From nought to nine, as the keyboards of Arabic, Persian, Hindi and Bengali write them. */
const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९০১২৩৪৫৬৭৮৯';

export const toPlainDigits = (text: string): string =>
  text.replace(new RegExp(`[${OTHER_DIGITS}]`, 'g'), (digit) => String(OTHER_DIGITS.indexOf(digit) % 10));

/** On Android a field of one line keeps the line breaks of a copied text, and shows them as blanks. */
export const joinLines = (text: string): string =>
  text
    .split(/[\r\n]+/)
    .filter(Boolean)
    .join(' ');

/** Copied texts bring along marks that can't be seen, and other blanks than those of a keyboard. */
const tidyMarks = (text: string) => text.replace(/\p{Cf}/gu, '').replace(/\s/g, ' ');

/** The point and the comma have an Arabic form too. */
export const tidyNumber = (text: string): string =>
  tidyMarks(toPlainDigits(text)).replaceAll('٫', '.').replaceAll('٬', ',');

export const tidyEmail = (text: string): string => tidyMarks(text).trim();

export const tidyPhoneNumber = (text: string): string =>
  tidyMarks(toPlainDigits(text))
    .replaceAll('.', ' ')
    .replace(/\p{Pd}/gu, '-')
    .trim();

/** Turkish keyboards write a capital i as "İ", which is in no British place or postcode. */
export const tidyPlace = (text: string): string =>
  tidyMarks(text).replaceAll('İ', 'I').replaceAll('ı', 'i').trimStart();

/** Dictation ends it with a full stop, a copied address with a comma, and two blanks look like one. */
export const tidyPostcode = (text: string): string =>
  tidyPlace(text)
    .replace(/[\s.,]+/g, ' ')
    .trim();
