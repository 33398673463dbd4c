import type { IconName } from '@/design-system/icon';
import { PublicationStatus, TrackedPropertyRelationship } from '@/graphql';
import { compact } from '@/utils/list';

export const PREMIUM_TAG = 'PREMIUM';
export const FEATURED_TAG = 'FEATURED';
const HOMEOWNER_TAG = TrackedPropertyRelationship.Homeowner;
const TENANT_TAG = TrackedPropertyRelationship.Tenant;
const LANDLORD_TAG = TrackedPropertyRelationship.Landlord;

const NEW_BUILDS = 'New builds';
const BUYING_SCHEME_LABELS = ['Low mortgage', '5% deposit', 'Shared ownership'];

export type TagColour =
  'default' | 'status' | 'premium' | 'featured' | 'expired' | 'newHome' | 'homeowner' | 'tenantOrLandlord';

export type ColouredTag = { label: string; colour: TagColour; withBorder?: boolean; icon?: IconName };

type TagSection = 'property' | 'listings' | 'listingStatus' | 'newHomes' | 'attributes' | 'trackedProperty';

type TagRecord = string | { label?: string | null; content?: string | null };
type LabelledTag = { label: string };

export type TagInputs = {
  section: TagSection;
  tags?: readonly TagRecord[] | typeof NEW_BUILDS | null;
  isFeatured?: boolean;
  isPremium?: boolean;
  relationship?: TrackedPropertyRelationship | null;
  /** Every kind of featured listing gets the same tag. */
  featuredType?: string | null;
};

function convertTagsToStrings(tags: TagInputs['tags']): string[] {
  if (tags === NEW_BUILDS) return [NEW_BUILDS];
  return (tags ?? []).map((tag) => (typeof tag === 'string' ? tag : tag.label || tag.content || ''));
}

export function isViewableRelationship(
  relationship: TagInputs['relationship'],
): relationship is typeof HOMEOWNER_TAG | typeof TENANT_TAG | typeof LANDLORD_TAG {
  return relationship === HOMEOWNER_TAG || relationship === TENANT_TAG || relationship === LANDLORD_TAG;
}

function toStatusTag(label: string): ColouredTag {
  if (label === PREMIUM_TAG) return { label, colour: 'premium', icon: 'starRateFilled' };
  if (label === FEATURED_TAG) return { label, colour: 'featured' };
  return { label, colour: label === PublicationStatus.Expired ? 'expired' : 'status' };
}

export function getTags({ section, tags, isFeatured, isPremium, relationship }: TagInputs): ColouredTag[] {
  const texts = convertTagsToStrings(tags);

  switch (section) {
    case 'property':
    case 'listings':
    case 'attributes':
      return texts.map((label) => ({ label, colour: 'default' }));
    case 'newHomes':
      return texts.map(() => ({ label: 'New build', colour: 'newHome' }));
    case 'listingStatus':
      if (isPremium) texts.unshift(PREMIUM_TAG);
      else if (isFeatured) texts.unshift(FEATURED_TAG);
      return texts.map(toStatusTag);
    case 'trackedProperty':
      if (!isViewableRelationship(relationship)) return [];
      return [
        {
          label: relationship,
          colour: relationship === HOMEOWNER_TAG ? 'homeowner' : 'tenantOrLandlord',
          withBorder: true,
        },
      ];
  }
}

export function getBuyingSchemeLabels(tags: readonly LabelledTag[] | null | undefined): string[] {
  return (tags ?? []).map(({ label }) => label).filter((label) => BUYING_SCHEME_LABELS.includes(label));
}

export function getFilteredTags(
  tags: readonly (LabelledTag | null)[] | null | undefined,
  labels: readonly string[],
): LabelledTag[] {
  return compact(tags).filter(({ label }) => label && !labels.includes(label));
}
