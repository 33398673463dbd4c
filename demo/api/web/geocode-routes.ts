import { json, type Exchange, type Route } from '../../server';
import { streetAt } from '../../world/streets';
import { readPosition } from './parameters';

function answer({ url }: Exchange) {
  const { latitude, longitude } = readPosition(url.searchParams.get('latlng'));
  const street = streetAt(latitude, longitude);
  if (!street) return json({ status: 'ZERO_RESULTS', results: [] });

  const { postcode, place } = street;
  const result = {
    address_components: [{ long_name: postcode, short_name: postcode, types: ['postal_code'] }],
    formatted_address: `${place.postTown} ${postcode}, UK`,
  };
  return json({ status: 'OK', results: [result] });
}

export const geocodeRoutes: Route[] = [
  { method: 'GET', path: '/geocode/json', answer },
  { method: 'POST', path: '/geocode/json', answer },
];
