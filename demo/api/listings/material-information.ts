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
    '<h2>What is tenure?</h2><p>Tenure is the way in which you own a home.</p><ul><li><strong>Freehold:</strong> you own the building and its land.</li><li><strong>Leasehold:</strong> you own the home for a set number of years.</li></ul>',
  );
  return [tenure, ...(listing.tenure === 'freehold' ? [] : leaseFacts(listing)), councilTax];
}

const EXPLANATIONS = {
  water: '<p>Where the water comes from. Mains water is billed by meter, or at a fixed yearly rate.</p>',
  heating:
    '<p>How the home is heated, which decides much of its <strong>running costs</strong>. Ask when the system was last serviced.</p>',
  electricity: '<p>Where the power comes from. You are free to choose your own supplier.</p>',
  broadband:
    '<p>The fastest connection in this street.</p><ul><li><strong>Full fibre</strong> runs all the way to the home.</li><li><strong>Fibre to the cabinet</strong> ends in a slower copper line.</li></ul>',
  parking: '<p>Where you can leave a car. Councils charge for permits, and may limit them per home.</p>',
  restrictions:
    '<p>Rules that limit what you can build or change. In a <strong>conservation area</strong>, even new windows may need permission.</p>',
};

export function utilitiesOf({ id, type, isNewHome, features }: Listing) {
  const utility = (key: keyof typeof EXPLANATIONS, title: string, value: string) =>
    fact(key, title, value, EXPLANATIONS[key]);
  const restrictions = utility(
    'restrictions',
    'Restrictions',
    features.includes('period') ? 'Conservation area' : 'None known',
  );
  if (type === 'land') return [restrictions];

  const random = createRandom(`utilities/${id}`);
  return [
    utility('water', 'Water', 'Mains'),
    utility('heating', 'Heating', isNewHome ? 'Air source heat pump' : 'Gas central heating'),
    utility(
      'electricity',
      'Electricity',
      features.includes('solarPanels') ? 'Mains and solar panels' : 'Mains',
    ),
    utility('broadband', 'Broadband', random.pick(['Full fibre', 'Fibre to the cabinet', NOT_AVAILABLE])),
    utility('parking', 'Parking', features.includes('parking') ? 'Off street' : 'On street, with a permit'),
    restrictions,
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
