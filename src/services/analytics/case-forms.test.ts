import { camelCase, snakeCase } from './case-forms';

test.each([
  ['Viewed Page', 'viewed_page', 'viewedPage'],
  ['viewed_page', 'viewed_page', 'viewedPage'],
  ['Click Map - Street', 'click_map_street', 'clickMapStreet'],
  ['CTAClicked', 'cta_clicked', 'ctaClicked'],
  ['Click Re-mortgage Enquiry', 'click_re_mortgage_enquiry', 'clickReMortgageEnquiry'],
  ['listingId', 'listing_id', 'listingId'],
  ['context_dim_2', 'context_dim_2', 'contextDim_2'],
  ['Café Opened', 'café_opened', 'caféOpened'],
])('%j is %j and %j', (text, snake, camel) => {
  expect([snakeCase(text), camelCase(text)]).toEqual([snake, camel]);
});
