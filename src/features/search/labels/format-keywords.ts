const QUOTED_PHRASE_OR_WORD = /-?"[^"]+"|\S+/g;

/** Lists the words and quoted phrases of a keywords text, without the commas and bars between them. */
export function formatKeywords(keywords: string | null | undefined): string {
  return (keywords?.match(QUOTED_PHRASE_OR_WORD) ?? [])
    .map((item) => item.replace(/^,+|,+$|"/g, ''))
    .filter((item) => item !== '' && item !== '|')
    .join(', ');
}
