import { energyChartName, type PdfPage } from '../../pictures';
import type { Listing } from '../../world/listings';
import { keyFactsOf, utilitiesOf } from './material-information';
import { priceLabel } from './prices';

/** The PDF files of a listing, by their names in `documentUrl`. */
export function documentsOf(listing: Listing): Map<string, PdfPage> {
  const { title, address, photos, bullets, floorPlans, epcRating } = listing;
  const facts = [...keyFactsOf(listing), ...utilitiesOf(listing)].map(
    (fact) => `${fact.title}: ${fact.value}`,
  );
  const features = bullets.map((bullet) => `- ${bullet.replaceAll('&amp;', '&')}`);

  const documents = new Map<string, PdfPage>([
    [
      'brochure',
      { heading: title, picture: photos[0]?.name, lines: [address, priceLabel(listing), '', ...features] },
    ],
    ['home-report', { heading: 'Home report', lines: [address, '', ...facts] }],
  ]);
  floorPlans.forEach(({ name, caption }, index) =>
    documents.set(`floor-plan-${index + 1}`, { heading: caption, picture: name, lines: [address] }),
  );
  if (epcRating) {
    const picture = energyChartName({ rating: epcRating });
    documents.set('epc', { heading: 'Energy Performance Certificate', picture, lines: [address] });
  }
  return documents;
}
