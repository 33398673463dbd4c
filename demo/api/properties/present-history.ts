import { isoDate } from '../../world/clock';
import type { KnownHome } from '../../world/sold-homes';
import { pictureUrl } from '../listings';
import { percentageChange } from './estimates';

export function presentHistory(
  { uprn, sales, lastSaleLacks, pastListings, bedrooms, bathrooms, livingRooms }: KnownHome,
  origin: string,
) {
  const inThreeSizes = (name: string) => ({
    thumbnail: pictureUrl(origin, name, 150, 100),
    medium: pictureUrl(origin, name),
    large: pictureUrl(origin, name, 1024, 768),
  });

  return {
    soldPricesDataSource: 'HM Land Registry',
    historicSales: sales.map(({ date, price }, index) => {
      const before = sales[index + 1];
      return {
        date: isoDate(date),
        price,
        numericChange: before && price - before.price,
        percentageChange: before && percentageChange(before.price, price),
        ...(index === 0 && lastSaleLacks && { [lastSaleLacks]: null }),
      };
    }),
    historicListings: pastListings.map(({ date, price, photos, floorPlans }) => ({
      date: date.toISOString(),
      price,
      priceType: 'asking_price',
      uri: `/property-history/${uprn}/${isoDate(date)}/`,
      attributes: { bedrooms, bathrooms, livingRooms },
      images: photos.map(inThreeSizes),
      floorplans: floorPlans.map(inThreeSizes),
    })),
  };
}
