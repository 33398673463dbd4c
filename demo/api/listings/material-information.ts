import { createRandom } from '../../random';
import type { Listing } from '../../world/listings';
import { pounds } from '../../world/money';
import { TENURE_LABELS } from './labels';
import { weeklyRent } from './prices';

/** The app offers "Ask agent" in place of exactly these words. */
const NOT_AVAILABLE = 'Not available';

const fact = (key: string, title: string, value: string, description = '') => ({
  key,
  title,
  value,
  description,
});

function leaseFacts({ id }: Listing) {
  const random = createRandom(`lease/${id}`);
  return [
    fact('lease_length', 'Time left on lease', `${random.pick([96, 112, 124, 148, 987])} years`),
    fact('service_charge', 'Service charge', `${pounds(random.int(18, 52) * 50)} a year`),
    fact('ground_rent', 'Ground rent', random.pick(['£150 a year', '£250 a year', NOT_AVAILABLE])),
  ];
}

export function keyFactsOf(listing: Listing) {
  const councilTax = fact(
    'council_tax_band',
    'Council tax band',
    listing.councilTaxBand ?? NOT_AVAILABLE,
    '<p>Council tax pays for local services. Each home is in a band from <strong>A</strong>, the cheapest, to <strong>H</strong>.</p>',
  );
  if (listing.letting) return [fact('deposit', 'Deposit', pounds(weeklyRent(listing.price) * 5)), councilTax];

  const tenure = fact(
    'tenure',
    'Tenure',
    TENURE_LABELS[listing.tenure],
    '<p>Tenure is the way in which you own a home.</p><ul><li><strong>Freehold:</strong> you own the building and its land.</li><li><strong>Leasehold:</strong> you own the home for a set number of years.</li></ul>',
  );
  return [tenure, ...(listing.tenure === 'freehold' ? [] : leaseFacts(listing)), councilTax];
}

export function utilitiesOf({ id, type, isNewHome, features }: Listing) {
  if (type === 'land') return [];
  const random = createRandom(`utilities/${id}`);
  return [
    fact('water', 'Water', 'Mains'),
    fact('heating', 'Heating', isNewHome ? 'Air source heat pump' : 'Gas central heating'),
    fact('electricity', 'Electricity', features.includes('solarPanels') ? 'Mains and solar panels' : 'Mains'),
    fact('broadband', 'Broadband', random.pick(['Full fibre', 'Fibre to the cabinet', NOT_AVAILABLE])),
    fact('parking', 'Parking', features.includes('parking') ? 'Off street' : 'On street, with a permit'),
    fact('restrictions', 'Restrictions', features.includes('period') ? 'Conservation area' : 'None known'),
  ];
}

export function tenancyFeesOf({ letting, price }: Listing): string | null {
  if (!letting) return null;
  const week = weeklyRent(price);
  return [
    '<p>Besides the rent, you may be asked to pay:</p><ul>',
    `<li><strong>Holding deposit:</strong> ${pounds(week)}, one week’s rent</li>`,
    `<li><strong>Security deposit:</strong> ${pounds(week * 5)}, five weeks’ rent</li>`,
    '<li><strong>Changes to the tenancy:</strong> £50 each</li></ul>',
  ].join('');
}
