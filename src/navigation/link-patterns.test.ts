import { mapURLtoScreen } from './link-patterns';

const match = (path: string) => mapURLtoScreen(`https://www.quarvo.example${path}`);

test.each([
  ['/to-rent/details/12/contact', 'LISTING_DETAILS', ['to-rent', '12']],
  ['/to-rent/details/report-content/55', 'LISTING_REPORT_REDIRECT', ['to-rent', '55']],
  ['/for-sale/contact/9/', 'CONTACT_AGENT_SCREEN', ['for-sale', '9']],
  ['/for-sale/calculators/mortgage-calculator?price=25', 'MORTGAGE_CALCULATOR', ['for-sale', '', '25']],
  ['/for-sale/london/', 'SEARCH_RESULTS', ['for-sale', 'london', '']],
  ['/web-view/myaccount/my-home/uprn/100/sell/find-agents/', 'MY_HOME_SELL_FIND_AGENTS', ['100']],
  ['/myaccount/my-home/uprn/1/local-area?view_report=true', 'MY_HOME_LOCAL_AREA', ['1', '']],
  ['/?next=/for-sale/details/1', 'SEARCH_HOME', ['']],
])('the first pattern for %s is %s', (path, screen, groups) => {
  expect(match(path)?.screen).toBe(screen);
  expect(match(path)?.params.slice(1)).toEqual(groups);
});

test.each(['/for-sale/details/abc', '/FOR-SALE', '/myaccount'])('%s has no screen', (path) => {
  expect(match(path)).toBeNull();
});
