import { SUPPORTED_QUARVO_WEB_PATH_REGEX } from '.';

function match(path: string) {
  const [name, pattern] =
    Object.entries(SUPPORTED_QUARVO_WEB_PATH_REGEX).find(([, regex]) => regex.test(path)) ?? [];
  return pattern && [name, pattern.exec(path)?.at(-1)];
}

test.each([
  ['/to-rent/details/12/contact', ['LISTING_DETAILS', '12']],
  ['/to-rent/details/report-content/55', ['LISTING_REPORT_REDIRECT', '55']],
  ['/for-sale/contact/9', ['CONTACT_AGENT_SCREEN', '9']],
  ['/for-sale/calculators/mortgage-calculator?price=250000', ['MORTGAGE_CALCULATOR', '250000']],
  ['/for-sale/london/', ['SEARCH_RESULTS', '/']],
  ['/myaccount/my-home/uprn/100/sell/find-agents', ['MY_HOME_SELL_FIND_AGENTS', '100']],
  ['', ['SEARCH_HOME', '']],
  ['/for-sale/details/abc', undefined],
])('the first pattern for "%s" gives %j', (path, expected) => {
  expect(match(path)).toEqual(expected);
});
