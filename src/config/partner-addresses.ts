import { DEEP_LINK_HOST, IMAGE_CDN_URL, QUARVO_WEBVIEW_BASE_URL, USES_DEMO_SERVER } from './addresses';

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

/** The two mortgage brokers to which a buyer is sent on after a lead. */
export const NUSK_ORIGIN = process.env.EXPO_PUBLIC_NUSK_ORIGIN || `${PAGES}/broker`;
export const ZAVOV_ORIGIN = process.env.EXPO_PUBLIC_ZAVOV_ORIGIN || `${PAGES}/zavov`;

/** `NUSK_ORIGIN` is the site that Nusk keeps for our users; these are its own site and its documents. */
const NUSK_SITE = process.env.EXPO_PUBLIC_NUSK_SITE_ORIGIN || `${PAGES}/broker`;
const NUSK_DOCUMENTS = process.env.EXPO_PUBLIC_NUSK_DOCUMENTS_ORIGIN || `${PAGES}/broker`;

export const NUSK_PRIVACY_POLICY_URL = `${NUSK_SITE}/privacy-policy`;
export const NUSK_TERMS_URL = `${NUSK_DOCUMENTS}/documents/Terms%20of%20our%20Advisory%20Services.pdf`;

/** What the small print has to say about us and Nusk. The defaults are made up. */
export const NUSK_DISCLOSURE = {
  siteName:
    process.env.EXPO_PUBLIC_SITE_NAME || DEEP_LINK_HOST.quarvo.replace(/^./, (first) => first.toUpperCase()),
  companyNumber: process.env.EXPO_PUBLIC_NUSK_COMPANY_NUMBER || '00000000',
  registerNumber: process.env.EXPO_PUBLIC_NUSK_REGISTER_NUMBER || '000000',
  office: process.env.EXPO_PUBLIC_NUSK_OFFICE || '1 Example Street, London',
  phone: process.env.EXPO_PUBLIC_NUSK_PHONE || '020 7946 0000',
};

const demoPicture = (name: string) => (USES_DEMO_SERVER ? `${IMAGE_CDN_URL}/${name}` : '');

const REVIEWS = process.env.EXPO_PUBLIC_TRUST_PILOT_URL || `${PAGES}/reviews`;

/** Nusk's page on the review site, and the pictures of its badge, which is left out without them. */
export const TRUST_PILOT_URL = `${REVIEWS}?utm_medium=Trustbox&utm_source=EmailNewsletter2`;
export const TRUST_PILOT_LOGO =
  process.env.EXPO_PUBLIC_TRUST_PILOT_LOGO ?? demoPicture('partner-reviews-logo.png');
export const TRUST_PILOT_STARS =
  process.env.EXPO_PUBLIC_TRUST_PILOT_STARS ?? demoPicture('partner-reviews-stars.png');
export const TRUST_PILOT_STATS =
  process.env.EXPO_PUBLIC_TRUST_PILOT_STATS ?? demoPicture('partner-reviews-stats.png');
