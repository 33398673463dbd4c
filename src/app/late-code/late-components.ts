import { ACCOUNT_LATE } from '../areas/account/late';
import { DEV_TOOLS_LATE } from '../areas/dev-tools/late';
import { LEADS_LATE } from '../areas/leads/late';
import { LISTING_LATE } from '../areas/listing/late';
import { MORTGAGES_LATE } from '../areas/mortgages/late';
import { MY_HOME_LATE } from '../areas/my-home/late';
import { PRICES_LATE } from '../areas/prices/late';
import { PRIVACY_LATE } from '../areas/privacy/late';
import { SAVED_LATE } from '../areas/saved/late';
import { SEARCH_LATE } from '../areas/search/late';
import { SIGN_IN_LATE } from '../areas/sign-in/late';
import { SYSTEM_LATE } from '../areas/system/late';
import { VALUATION_LATE } from '../areas/valuation/late';
import { WEB_LATE } from '../areas/web/late';

/**
 * Every screen and sheet off the road from search to listing. In the browser they form one script of their own; one and
 * not many, because the bundler moves code that two such scripts share back into the first. Each is required only when
 * it is first opened.
 */
export const LATE_COMPONENTS = {
  ...ACCOUNT_LATE,
  ...DEV_TOOLS_LATE,
  ...LEADS_LATE,
  ...LISTING_LATE,
  ...MORTGAGES_LATE,
  ...MY_HOME_LATE,
  ...PRICES_LATE,
  ...PRIVACY_LATE,
  ...SAVED_LATE,
  ...SEARCH_LATE,
  ...SIGN_IN_LATE,
  ...SYSTEM_LATE,
  ...VALUATION_LATE,
  ...WEB_LATE,
};
