import type { FilterOption } from './types';

// The rows of the filters that hold several values. Unlike the other tables, these are never stored.

export const SHOW_ALL_OPTION: FilterOption = { key: '', label: 'Show all', value: '' };

export const FEATURE_OPTIONS: FilterOption[] = [
  { label: 'Garden', value: 'has_garden' },
  { label: 'Parking/garage', value: 'has_parking_garage' },
  { label: 'Balcony/terrace', value: 'has_balcony_terrace' },
];

export const TENURE_OPTIONS: FilterOption[] = [
  SHOW_ALL_OPTION,
  { key: 'leasehold', label: 'Leasehold', value: 'leasehold' },
  { key: 'freehold', label: 'Freehold', value: 'freehold' },
  { key: 'share-of-freehold', label: 'Share of freehold', value: 'share_of_freehold' },
];
