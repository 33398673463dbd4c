import { IMAGE_CDN_URL } from '@/config';

export type SampleHome = { id: number; photo: string; price: string; address: string; bedrooms: number };

const STYLES = ['terrace', 'semi', 'detached', 'flats', 'cottage', 'new-build', 'bungalow'];
const STREETS = ['Mill Lane', 'Station Road', 'Orchard Close', 'Victoria Terrace', 'Church Street'];

/** Every home has a photo of its own, so that no row is spared the loading. */
export const SAMPLE_HOMES: SampleHome[] = Array.from({ length: 200 }, (_, index) => ({
  id: index + 1,
  photo: `${IMAGE_CDN_URL}/354/255/front_${STYLES[index % STYLES.length]}_${index}.jpg`,
  price: `£${200 + ((index * 37) % 600)},000`,
  address: `${index + 1} ${STREETS[index % STREETS.length]}`,
  bedrooms: 1 + (index % 4),
}));
