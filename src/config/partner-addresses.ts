import { IMAGE_CDN_URL, QUARVO_WEBVIEW_BASE_URL } from './addresses';

const PAGES = process.env.EXPO_PUBLIC_PARTNER_PAGES_URL || `${QUARVO_WEBVIEW_BASE_URL}/partners`;
const CAMPAIGN = 'utm_source=partner&utm_medium=quarvo';

/** What the partner panels show and link to until remote configuration says otherwise. */
export const PARTNER_ADDRESSES = {
  lenderLink: `${PAGES}/lender`,
  lenderLogo: `${IMAGE_CDN_URL}/partner-lender-logo.png`,
  brokerBanner: `${IMAGE_CDN_URL}/partner-broker-banner.png`,
  /** The banner appends its campaign. */
  brokerLink: `${PAGES}/broker/get-started?${CAMPAIGN}&utm_campaign=`,
  rateStatistics: `${PAGES}/rate-statistics`,
  energyLink: `${PAGES}/energy?${CAMPAIGN}`,
  energyLogo: `${IMAGE_CDN_URL}/partner-energy-logo.png`,
  energySecondLogo: `${IMAGE_CDN_URL}/partner-energy-second-logo.png`,
};
