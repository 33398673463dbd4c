import { photoName } from '../../pictures';
import { monthsAgo, yearsAgo } from '../../world/clock';
import { pounds, roundTo } from '../../world/money';
import type { Place } from '../../world/places';
import { knownHomes, valueAt, type KnownHome } from '../../world/sold-homes';
import { pictureUrl } from '../listings';
import { daysToSellIn, homesInArea, marketActivityOf } from '../sold-prices';
import { bulletList, paragraph, richText } from './rich-text';

const insight = (title: string, block: object) => ({
  title,
  body: richText(block),
  publishedDate: monthsAgo(1).toISOString(),
});

function averageValue(homes: KnownHome[]): string {
  const total = homes.reduce((sum, { value }) => sum + value, 0);
  return pounds(roundTo(total / Math.max(1, homes.length), 1000));
}

const growthOver = (years: number) => `${((1 / valueAt(1, yearsAgo(years)) - 1) * 100).toFixed(1)}%`;

/** The editors' report on a place, with figures that agree with its sold prices. */
export function presentLocalArea(place: Place, origin: string) {
  const { name, region } = place;
  const homes = homesInArea(place.identifier) ?? [];
  const average = averageValue(homes);
  const flats = averageValue(homes.filter(({ type }) => type === 'flat'));
  const houses = averageValue(homes.filter(({ type }) => type !== 'flat'));
  const regional = averageValue(knownHomes().filter(({ street }) => street.place.region === region));
  const { propertiesSold } = marketActivityOf(homes, { houseType: 'ALL', rangeMonths: 'TWELVE_MONTHS' });

  return {
    key: place.identifier,
    name,
    officialName: name,
    areaType: place.kind,
    outcodes: place.outcodes,
    image: {
      url: pictureUrl(origin, photoName({ scene: 'front', style: 'terrace', seed: place.priceLevel })),
    },
    insights: {
      headline: insight(
        `House prices in ${name}`,
        paragraph(`Prices in ${name} keep rising, slowly and steadily.`),
      ),
      keyTakeaways: insight(
        'Key takeaways',
        bulletList([
          `The average home in ${name} is worth ${average}.`,
          `Prices have risen by ${growthOver(1)} in the last year.`,
          `Homes take ${daysToSellIn(place)} days to sell.`,
        ]),
      ),
      averagePropertyPrices: insight(
        'Average property prices',
        paragraph(
          `The average home is worth ${average}, which is ${growthOver(5)} more than five years ago.`,
        ),
      ),
      propertyTypeComparison: insight(
        'Prices by property type',
        paragraph(`Houses are worth ${houses} on average, and flats ${flats}.`),
      ),
      marketPerformance: insight(
        'Market performance',
        paragraph(
          `${propertiesSold} ${propertiesSold === 1 ? 'home' : 'homes'} changed hands in the last twelve months.`,
        ),
      ),
      regionalComparison: insight(
        'Regional comparison',
        paragraph(`Across ${region} the average is ${regional}, against ${average} in ${name}.`),
      ),
    },
  };
}
