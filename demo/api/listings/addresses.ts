import type { Agent } from '../../world/agents';
import type { Listing } from '../../world/listings';

export function pictureUrl(origin: string, name: string, width = 645, height = 430): string {
  return `${origin}/images/${width}/${height}/${name}`;
}

export const logoUrl = (origin: string, name: string) => `${origin}/images/${name}`;

export const documentUrl = (origin: string, { id }: Listing, name: string) =>
  `${origin}/documents/${id}/${name}.pdf`;

export const sectionOf = ({ isNewHome, section }: Listing) => (isNewHome ? 'new-homes' : section);

export function listingUris(listing: Listing) {
  const details = `/${sectionOf(listing)}/details`;
  return { detail: `${details}/${listing.id}/`, contact: `${details}/contact/${listing.id}/` };
}

export const branchUri = ({ branchId }: Agent) => `/find-agents/branch/${branchId}/`;
