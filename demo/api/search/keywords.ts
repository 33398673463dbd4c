import { FEATURES, type Listing } from '../../world/listings';

/** Padded with blanks, so that "bath" is not found in "bathroom". */
const toWords = (text: string) =>
  ` ${text
    .toLowerCase()
    .replace(/<[^>]*>|[^\p{L}\d]+?/gu, ' ')
    .replace(/ +/g, ' ')
    .trim()} `;

const texts = new Map<Listing, string>();

function textOf(listing: Listing): string {
  const { title, address, description, bullets, features } = listing;
  const text =
    texts.get(listing) ??
    toWords(
      [title, address, description, ...bullets, ...features.map((feature) => FEATURES[feature].name)].join(
        ' ',
      ),
    );
  texts.set(listing, text);
  return text;
}

export function mentions(phrase: string): (listing: Listing) => boolean {
  const words = toWords(phrase);
  const plural = `${words.trimEnd()}s `;
  return (listing) => textOf(listing).includes(words) || textOf(listing).includes(plural);
}

const TERM = /(?:-\s+)?(?:"[^"]*"|[^\s,"])+/g;
/** The field's hint writes its example as "-studio", quotes and all. */
const EXCLUDED = /^"?-/;

function toTest(term: string): (listing: Listing) => boolean {
  const holds = mentions(term);
  return EXCLUDED.test(term) ? (listing) => !holds(listing) : holds;
}

/** Every word and every quoted phrase must hold. "|" offers alternatives, and a leading "-" rules a term out. */
export function matchesKeywords(keywords: string): (listing: Listing) => boolean {
  const terms = (keywords.replace(/\s*\|\s*/g, '|').match(TERM) ?? [])
    .map((term) => term.split('|').filter((text) => toWords(text).trim()))
    .filter((alternatives) => alternatives.length > 0)
    .map((alternatives) => alternatives.map(toTest));
  return (listing) => terms.every((alternatives) => alternatives.some((holds) => holds(listing)));
}
