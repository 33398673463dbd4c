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

/** Commas part the terms that must all hold, "|" offers alternatives, and a leading "-" rules a term out. */
export function matchesKeywords(keywords: string): (listing: Listing) => boolean {
  const terms = keywords
    .split(',')
    .filter((term) => toWords(term).trim())
    .map((term) => ({ isWanted: !term.trim().startsWith('-'), alternatives: term.split('|').map(mentions) }));
  return (listing) =>
    terms.every(({ isWanted, alternatives }) => alternatives.some((holds) => holds(listing)) === isWanted);
}
