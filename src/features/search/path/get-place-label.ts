import { capitalise } from '@/utils/text';

/** A name for a place of which only the identifier is known: "london/camden-town" reads "Camden Town". */
export function getPlaceLabel(identifier: string): string {
  const words = identifier.slice(identifier.lastIndexOf('/') + 1).split('-');
  return words.map(capitalise).join(' ');
}
