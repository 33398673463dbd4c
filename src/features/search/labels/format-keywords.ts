const QUOTED_PHRASE_OR_WORD = /"([^"]+)"|\S+/g;

/** Lists the words and quoted phrases of a keywords text, without the commas and bars between them. */
export function formatKeywords(keywords: string | null | undefined): string {
  return [...(keywords ?? '').matchAll(QUOTED_PHRASE_OR_WORD)]
    .map(([word, phrase]) => phrase ?? word.replace(/^,+|,+$/g, '').replace(/^"|"$/g, ''))
    .filter((item) => item !== '' && item !== '|')
    .join(', ');
}
