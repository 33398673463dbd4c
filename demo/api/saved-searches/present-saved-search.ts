import { createHash } from 'node:crypto';

import type { SavedSearchFiltersFragment, SearchFields } from '@/graphql';
import { capitalise } from '@/utils/text';

import type { Alert, SavedSearch } from '../../world/accounts';
import { pounds } from '../../world/money';

/** A field of the form may hold one value, several or none. */
function entries(field: string | readonly string[] | null | undefined): string[] {
  const values = typeof field === 'string' ? [field] : (field ?? []);
  return values.filter(Boolean);
}

function presentFilters(fields: SearchFields) {
  const polyenc = entries(fields.polyenc);
  return {
    geoSuggestion: { geoIdentifier: fields.identifier ?? '', geoLabel: fields.q ?? '' },
    section: fields.section,
    category: 'residential',
    radius: fields.radius || '0',
    polyenc: polyenc.length > 0 ? polyenc : null,
    added: fields.added ?? '',
    availableFrom: fields.availableFrom ?? '',
    bathsMax: fields.bathsMax ?? '',
    bathsMin: fields.bathsMin ?? '',
    bedsMax: fields.bedsMax ?? '',
    bedsMin: fields.bedsMin ?? '',
    priceMax: fields.priceMax ?? '',
    priceMin: fields.priceMin ?? '',
    priceFrequency: fields.priceFrequency ?? '',
    furnishedState: fields.furnishedState ?? '',
    keywords: fields.keywords ?? '',
    newHomes: fields.newHomes || 'include',
    feature: entries(fields.feature),
    propertySubType: entries(fields.propertySubType),
    smartTags: entries(fields.smartTags),
    tenure: entries(fields.tenure),
    billsIncluded: fields.billsIncluded === 'true',
    chainFree: fields.chainFree === 'true',
    petsAllowed: fields.petsAllowed === 'true',
    reducedPriceOnly: fields.reducedPriceOnly === 'true',
    includeRented: fields.includeRented === 'true',
    includeSold: fields.includeSold === 'true',
    // These three are in unless the form leaves them out on purpose.
    includeRetirementHomes: fields.includeRetirementHomes !== '',
    includeSharedAccommodation: fields.includeSharedAccommodation !== '',
    includeSharedOwnership: fields.includeSharedOwnership !== '',
    isAuction: fields.isAuction ?? '',
    isRetirementHome: fields.isRetirementHome ?? '',
    isSharedAccommodation: fields.isSharedAccommodation ?? '',
    isSharedOwnership: fields.isSharedOwnership ?? '',
    isStudentAccommodation: fields.isStudentAccommodation ?? '',
    // The form has no size.
    sizeSqft: null,
  } satisfies Record<Exclude<keyof SavedSearchFiltersFragment, '__typename'>, unknown>;
}

/** The same for two forms that find the same homes, whatever their names and alerts. */
export function fingerprintOf(fields: SearchFields): string {
  const search = [presentFilters(fields), fields.duration || '', fields.transportType || ''];
  return createHash('sha1').update(JSON.stringify(search)).digest('hex').slice(0, 16);
}

function describe({ bedsMin, bedsMax, priceMin, priceMax, propertySubType, radius }: SearchFields): string[] {
  const bullets = [
    bedsMax === '0' && 'Studio',
    Number(bedsMin) > 0 && `${bedsMin}+ beds`,
    Number(bedsMax) > 0 && `Up to ${bedsMax} beds`,
    priceMin && `From ${pounds(Number(priceMin))}`,
    priceMax && `Up to ${pounds(Number(priceMax))}`,
    ...entries(propertySubType).map((type) => capitalise(type.replaceAll('_', '-'))),
    Number(radius) > 0 && `Within ${radius} ${radius === '1' ? 'mile' : 'miles'}`,
  ];
  return bullets.flatMap((bullet) => bullet || []);
}

export const alertId = ({ number }: Alert) => `alert_${number}`;

export const presentAlert = (alert: Alert) => ({ ...alert, id: alertId(alert) });

export function presentSavedSearch({ id, name, updatedAt, fields, alerts }: SavedSearch) {
  return {
    id,
    name,
    searchFp: fingerprintOf(fields),
    updatedOn: updatedAt.toISOString(),
    descriptionBulletsShort: describe(fields),
    filters: presentFilters(fields),
    alerts: alerts.map(presentAlert),
  };
}
