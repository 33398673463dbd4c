import type { SearchFilters } from '@/state/search-filters';
import { capitalise } from '@/utils/text';

// The choice is kept twice: as a list of ids, and as quoted names in front of the user's own keywords.

export function getAllBuyingSchemes(): string[] {
  return ['own_new_rate_reducer', 'deposit_unlock'];
}

/** deposit_unlock gives Deposit Unlock. */
export const getSchemeLabel = (id: string) => id.split('_').map(capitalise).join(' ');

const formatSchemeName = (id: string) => `"${getSchemeLabel(id)}"`;

const SCHEME_NAMES = getAllBuyingSchemes().map(formatSchemeName);
const TRAILING_COMMA = /\s*,\s*$/;

/** Either way of keeping it limits the search, and the user can empty the keywords by hand. */
export function getChosenSchemes({ incentive = [], keywords = '' }: SearchFilters): string[] {
  const named = getAllBuyingSchemes().filter((id) => keywords.includes(formatSchemeName(id)));
  return [...new Set([...incentive.filter(Boolean), ...named])];
}

export function recreateKeywords(schemes: readonly string[], ownKeywords = ''): string {
  return [schemes.map(formatSchemeName).join(' | '), ownKeywords].filter(Boolean).join(', ');
}

function removeName(keywords: string, name: string): string {
  return keywords.replace(new RegExp(`${name}\\s*\\|?\\s*`, 'g'), '').replace(TRAILING_COMMA, '');
}

/** The user's own keywords, without the separators that the scheme names leave behind. */
export function extractNonSchemeKeywords(keywords = ''): string {
  return SCHEME_NAMES.reduce(removeName, keywords)
    .replace(/,\s*,/g, ',')
    .replace(/^\s*,\s*/, '')
    .replace(TRAILING_COMMA, '')
    .replace(/\|\s*,/g, ',')
    .replace(/,\s*\|/g, ',')
    .replace(/\|\s*\|/g, '|')
    .trim();
}

export function handleSchemeChange(isTicked: boolean, { keywords }: { keywords: string }) {
  const buyingScheme = isTicked ? getAllBuyingSchemes() : [];
  return { buyingScheme, keywords: recreateKeywords(buyingScheme, extractNonSchemeKeywords(keywords)) };
}
