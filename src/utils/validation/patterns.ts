export const POSTCODE_REGEX = /^([A-Z][A-HJ-Y]?\d[A-Z\d]? ?\d[A-Z]{2}|GIR ?0A{2})$/i;

export const PHONE_REGEX = /^ *\(?(?:\+ *)?(?:\d[ ()-]*){7,15}$/;

/** UK personal (070) and pager (076) numbers; 07624 is the Isle of Man's mobile range. */
export const BLOCKED_PHONE_REGEX = /^(((\+|00)440?)|0)(?:76(?!24)|70).*$/;

// Letters, joiners and white space never overlap, so a name is checked in linear time.
const APOSTROPHES = "'’‘´`";
// Some scripts join letters with marks that can't be seen.
const LETTERS = '\\p{L}[\\p{L}\\p{M}\\p{Cf}]*';
const NAME_WORD = `[${APOSTROPHES}]?${LETTERS}(?:[${APOSTROPHES}.·‐‑-]+${LETTERS})*[${APOSTROPHES}]?\\.?`;

/** Two or more words in any script: "J Smith", "Zoë O'Neil-Day", "Jan van 't Hoff", "Paul Smith Jr.". */
export const NAME_REGEX = new RegExp(`^[\\s\\p{Cf}]*${NAME_WORD}(?:\\s+${NAME_WORD})+\\s*$`, 'u');

const ATOM = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
const CONTROL = '\\x01-\\x08\\x0b\\x0c\\x0e-\\x1f';
const ESCAPED = '\\\\[\\x01-\\x09\\x0b\\x0c\\x0e-\\x7f]';
const QUOTED = `"(?:[${CONTROL}\\x21\\x23-\\x5b\\x5d-\\x7f]|${ESCAPED})*"`;
const LABEL_END = '(?:[a-z0-9-]*[a-z0-9])?';
const HOST = `(?:[a-z0-9]${LABEL_END}\\.)+[a-z0-9]{2}${LABEL_END}`;
const OCTET = '(?:25[0-5]|2[0-4]\\d|[01]?\\d\\d?)';
const TAGGED = `[a-z0-9-]*[a-z0-9]:(?:[${CONTROL}\\x21-\\x5b\\x5d-\\x7f]|${ESCAPED})+`;
const ADDRESS_LITERAL = `\\[(?:${OCTET}\\.){3}(?:${OCTET}|${TAGGED})\\]`;

export const EMAIL_REGEX = new RegExp(
  `^(?:${ATOM}(?:\\.${ATOM})*|${QUOTED})@(?:${HOST}|${ADDRESS_LITERAL})$`,
  'i',
);
