import { propertyTypeOptions, toShownType } from '../edit-attributes/form';
import { getFormattedPropertyType, SUBTYPES_BY_TYPE, type PropertyType } from './property-types';

const TYPES = Object.keys(SUBTYPES_BY_TYPE) as PropertyType[];

it.each(
  TYPES.flatMap((type) => SUBTYPES_BY_TYPE[type].map(({ label, value }) => [type, label, value] as const)),
)('saves a %s picked as "%s" as just that', (type, label, value) => {
  const saved = toShownType(getFormattedPropertyType(type, value) ?? '');
  expect(propertyTypeOptions).toContain(saved);
  expect(saved.replace('-', ' ')).toMatch(new RegExp(`^${label.replace('-', ' ')}`, 'i'));
  expect(saved.includes('bungalow')).toBe(`${type} ${label}`.includes('bungalow'));
});
