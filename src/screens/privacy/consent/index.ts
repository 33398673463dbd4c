export { PolicyLink } from './policy-link';
export { saveConsent } from './save-consent';
