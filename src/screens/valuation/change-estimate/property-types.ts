export type PropertyType = 'house' | 'bungalow' | 'terrace' | 'flat';

/** `text` is the name under which the server knows the type. */
type Subtype = { value: string; label: string; text: string };

const buildings = (kind: string): Subtype[] => [
  { value: 'detached', label: 'Detached', text: `Detached ${kind}` },
  { value: 'semi-detached', label: 'Semi-detached', text: `Semi-Detached ${kind}` },
  { value: 'mid-terrace', label: 'Mid-terrace', text: `Mid Terrace ${kind}` },
  { value: 'end-terrace', label: 'End-terrace', text: `End Terrace ${kind}` },
];

export const SUBTYPES_BY_TYPE: Record<PropertyType, Subtype[]> = {
  house: buildings('House'),
  bungalow: buildings('Bungalow'),
  terrace: [
    { value: 'end-terrace-bungalow', label: 'End-terrace bungalow', text: 'End Terrace Bungalow' },
    { value: 'end-terrace', label: 'End-terrace', text: 'End Terrace House' },
    { value: 'mid-terrace-bungalow', label: 'Mid-terrace bungalow', text: 'Mid Terrace Bungalow' },
    { value: 'mid-terrace', label: 'Mid-terrace', text: 'Mid Terrace House' },
  ],
  flat: [
    { value: 'purpose-built-flat', label: 'Purpose built flat', text: 'Purpose Built Flat' },
    { value: 'converted-flat', label: 'Converted flat', text: 'Converted Flat' },
  ],
};

export function getFormattedPropertyType(type: PropertyType | undefined, subtype: string | undefined) {
  const subtypes = type ? SUBTYPES_BY_TYPE[type] : [];
  return (subtypes.find(({ value }) => value === subtype) ?? subtypes[0])?.text;
}
